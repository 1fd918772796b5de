import type { GroupLeader } from '@/services/operation/preUseCheck';
import type { ChecklistRow } from '@/utils/checklist';

/** Null until the row is answered. A damaged row says by its remark what is wrong. */
export type Answer = { isDamage: boolean | null; remark: string };
export type CheckRow = ChecklistRow<Answer>;

export const unanswered: Answer = { isDamage: null, remark: '' };

/** The usual remarks on a damaged row, and what is sent for each. */
export const remarks = [
  { label: 'Rusak', remark: 'Rusak' },
  { label: 'Kurang', remark: 'Kurang' },
  { label: 'Hilang', remark: 'Hilang' },
  { label: 'NA', remark: 'Not Availlable' }, // the server knows it by this spelling
];

export type Code = {
  code: string;
  label: string;
  /** The unit must not run. */
  isAlarming?: boolean;
};

export const hazards: Code[] = [
  { code: 'H', label: 'H: Stop Operasi Perbaiki segera', isAlarming: true },
  { code: 'S', label: 'S: Perbaiki dalam 24 jam' },
  { code: 'M', label: 'M: Perbaiki saat service / backlog' },
  { code: 'L', label: 'L: OK' },
];

export const statuses: Code[] = [
  { code: '1', label: 'Siap operasi' },
  { code: '2', label: 'Siap operasi bersyarat' },
  { code: '3', label: 'Tidak siap operasi', isAlarming: true },
];

/** All that is entered into a check: its rows with their answers, and what is said about the unit as a whole. */
export type Entries = { rows: CheckRow[]; hazard?: Code; status?: Code; leader?: GroupLeader; note: string };

const names = ['hazard', 'status', 'leader', 'note'] as const;
/** The place of a row, or what else is entered. */
export type Entry = number | (typeof names)[number];

/** What a check still lacks, from the top of its page down. */
export const findMissing = ({ rows, leader, ...said }: Entries): Entry[] => [
  ...rows.flatMap(({ answer }, place) => (answer.isDamage === null ? [place] : [])),
  ...names.filter((name) => !{ ...said, leader: leader?.nrp }[name]),
];
