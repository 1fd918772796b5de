import type { HealthDeclaration, HealthQuestion } from '@/services/hse/healthDeclaration';
import type { RosterRecord } from '@/services/operation/crew';

/** What was never typed isn't there. */
export type Entries = {
  roster?: RosterRecord;
  kegiatan?: string;
  lokasi?: string;
  rekan?: string;
  suhuBadan?: string;
  /** By question. */
  answers: Record<string, boolean>;
};

export const nothing: Entries = { answers: {} };

/** Nothing counts as 0 degrees, and "36,5", which is no number here, as nothing odd. */
export function isOddTemperature(suhuBadan = '') {
  const degrees = Number(suhuBadan);
  return degrees < 32 || degrees > 42;
}

/** The declaration as it goes to the site; nothing while anything is missing, the roster's questions included. */
export function toDeclaration(
  entries: Entries,
  nrp: string,
  questions?: HealthQuestion[],
): HealthDeclaration | undefined {
  const { roster, kegiatan, lokasi, rekan, suhuBadan, answers } = entries;
  if (!roster || !kegiatan || !lokasi || !rekan || !suhuBadan) return;
  if (!questions?.every(({ id }) => id in answers)) return;
  return {
    roster: roster.id,
    lokasi,
    kegiatan,
    rekan,
    suhu_badan: suhuBadan,
    kesehatan: '',
    keterangan: '',
    nrp,
    response: JSON.stringify(Object.fromEntries(questions.map(({ id }) => [id, answers[id]]))),
  };
}

/** What the home page reads to know when the next declaration is due. Browsers add the zone's name, which is cut. */
export const toStamp = (time: Date, interval: unknown) =>
  JSON.stringify({ time: String(time).replace(/ \(.*\)$/, ''), interval });
