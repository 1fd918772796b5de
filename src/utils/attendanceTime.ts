import { _getTanggal, _stringTimeToDate } from './date';

const DAY = 24 * 60 * 60;

const weekdays = ['Minggu', 'Senin', 'Selasa', 'Rabu', 'Kamis', 'Jumat', 'Sabtu'];
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'Mei', 'Jun', 'Jul', 'Agu', 'Sep', 'Okt', 'Nov', 'Des'];

/** The local start of a day like 2026-03-02. */
export const toDay = (tanggal: string) => new Date(`${tanggal}T00:00`);

export const isToday = (tanggal: string) => tanggal === _getTanggal(new Date());
export const isFutureDate = (tanggal: string) => toDay(tanggal) > new Date();
export const isPastDate = (tanggal: string) => toDay(tanggal) < new Date() && !isToday(tanggal);

/** Senin, 3 Feb 2025, or in short: Sen 3 Feb '25. What is no date stays as it came. */
export function formatDate(tanggal: string, isShort = false) {
  const day = toDay(tanggal);
  const weekday = weekdays[day.getDay()];
  if (!weekday) return tanggal;
  const date = `${day.getDate()} ${months[day.getMonth()]}`;
  const year = String(day.getFullYear());
  return isShort ? `${weekday.slice(0, 3)} ${date} '${year.slice(-2)}` : `${weekday}, ${date} ${year}`;
}

/** The site writes "-" for a time that is missing. */
export const isRecorded = (time: string | undefined): time is string => Boolean(time) && time !== '-';

/** 07:05 of 07:05:09. */
export const formatTime = (time: string) => time.split(':').slice(0, 2).join(':');

/** 3725 seconds are 01:02:05. */
export const formatDuration = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');

const secondsFrom = (start: string, end: string) =>
  (_stringTimeToDate(end).getTime() - _stringTimeToDate(start).getTime()) / 1000 || 0;

/** How far two times lie apart on the clock of one day, whichever comes first. */
export const calculateTimeDifference = (one: string, other: string) =>
  formatDuration(Math.abs(secondsFrom(one, other)));

/** A check-out that is earlier on the clock than the check-in happened on the next day. */
export const isNextDay = (masuk: string, keluar: string) => secondsFrom(masuk, keluar) < 0;

/** The length of a shift, over midnight too: 12 hours from 19:00 to 07:00. */
export const getWorkedSeconds = (masuk: string, keluar: string) =>
  secondsFrom(masuk, keluar) + (isNextDay(masuk, keluar) ? DAY : 0);
