import { readSeconds } from '@/utils/date';
import type { DeviceTile } from './board';

/** In seconds; below 0 for a time to come, NaN for what is no time. */
const ageOf = (time: string, now: number) => now / 1000 - readSeconds(time);

/** How long ago a device has reported, to stand behind that time. */
export function getDuration(time: string, now = Date.now()) {
  const age = ageOf(time, now);
  if (!(age >= 0)) return '';
  const minutes = Math.floor(age / 60);
  const parts = [
    [Math.floor(minutes / 1440), 'days'],
    [Math.floor(minutes / 60) % 24, 'hours'],
    [minutes % 60, 'minutes'],
  ];
  const text = parts.flatMap(([count, unit]) => (count ? `${count} ${unit}` : [])).join(' ');
  return ` (${text || '< 1 minute'})`;
}

/** The longer a device has been offline, the darker its unit. */
export function getIconColor({ color, lastActiveDate }: DeviceTile, now = Date.now()) {
  if (color !== 'red') return color;
  const hours = ageOf(lastActiveDate.live_location, now) / 3600;
  if (hours < 1) return '#ffcccc';
  if (hours < 5) return '#f78fb3';
  return hours <= 10 ? '#EA2027' : '#b33939';
}
