import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { pressFeedback } from '@/components/pressFeedback';
import { useShield } from '@/components/Shield';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import type { Quantity } from '@/utils/quantity';

type Props = PropsWithChildren<{
  /** The number of the open card. */
  selected?: number | null;
  /** This card's own number. */
  id: number;
  /** The folded card was tapped: the host selects it. */
  onPress: () => void;
  idleVal: Quantity;
  /** The unit of measure. */
  idleTitle: string;
}>;

/** Shows its content while it is the selected card, and folds into a line that tells the quantity otherwise. */
export function AutoResizeCard({ selected, id, onPress, idleVal, idleTitle, children }: Props) {
  const isOpen = selected === id;
  useShield(isOpen); // keys come under the finger, or other fields
  return isOpen ? (
    <View style={[styles.card, styles.open]}>{children}</View>
  ) : (
    <Pressable role="button" onPress={onPress} {...pressFeedback(greys.line, [styles.card, styles.folded])}>
      <Text style={styles.label}>{'QUANTITY '}</Text>
      {idleVal ? (
        <>
          <Text style={styles.label}>:</Text>
          <Text style={styles.quantity}>{`${idleVal} ${idleTitle}`}</Text>
        </>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, backgroundColor: colors.white, boxShadow: '0 3px 10px rgba(0, 0, 0, 0.16)' },
  open: { flexGrow: 1, padding: 7 },
  folded: { flexDirection: 'row', alignItems: 'center', minHeight: 60, paddingVertical: 8, paddingHorizontal: 16 },
  label: { fontSize: 15, fontWeight: '700', color: greys.title },
  quantity: { flexShrink: 1, minWidth: 0, marginLeft: 10, fontSize: 26, fontWeight: '600', color: colors.darkOrange },
});
