/*
 * Lets a day kept as text be changed in a calendar. A press turns the text into a `Date` for the
 * picker, and the chosen `Date` goes back as text through `onChange`; the caller holds the value.
 */
import type { ComponentProps } from 'react';
import { dateTimePicker } from '@/platform/dateTimePicker';
import { _getTanggal, formatTanggal, toDay } from '@/utils/date';
import { ChoiceField } from './ChoiceField';

type Props = Omit<ComponentProps<typeof ChoiceField>, 'icon' | 'onPress'> & {
  /** 2026-03-02, or "" without a choice. */
  value: string;
  onChange: (day: string) => void;
  /** How the day reads, if not in words. */
  format?: (day: string) => string;
  minimumDate?: Date;
  maximumDate?: Date;
};

/** A day, chosen from the calendar. */
export function DateField({ value, onChange, format = formatTanggal, minimumDate, maximumDate, ...field }: Props) {
  async function choose() {
    // Without a value the calendar opens at today.
    const day = value ? toDay(value) : new Date();
    const chosen = await dateTimePicker.pick({ mode: 'date', value: day, minimumDate, maximumDate });
    // A picker that gives nothing leaves the value as it was.
    if (chosen) onChange(_getTanggal(chosen));
  }
  // An empty value skips `format`, which therefore needs no case for it.
  return <ChoiceField {...field} value={value && format(value)} icon="calendar" onPress={choose} />;
}
