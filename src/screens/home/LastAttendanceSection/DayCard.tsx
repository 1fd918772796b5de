/*
 * Draws one past day as a card: the date, a headline, and three columns for coming, leaving and
 * status. `DayCard` decides from the day's fields which of three looks applies, and `Column` draws
 * label and value for all of them. A day that needs a revision gets a warning and a link, an
 * absent day turns grey, and any other shows its hours and a coloured status. The heights are
 * chosen so that cards of different looks can stand side by side.
 */
import { Pressable, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/kit/Icon';
import { Text } from '@/components/Text';
import { cardShadow } from '@/theme/cardShadow';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { toDay } from '@/utils/date';
import type { LastAttendanceDay } from './lastAttendance';

type Props = { day: LastAttendanceDay; onRevisionPress?: () => void; style?: StyleProp<ViewStyle> };

/** These cards write a few names in their own way: Jum'at, Ags, Oct. */
const weekdays = ['Minggu', 'Senin', 'Selasa', 'Rabu', 'Kamis', "Jum'at", 'Sabtu'];
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'Mei', 'Jun', 'Jul', 'Ags', 'Sep', 'Oct', 'Nov', 'Des'];

/**
 * Both name lists depend on their order: `getDay` counts from Sunday as 0 and `getMonth` from
 * January as 0. So '2026-03-02' becomes "Senin, 2 Mar 2026".
 */
function formatDay(tanggal: string) {
  const day = toDay(tanggal);
  return `${weekdays[day.getDay()]}, ${day.getDate()} ${months[day.getMonth()]} ${day.getFullYear()}`;
}

/**
 * `onRevisionPress` is used only when `needs_revision` is set, as the link exists in that case
 * alone. The date is part of the link's spoken name, since several cards may each have a "Revisi".
 */
export function DayCard({ day, onRevisionPress, style }: Props) {
  const { masuk, keluar, total_hours, status_text, status_color, needs_revision, is_next_day } = day;
  const { fontScale } = useWindowDimensions();
  const date = formatDay(day.tanggal);
  // A '-' for the time of coming marks the whole day as absent, and `keluar` is not asked. The
  // grey then also replaces the day's own `status_color` in the dot.
  const isAbsent = masuk === '-';
  const grey = isAbsent && styles.grey;
  return (
    <View role="group" aria-label={date} style={[styles.card, isAbsent && styles.absent, style]}>
      <Text style={[styles.date, grey]}>{date}</Text>
      <View style={[styles.headline, { minHeight: 2 * WARNING_LINE * fontScale }]}>
        {needs_revision ? (
          <Text style={styles.warning}>Anda belum melakukan absen keluar</Text>
        ) : (
          <Text style={[styles.hours, grey]}>{total_hours}</Text>
        )}
      </View>
      <View style={styles.columns}>
        <Column label="Masuk" value={masuk} isGrey={isAbsent} style={styles.rigid} />
        <Column label="Pulang" value={keluar} isGrey={isAbsent} isNextDay={is_next_day} style={styles.yielding} />
        {needs_revision ? (
          <Pressable
            role="link"
            aria-label={`Revisi ${date}`}
            onPress={onRevisionPress}
            style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          >
            <Column label="Status Kehadiran" value="Revisi" isLink />
          </Pressable>
        ) : (
          <Column
            label="Status Kehadiran"
            value={status_text}
            isGrey={isAbsent}
            dotColor={isAbsent ? greys.mark : status_color}
          />
        )}
      </View>
    </View>
  );
}

/**
 * `isLink` only gives the look of a link, blue text and an arrow. The press belongs to the
 * `Pressable` around the column. Without a `dotColor` no dot is drawn.
 */
type ColumnProps = {
  label: string;
  value: string;
  isGrey?: boolean;
  isNextDay?: boolean;
  isLink?: boolean;
  dotColor?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * The font limit applies to label and value alike, as three columns share the width of one card.
 * `linkText` stands last in its list, so its blue wins over the other colours.
 */
const Column = ({ label, value, isGrey, isNextDay, isLink, dotColor, style }: ColumnProps) => (
  <View style={[styles.column, style]}>
    <Text maxFontSizeMultiplier={columnFontLimit} style={[styles.label, isGrey && styles.grey]}>
      {label}
      {isNextDay && <Text style={styles.nextDay}> (+1{NO_BREAK}hari)</Text>}
    </Text>
    <View style={styles.value}>
      {dotColor && <View style={[styles.dot, { backgroundColor: dotColor }]} />}
      <Text
        maxFontSizeMultiplier={columnFontLimit}
        style={[styles.valueText, isGrey && styles.grey, isLink && styles.linkText]}
      >
        {value}
      </Text>
      {isLink && <Icon name="arrow-right" size={16} color="#2196F3" />}
    </View>
  </View>
);

/**
 * Keeps "+1" and "hari" on one line when the label wraps. The constants down here are read when a
 * card is drawn, by which time the module has been evaluated, so they may stand below the
 * components.
 */
const NO_BREAK = '\u00A0';

/** The warning takes two lines on a narrow phone. The hours have the same room, so that all days are equally high. */
const WARNING_LINE = 20;

/**
 * When the columns don't fit, "Masuk" keeps its width, and "Pulang" gives way four times as
 * readily as the status, in proportion to their widths. The bottom padding belongs to the columns
 * and not to the card, because padding on the card would lie outside the link's pressable area.
 * The headline's two lines of 20 make 40 at a font scale of 1 and 60 at 1.5.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1, // as high as its neighbours
    paddingTop: 16,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: cardShadow,
  },
  absent: { backgroundColor: greys.fill, opacity: 0.7 },
  grey: { color: '#9E9E9E' },
  date: { fontSize: 13, color: greys.label },
  headline: { marginTop: 4, justifyContent: 'center' },
  hours: { fontSize: 22, lineHeight: 32, fontWeight: 'bold', color: greys.title },
  warning: { fontSize: 15, lineHeight: WARNING_LINE, fontWeight: 'bold', color: '#FF9800' },
  columns: { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', columnGap: 8 },
  /** Up to the card's edge: the link in the last one is easy to hit. On a narrow phone the labels take two lines. */
  column: { flexShrink: 1, paddingTop: 8, paddingBottom: 16 },
  rigid: { flexShrink: 0 },
  yielding: { flexShrink: 4 },
  link: { flexShrink: 1 },
  label: { fontSize: 11, lineHeight: 16, color: greys.label },
  nextDay: { fontSize: 10, lineHeight: 12, color: '#FF9800' },
  value: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  valueText: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: greys.title },
  linkText: { color: '#2196F3' },
  pressed: { opacity: 0.6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
