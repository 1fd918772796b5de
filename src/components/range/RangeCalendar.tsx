/*
 * Draws one month as six rows of seven days and turns each tap into a new range. The shown month
 * is state of its own, moved by the arrows, while the range belongs to the caller and changes only
 * through `setDateValue`. The rules for ranges live in `dateRange`: `weeksAround` yields the days,
 * `generateBackgroundBoard` colours them and `withDay` works out what a tap does. Days are
 * compared by the text that `_getTanggal` makes of them, so their hours don't matter.
 */
import { type Dispatch, type SetStateAction, useDeferredValue, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { tailwindColors } from '@/theme/tailwindColors';
import { _getTanggal, formatTanggal, monthName } from '@/utils/date';
import { type GlyphName, Icon } from '../kit/Icon';
import { Text } from '../Text';
import { type DateRange, generateBackgroundBoard, weeksAround, withDay } from './dateRange';

type Props = { dateValue: DateRange; setDateValue: Dispatch<SetStateAction<DateRange>> };

/** Two taps choose a range of days. Whoever shows the calendar keeps the range. */
export function RangeCalendar({ dateValue, setDateValue }: Props) {
  // Starts at the current month, even where the range lies elsewhere. A tap on a day of a
  // neighbouring month changes the range but doesn't turn the page.
  const [month, setMonth] = useState(new Date());
  /** To the first day of that month: others may be missing there. */
  const move = (months: number) => setMonth((shown) => new Date(shown.getFullYear(), shown.getMonth() + months));
  const today = _getTanggal(new Date());
  // False in the first render and true in a second one of lower priority, so the header and six
  // empty rows appear first. The rows' `minHeight` of 46 holds 276 in all, so the calendar doesn't
  // jump when the days come. Turning the month later draws the days at once, since the value stays
  // true.
  const hasDays = useDeferredValue(true, false); // a press that opens the calendar doesn't wait for all of them
  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        <Arrow icon="chevron-left" label="Bulan sebelumnya" onPress={() => move(-1)} />
        <Text role="heading" aria-live="polite" style={styles.title}>
          {`${monthName[month.getMonth()]} ${month.getFullYear()}`}
        </Text>
        <Arrow icon="chevron-right" label="Bulan berikutnya" onPress={() => move(1)} />
      </View>
      <View aria-hidden style={[styles.week, styles.names]}>
        {['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'].map((name) => (
          <Text key={name} maxFontSizeMultiplier={columnFontLimit} style={styles.name}>
            {name}
          </Text>
        ))}
      </View>
      {weeksAround(month).map((week) => (
        <View key={String(week[0])} style={[styles.week, styles.days]}>
          {(hasDays ? week : []).map((day) => {
            const tanggal = _getTanggal(day);
            const backgroundColor = generateBackgroundBoard(dateValue, day);
            // White is the answer for a day outside the range. If `generateBackgroundBoard` gave
            // such days another colour, a screen reader would announce them as chosen.
            const isChosen = backgroundColor !== 'white';
            // The updater form hands `withDay` the latest range, so two quick taps count as two
            // even if no render came between them. In the number's style `today` comes last: its
            // blue wins over the grey of `outside` when today is seen from a neighbouring month.
            return (
              <Pressable
                key={tanggal}
                role="button"
                aria-label={`${formatTanggal(tanggal)}${isChosen ? ', dipilih' : ''}`}
                onPress={() => setDateValue((range) => withDay(range, day))}
                style={({ pressed }) => [styles.day, { backgroundColor }, pressed && styles.pressed]}
              >
                <Text
                  maxFontSizeMultiplier={columnFontLimit}
                  style={[
                    styles.number,
                    day.getMonth() !== month.getMonth() && styles.outside,
                    tanggal === today && styles.today,
                  ]}
                >
                  {day.getDate()}
                </Text>
              </Pressable>
            );
          })}
        </View>
      ))}
    </View>
  );
}

/**
 * The icon has no text of its own, so the label is what a screen reader has to tell one arrow from
 * the other.
 */
const Arrow = ({ icon, label, onPress }: { icon: GlyphName; label: string; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.arrow, pressed && styles.pressed]}
  >
    <Icon name={icon} size={30} />
  </Pressable>
);

/**
 * Names and days both use `flex: 1` in rows of the same width, which keeps the seven columns in
 * line without a fixed cell width.
 */
const styles = StyleSheet.create({
  calendar: { alignSelf: 'center', width: '100%', maxWidth: 480, padding: 8 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrow: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: '600', color: colors.black },
  week: { flexDirection: 'row' },
  days: { minHeight: 46 },
  names: { paddingVertical: 6, backgroundColor: tailwindColors.blue700 },
  name: { flex: 1, fontSize: 13, fontWeight: '600', textAlign: 'center', color: colors.white },
  day: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  number: { fontSize: 14, fontWeight: '500', color: colors.black },
  outside: { fontWeight: '300', color: '#aaa' },
  today: { fontSize: 18, color: tailwindColors.blue700 },
});
