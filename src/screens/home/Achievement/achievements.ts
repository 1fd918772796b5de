// How far the employee has come against plan: which targets count for whom, and what they say.
import type { AppRecord } from '@/context';
import { subGroupOf } from '../employee';

export type Period = 'week' | 'month' | 'year';

const HEAD_OFFICE = 3;

/** Everybody reports unsafe acts and conditions; the rest is asked of supervisors, some of it only where there is a pit. */
const safetyTargets = [
  { label: 'WU Call', figure: 'wakeUpCall', screen: 'WakeUpCallHistory', isFor: 'site supervisors' },
  { label: 'Meeting', figure: 'safeMeet', screen: 'MeetingHistory', isFor: 'supervisors' },
  { label: 'Inspeksi', figure: 'inspeksi', screen: 'Inspection', isFor: 'supervisors' },
  { label: 'Observasi', figure: 'observasi', screen: 'ObservasiHistory', isFor: 'supervisors' },
  { label: 'Counseling', figure: 'cnc', screen: 'CoachingHistory', isFor: 'supervisors' },
  { label: 'TTA', figure: 'tta', screen: 'UnsafeActHistory', isFor: 'everybody' },
  { label: 'P_Kritis', figure: 'pKritis', screen: 'CriticalTaskHistory', isFor: 'site supervisors' },
  { label: 'KTA', figure: 'kta', screen: 'UnsafeCondHistory', isFor: 'everybody' },
] as const;

/** Figures come as texts: "12.5" is 13, and what is no number is 0. */
const strToValue = (figure: unknown) => Math.round(Number.parseFloat(String(figure))) || 0;

type Figures = Pick<AppRecord, 'sapWtd' | 'sapYtd' | 'atrMtd' | 'atrYtd' | 'userData' | 'siteId'>;

const checkShowDashboard = ({ userData }: Figures) =>
  userData.jabatan === 'GROUP LEADER' || [1, 2, 3, 4].includes(subGroupOf(userData));

function groupsOf(record: Figures): string[] {
  if (!checkShowDashboard(record)) return ['everybody'];
  return ['everybody', 'supervisors', record.siteId === HEAD_OFFICE ? '' : 'site supervisors'];
}

export const safetyFiguresOf = ({ sapWtd, sapYtd }: Figures, period: Period) =>
  ({ week: sapWtd, month: null, year: sapYtd })[period];

/** The targets that a period has for the employee. Those without a plan are not shown. */
export function getTargets(record: Figures, period: Period) {
  const groups = groupsOf(record);
  const figures = safetyFiguresOf(record, period);
  const rate = { week: null, month: record.atrMtd, year: record.atrYtd }[period];

  const safety = safetyTargets.flatMap(({ label, figure, screen, isFor }) =>
    figures && groups.includes(isFor)
      ? { label, actual: strToValue(figures[figure]), plan: strToValue(figures[`${figure}Plan`]), screen }
      : [],
  );
  const attendance = rate === null ? [] : [{ label: 'ATR', actual: rate || 0, plan: 100, screen: 'Absensi' as const }];
  return [...safety, ...attendance];
}

/** 23 of 40 are 58: multiplied first, or the half would be lost on the way. */
export const calculatePercentage = (actual: number | string, plan: number) =>
  plan > 0 ? Math.round((Number(actual) * 100) / plan) || 0 : 0;

export function getProgressColor(percentage: number) {
  if (percentage >= 100) return '#4CAF50';
  return percentage >= 80 ? '#FF9800' : '#F44336';
}
