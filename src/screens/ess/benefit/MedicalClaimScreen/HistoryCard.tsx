/*
 * Draws the card that claims and treatments share: the caller's texts on top, then a line with the
 * amount and the date. The caller passes both raw, and they are formatted here, so the two lists
 * read alike. Whether the card can be pressed depends on `onPress` alone.
 */
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { cardShadow } from '@/theme/cardShadow';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { toTanggal } from '@/utils/FormatDate';
import { toRupiahWithDecimals } from '@/utils/rupiah';

type Props = PropsWithChildren<{ amount: string; date: string; onPress?: () => void }>;

/** What was claimed or treated, and under it how much it came to and when. Without `onPress` it is there to read only. */
export function HistoryCard({ amount, date, onPress, children }: Props) {
  // Built once for both forms of the card, so that a pressable one and a plain one can't drift
  // apart in what they show.
  const content = (
    <>
      <View style={styles.texts}>{children}</View>
      <View style={styles.foot}>
        <Text maxFontSizeMultiplier={columnFontLimit} style={styles.amount}>
          {toRupiahWithDecimals(amount, 'Rp ')}
        </Text>
        <Text maxFontSizeMultiplier={columnFontLimit} style={styles.date}>
          {toTanggal(date)}
        </Text>
      </View>
    </>
  );
  // A plain View, so that a card which does nothing isn't announced as a button and doesn't dim
  // under a finger.
  if (!onPress) return <View style={styles.card}>{content}</View>;
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: '#FFFFFF', boxShadow: cardShadow },
  pressed: { opacity: 0.7 },
  texts: { gap: 4 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: greys.line,
  },
  amount: { flexShrink: 1, minWidth: 0, fontSize: 15, fontWeight: '600', color: greys.title },
  date: { fontSize: 13, color: greys.label },
});
