import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, Overlay, pressFeedback, ScrollView, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

type Props<Item> = {
  visible: boolean;
  title: string;
  items: Item[];
  labelOf: (item: Item) => string;
  describe?: (item: Item) => string;
  onChoose: (item: Item) => void;
  onClose: () => void;
  /** Between the title and the choices. */
  children?: ReactNode;
  /** Under the choices. */
  foot?: ReactNode;
  notice?: ReactNode;
};

/** A few choices in the middle of the page. A tap beside them, or the back button, leaves things as they were. */
export const ChoiceDialog = <Item,>({ items, labelOf, describe, onChoose, children, foot, ...dialog }: Props<Item>) => {
  const { visible, title, onClose, notice } = dialog;
  return (
    <Overlay
      visible={visible}
      label={title}
      onClose={onClose}
      onBackdropPress={onClose}
      notice={notice}
      style={styles.card}
    >
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      {children}
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.choices}>
        {items.map((item, index) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a server may name somebody twice, and a row keeps nothing
            key={index}
            role="button"
            onPress={() => onChoose(item)}
            {...pressFeedback(greys.line, styles.choice)}
          >
            <View style={styles.texts}>
              <Text style={styles.label}>{labelOf(item)}</Text>
              {describe && <Text style={styles.description}>{describe(item)}</Text>}
            </View>
            <Icon name="chevron-right" size={24} color={greys.mark} />
          </Pressable>
        ))}
      </ScrollView>
      {foot}
    </Overlay>
  );
};

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    flexShrink: 1,
    width: '90%',
    maxWidth: 440,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  title: {
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 16,
    fontSize: 18,
    fontWeight: '700',
    color: greys.title,
  },
  choices: { flexGrow: 0, flexShrink: 1 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: greys.line,
  },
  texts: { flex: 1 },
  label: { fontSize: 15, color: greys.title },
  description: { fontSize: 13, color: greys.muted },
});
