import type { OprData } from '@/context';
import { parseDate } from '@/utils/date';
import { isOutOfReach, toMeter } from '@/utils/meterReading';
import { textOf } from '@/utils/reply';

const DAY = 86_400_000;

/**
 * The whole days until a date, halves away from zero. A date without a time begins at midnight UTC: at 05:30 in Jakarta on
 * 2 March, the 3rd is 1.06 days away and reads "1 hari".
 */
export function countdownTo(date: unknown, now = Date.now()) {
  const days = (parseDate(textOf(date)) - now) / DAY;
  return Number.isNaN(days) ? '-' : `${Math.sign(days) * Math.round(Math.abs(days))} hari`;
}

type Meter = Pick<OprData, 'hmStart' | 'max_running'>;

/** No unit runs for more than a day at a time: one that may advance further counts kilometres. */
export const meterLabels = ({ max_running }: Meter) =>
  toMeter(max_running) > 24
    ? { start: 'KILOMETER START :', stop: 'KM STOP :' }
    : { start: 'HOURMETER START : ', stop: 'HM STOP : ' };

export const canStop = (hmStop: string, lokasi: string, { hmStart, max_running }: Meter) =>
  lokasi !== '' && !Number.isNaN(toMeter(hmStop)) && !isOutOfReach(hmStop, hmStart, max_running);
