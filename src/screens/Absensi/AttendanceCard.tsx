/*
 * Draws one day of attendance as a card, the counterpart to the table's row. `describeDay`
 * supplies the texts, `isRevised` decides whether there is a badge, and the date decides the look:
 * today gets a green edge and a dot, a future day is dimmed and flat. A long press reports the raw
 * date and check-in to the parent, which opens the form.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Icon, Text } from '@/components/kit';
import type { AttendanceRecord } from '@/services/attendance/records';
import { cardShadow } from '@/theme/cardShadow';
import { tailwindColors } from '@/theme/tailwindColors';
import { isFutureDate, isToday } from '@/utils/attendanceTime';
import { formatTanggal } from '@/utils/date';
import { describeDay, isRevised } from './attendanceDay';
import { RevisionBadge } from './RevisionBadge';
import { useBlinkAnimation } from './useBlinkAnimation';

type Props = {
  item: AttendanceRecord;
  onLongPress: (tanggal: string, masuk: string) => void;
  shouldHighlight: boolean;
};

/** Memorised: a scrolling list draws all its entries again whenever it adds some. */
export const AttendanceCard = memo(({ item, onLongPress, shouldHighlight }: Props) => {
  // Unlike the table's row, this passes no second colour, as cards have no stripes. The resulting
  // style comes last in the card's list, so it wins over the ones before it.
  const background = useBlinkAnimation(shouldHighlight);
  const isFuture = isFutureDate(item.tanggal);
  const isNow = isToday(item.tanggal);
  const { timeIn, timeOut, roster, total } = describeDay(item);
  return (
    <Pressable
      disabled={isFuture}
      delayLongPress={500}
      onLongPress={() => onLongPress(item.tanggal, item.masuk)}
      style={({ pressed }) => [isFuture && styles.future, pressed && styles.pressed]}
    >
      <Animated.View style={[styles.card, !isFuture && styles.raised, isNow && styles.today, background]}>
        <View style={styles.headline}>
          <View style={styles.texts}>
            <Text style={styles.date}>
              {formatTanggal(item.tanggal)} {isNow && <Icon name="circle" size={10} color={tailwindColors.green500} />}
            </Text>
            <Text style={styles.total}>Total {total} Jam</Text>
          </View>
          {isRevised(item) && <RevisionBadge item={item} />}
        </View>
        <View style={styles.columns}>
          <Column label="Checkin" value={timeIn} />
          <View style={styles.separator} />
          <Column label="Checkout" value={timeOut} />
          <View style={styles.separator} />
          <Column label="Roster" value={roster} />
        </View>
      </Animated.View>
    </Pressable>
  );
});

/**
 * Defined below the card that uses it, which works because the card looks it up only when it is
 * drawn, after the module has run. The same holds for `styles`.
 */
const Column = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.column}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

/**
 * `texts` takes the free width and so pushes the badge to the right edge. Each `column` has the
 * same flex, so the three values share the width evenly around the two separators.
 */
const styles = StyleSheet.create({
  future: { opacity: 0.6 },
  pressed: { opacity: 0.75 },
  card: { gap: 12, padding: 16, borderRadius: 12 },
  raised: { boxShadow: cardShadow },
  today: { borderLeftWidth: 5, borderLeftColor: tailwindColors.green400 },
  headline: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  texts: { flex: 1 },
  date: { fontSize: 15, fontWeight: '600', color: tailwindColors.grey700 },
  total: { fontSize: 13, color: tailwindColors.grey500 },
  columns: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center' },
  separator: { width: 1, backgroundColor: tailwindColors.grey200 },
  label: { fontSize: 12, color: tailwindColors.grey500 },
  value: { fontSize: 16, fontWeight: '600', color: tailwindColors.grey700 },
});
