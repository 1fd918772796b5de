import { _getTanggal, _stringTimeToDate, getWaktu, toDay } from './date';

const DAY = 24 * 60 * 60;

export const isToday = (tanggal: string) => tanggal === _getTanggal(new Date());
export const isFutureDate = (tanggal: string) => toDay(tanggal) > new Date();
export const isPastDate = (tanggal: string) => toDay(tanggal) < new Date() && !isToday(tanggal);

/** The site writes "-" for a time that is missing. */
export const isRecorded = (time: string | undefined): time is string => Boolean(time) && time !== '-';

/** 07:05 of a server's "7:05:30"; "" for what is no time. */
export const toTime = (time: unknown) =>
  typeof time === 'string' && /^\d{1,2}:\d{2}/.test(time) ? getWaktu(_stringTimeToDate(time)) : '';

/** 07:05 of 07:05:09. What is no time stays as it came. */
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
