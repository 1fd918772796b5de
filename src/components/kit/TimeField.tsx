/*
 * Opens a clock when the field is pressed and hands the chosen time to the host as text; it keeps
 * no state of its own.
 */
import type { ComponentProps } from 'react';
import { dateTimePicker } from '@/platform/dateTimePicker';
import { _stringTimeToDate, getWaktu } from '@/utils/date';
import { ChoiceField } from './ChoiceField';

type Props = Omit<ComponentProps<typeof ChoiceField>, 'icon' | 'onPress'> & {
  /** 07:05, or "" without a choice. */
  value: string;
  onChange: (time: string) => void;
};

/** A time of day, chosen from the clock. */
export function TimeField({ value, onChange, ...field }: Props) {
  async function choose() {
    // Without a choice the clock starts at the present time.
    const time = value ? _stringTimeToDate(value) : new Date();
    const chosen = await dateTimePicker.pick({ mode: 'time', value: time });
    // A picker that returns nothing leaves the value as it was.
    if (chosen) onChange(getWaktu(chosen));
  }
  return <ChoiceField {...field} value={value} icon="clock-outline" onPress={choose} />;
}
