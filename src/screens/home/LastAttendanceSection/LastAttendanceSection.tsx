/*
 * Shows the recent days from `useAttendance` as a strip of cards that snaps from one to the next.
 * `toLastAttendance` derives the days from the shared records, so nothing is fetched or stored
 * here. Until there are days to show, `Placeholder` holds their room with a spinner or a message.
 * A press on a card's revision link opens the revision screen with that day's date and time of
 * coming filled in.
 */
import type { PropsWithChildren } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/Text';
import { useStack } from '@/context/navigation';
import { cardShadow } from '@/theme/cardShadow';
import { greys } from '@/theme/greys';
import { useAttendance } from '../AttendanceProvider';
import { DayCard } from './DayCard';
import { type LastAttendanceDay, toLastAttendance } from './lastAttendance';

/** The last seven days before today, side by side. One without a check-out leads to its revision. */
export function LastAttendanceSection() {
  const navigation = useStack();
  const { width } = useWindowDimensions();
  const { records, isCheckedIn } = useAttendance();
  // Three states follow from this: without records `days` is undefined and the spinner turns, an
  // empty list gives the message, and a filled one the strip. Replacing missing records by an
  // empty list would show "No attendance data available" while they are still loading.
  const days = records && toLastAttendance(records, isCheckedIn);
  // On a width of 400 a card takes 340, which lets the next one peek in. From about 424 on the
  // limit of 360 holds.
  const cardWidth = Math.min(Math.round(width * 0.85), 360);

  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} style={styles.title}>
        Last 7 Attendance
      </Text>
      {days?.length ? (
        <ScrollView
          horizontal
          tabIndex={0}
          role="group"
          accessibilityLabel="Last 7 Attendance"
          showsHorizontalScrollIndicator={false}
          pagingEnabled // for the browser, which doesn't know the interval
          snapToInterval={cardWidth + MARGIN}
          decelerationRate="fast"
          contentContainerStyle={styles.strip}
        >
          {days.map((day, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the days are only ever replaced together
            <View key={position} style={styles.place}>
              <DayCard
                day={day}
                onRevisionPress={() =>
                  navigation.navigate('AttendanceRevision', { initialDate: day.tanggal, initialTimeIn: day.masuk })
                }
                style={{ width: cardWidth }}
              />
            </View>
          ))}
        </ScrollView>
      ) : (
        <Placeholder cardWidth={cardWidth}>
          {days ? (
            <Text style={styles.empty}>No attendance data available</Text>
          ) : (
            <ActivityIndicator size="large" color="#0984e3" accessibilityLabel="Memuat" />
          )}
        </Placeholder>
      )}
    </View>
  );
}

/**
 * Never seen, only measured. `tanggal` must be a real date because `DayCard` formats it, and
 * `is_next_day` adds the "(+1 hari)" that can make the label wrap, so the room is kept for the
 * higher case.
 */
const someDay: LastAttendanceDay = {
  tanggal: '1970-01-01',
  kode: '',
  masuk: '00:00:00',
  keluar: '00:00:00',
  total_hours: '',
  status_text: '',
  status_color: '',
  needs_revision: false,
  is_next_day: true,
};

/** As high as the days that will take its place, whatever the size of the system's font: nothing below may jump. */
const Placeholder = ({ cardWidth, children }: PropsWithChildren<{ cardWidth: number }>) => (
  <View style={styles.placeholder}>
    <View aria-hidden style={styles.unseen}>
      <DayCard day={someDay} style={{ width: cardWidth }} />
    </View>
    <View style={styles.message}>{children}</View>
  </View>
);

/**
 * Part of the snapping: each card has this margin on its left, so with cards of 340 a new one
 * begins every 356. `snapToInterval` and `place` must use the same value, or the cards drift
 * further off with each step.
 */
const MARGIN = 16;

/**
 * The placeholder's vertical margin of 8 equals the strip's vertical padding, which keeps the
 * section's height the same when the days arrive. `message` is laid over the unseen card and so
 * adds no height of its own.
 */
const styles = StyleSheet.create({
  section: { marginTop: 8 },
  title: { marginHorizontal: MARGIN, marginBottom: 4, fontSize: 16, fontWeight: '700', color: greys.title },
  strip: { paddingVertical: 8, paddingRight: MARGIN },
  place: { flexGrow: 1, paddingLeft: MARGIN },
  placeholder: {
    marginVertical: 8,
    marginHorizontal: MARGIN,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: cardShadow,
  },
  unseen: { opacity: 0 },
  message: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: 16 },
  empty: { textAlign: 'center', fontSize: 14, color: greys.label },
});
