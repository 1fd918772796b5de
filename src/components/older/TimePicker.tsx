/*
 * Holds the chosen time in its own state and shows it on a button that opens the platform's
 * picker. The width is its only prop, so the choice stays inside this component.
 */
import { useState } from 'react';
import { type DimensionValue, Pressable, StyleSheet } from 'react-native';
import { pressFeedback } from '@/components/pressFeedback';
import { Text } from '@/components/Text';
import { dateTimePicker } from '@/platform/dateTimePicker';
import { colors } from '@/theme/colors';

/** Shows a time of day, at first the present one, and lets it be changed. */
export function TimePicker({ width }: { width?: DimensionValue }) {
  // The clock is read once, at mount; the time shown does not run on.
  const [time, setTime] = useState(() => new Date());
  // A pick that yields null or undefined leaves the time as it was.
  const pickTime = async () => setTime((await dateTimePicker.pick({ mode: 'time', value: time })) ?? time);
  return (
    <Pressable
      role="button"
      onPress={pickTime}
      {...pressFeedback(colors.almostTransparentBlack, [styles.box, { width }])}
    >
      <Text style={styles.time}>{`${time.getHours()}:${time.getMinutes()}`}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0.5,
    borderColor: colors.black,
    borderRadius: 20,
    backgroundColor: colors.yellow,
  },
  time: { fontSize: 18 },
});
