// How many safety reports of each kind are asked of an employee, and how many there are.
import type { SapFigures } from '@/services/hse/safetyFigures';
import { subGroupOf } from './employee';
import type { AppRecord } from './record';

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

type Employee = Pick<AppRecord, 'userData' | 'siteId'>;

const checkShowDashboard = ({ userData }: Employee) =>
  userData.jabatan === 'GROUP LEADER' || [1, 2, 3, 4].includes(subGroupOf(userData));

function groupsOf(employee: Employee): string[] {
  if (!checkShowDashboard(employee)) return ['everybody'];
  return ['everybody', 'supervisors', employee.siteId === HEAD_OFFICE ? '' : 'site supervisors'];
}

/** The targets that count for the employee, each with the page of its reports. Those without a plan are not shown. */
export function getSafetyTargets(employee: Employee, figures: SapFigures) {
  const groups = groupsOf(employee);
  return safetyTargets.flatMap(({ label, figure, screen, isFor }) =>
    groups.includes(isFor)
      ? { label, actual: strToValue(figures[figure]), plan: strToValue(figures[`${figure}Plan`]), screen }
      : [],
  );
}
