/*
 * Turns an attendance record into what the list shows: the texts of a day, its revision colours
 * and its row key. The functions are pure and share one test for a revision, so the badge's word,
 * ground and text colour can't disagree.
 */
import type { AttendanceRecord } from '@/services/attendance/records';
import { tailwindColors } from '@/theme/tailwindColors';
import { formatDuration, formatTime, getWorkedSeconds, isRecorded } from '@/utils/attendanceTime';

/**
 * The flag is text, so both '' and '0' have to be ruled out; a bare truth test would take '0' for
 * a revision.
 */
export const isRevised = ({ is_rev }: AttendanceRecord) => is_rev !== '' && is_rev !== '0';

/** Waiting, approved, rejected. */
const revisionColors = new Map([
  ['0', tailwindColors.yellow500],
  ['1', tailwindColors.lightGreen500],
  ['2', tailwindColors.red500],
]);

/**
 * A revised day whose rev_status is not in the map, such as '', falls back to grey400.
 */
export const getRevisionBackgroundColor = (record: AttendanceRecord) =>
  isRevised(record) ? (revisionColors.get(record.rev_status) ?? tailwindColors.grey400) : 'transparent';

export const getRevisionTextColor = (record: AttendanceRecord) =>
  isRevised(record) ? tailwindColors.white : tailwindColors.grey700;

const toShownTime = (time: string) => (isRecorded(time) ? formatTime(time) : '-');

/** What both views of the list say about a day: 07:00 to 16:30 are 09:30. */
export function describeDay({ masuk, keluar, kode }: AttendanceRecord) {
  // With one time missing there is nothing to count: '05:38' and '-' give a total of 00:00.
  const isComplete = isRecorded(masuk) && isRecorded(keluar);
  return {
    timeIn: toShownTime(masuk),
    timeOut: toShownTime(keluar),
    roster: kode || '-',
    total: formatTime(formatDuration(isComplete ? getWorkedSeconds(masuk, keluar) : 0)),
  };
}

/** A day that has changed is another row, and is drawn afresh. */
export const keyOf = ({ tanggal, kode, masuk, keluar, sp, is_rev, rev_status }: AttendanceRecord) =>
  [tanggal, kode, masuk, keluar, sp, is_rev, rev_status].join('');
