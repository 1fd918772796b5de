import type { MdpAudit, MdpAuditItem } from '@/services/mdp';
import { formatLongDate } from '@/utils/date';

type Mechanic = NonNullable<MdpAudit['employee']>;

export const NO_RATING = '–';

const badges: Record<string, { label: string; color: string; backgroundColor: string; dotColor: string }> = {
  ELIGIBLE: { label: 'Eligible', color: '#047857', backgroundColor: '#ECFDF5', dotColor: '#10B981' },
  NOT_ELIGIBLE: { label: 'Not Eligible', color: '#991B1B', backgroundColor: '#FEF2F2', dotColor: '#EF4444' },
};
const unknown = { label: '-', color: '#374151', backgroundColor: '#F3F4F6', dotColor: '#9CA3AF' };

/** Whether the mechanic may go on to the next grade, as a `StatusBadge` shows it. */
export const eligibilityBadge = (eligibility: string) => badges[eligibility.toUpperCase()] ?? unknown;

/** Semester 2 • 2025; "" where neither is known. */
export function periodOf({ semester, year }: Pick<MdpAudit, 'semester' | 'year'>) {
  const half = !semester || /^semester/i.test(semester) ? semester : `Semester ${semester}`;
  return [half, year].filter(Boolean).join(' • ');
}

/** Sel, 5 Agu 2025 */
export function formatAuditDate(moment: string) {
  const day = formatLongDate(moment, 3);
  return day === '-' ? 'Belum diaudit' : day;
}

/** Of the first two words of a name, without their signs. */
export const getInitials = (name: string) =>
  name
    .trim()
    .split(/\s+/, 2)
    .map((word) => word.replace(/[^a-z\d]/gi, '').charAt(0))
    .join('')
    .toUpperCase() || '?';

/** 87.0% with the suffix "%" and 1 decimal; "-" for what is no number. */
export const formatNumber = (value: unknown, suffix = '', decimals = 0) =>
  typeof value === 'number' && Number.isFinite(value) ? value.toFixed(decimals) + suffix : '-';

/** NIK 52066 · Grade 1E · VUK */
export const mechanicLine = ({ nik, currentGrade, siteName }: Mechanic) =>
  [nik && `NIK ${nik}`, currentGrade.code && `Grade ${currentGrade.code}`, siteName].filter(Boolean).join(' · ');

/** 1E — Mekanik Madya */
export const gradeOf = ({ code, name }: Mechanic['currentGrade']) =>
  code ? [code, name].filter(Boolean).join(' — ') : '-';

/** Plant (Workshop) */
export function sectionOf({ name, code, type }: Mechanic['section']) {
  const label = name || code;
  return label && type ? `${label} (${type})` : label || type;
}

export const workOrdersOf = ({ workOrder1, workOrder2, workOrder3 }: MdpAuditItem) =>
  [workOrder1, workOrder2, workOrder3].filter(Boolean).join(', ');
