import type { FtwFormData, FtwStatement } from '@/services/attendance/fitToWork';
import { listOf } from '@/utils/reply';
import { type ServerOption, toServerOptions } from '@/utils/serverOption';

export type Answer = 'true' | 'false';
export type FtwQuestion = { id: number; question: string; answer?: Answer };
export type FitnessStatus = 'FIT' | 'OBSERVASI' | 'UNFIT';

/** The answers carry the site's codes. What has not been answered yet is absent. */
export type FtwFormState = {
  lokasiOptions: ServerOption[];
  lokasi?: ServerOption;
  dialogOptions: FtwQuestion[];
  /** More than 6 hours, 5, or less than 5, in the last 24 hours. */
  jamTidur?: 6 | 5 | 4;
  /** One and two days ago: the hours on record, not-a-number without any, until the employee chooses. */
  jamTidurMin1: number;
  jamTidurMin2: number;
  /** Healthy, or less so. */
  sehat?: 1 | 2;
  /** Medicine taken, or none. */
  obat?: 1 | 2;
  jenisObatOptions: ServerOption[];
  jenisObat?: ServerOption;
  textObat: string;
  /** Of waking up: 04:05. */
  timeout: string;
};

/** Whether the site has sent what the form cannot do without. Sleep that it has no record of is asked for. */
export const isFullForm = (data: FtwFormData | ''): data is FtwFormData =>
  data !== '' && [data.dialog, data.lokasi, data.jenis_obat].every(Array.isArray);

/** "7.5" and 7 give 7. */
const toWholeHours = (sleep: FtwFormData['h_min_satu']) => Number.parseInt(String(sleep?.durasi_tidur), 10);

/** The form as it is before the employee's first answer. */
export const formatFtwData = ({ dialog, lokasi, jenis_obat, h_min_satu, h_min_dua }: FtwFormData) => ({
  dialogOptions: listOf(dialog).map(({ question }, id): FtwQuestion => ({ id, question: String(question ?? '') })),
  lokasiOptions: toServerOptions(lokasi, 'id', 'lokasi'),
  jenisObatOptions: toServerOptions(jenis_obat, 'text', 'text'),
  jamTidurMin1: toWholeHours(h_min_satu),
  jamTidurMin2: toWholeHours(h_min_dua),
});

export function calculateFitnessStatus(
  jamTidur: FtwFormState['jamTidur'],
  dialogOptions: FtwQuestion[],
  sehat: FtwFormState['sehat'],
  obat: FtwFormState['obat'],
): FitnessStatus | undefined {
  if (!jamTidur || !sehat || !obat) return;
  if (jamTidur === 4) return 'UNFIT';
  const hasDoubt = dialogOptions.some(({ answer }) => answer === 'false');
  return jamTidur === 5 || hasDoubt || obat === 1 || sehat === 2 ? 'OBSERVASI' : 'FIT';
}

/** Health and medicine are asked for last. */
export const isHealthDue = ({ dialogOptions, jamTidur }: FtwFormState) =>
  jamTidur !== undefined && dialogOptions.every(({ answer }) => answer);

export const isFormComplete = (form: FtwFormState) =>
  form.lokasi !== undefined &&
  isHealthDue(form) &&
  form.jamTidurMin1 > 0 &&
  form.sehat !== undefined &&
  (form.obat === 2 || (form.obat === 1 && form.jenisObat !== undefined));

/** The sixth kind of medicine is "another one": it asks for a description. */
export const isOtherMedicine = (jenisObat?: ServerOption) => jenisObat?.id === 5;

export function buildStatement(form: FtwFormState, nrp: string): FtwStatement {
  const optional = {
    jenis_obat: form.jenisObat?.code,
    jenis_obat_text: isOtherMedicine(form.jenisObat) && form.textObat,
  };
  const parts = {
    nrp,
    jam_bangun: form.timeout,
    istirahat_min_satu: form.jamTidurMin1,
    istirahat_min_dua: form.jamTidurMin2 || 0,
    lokasi_id: form.lokasi?.code ?? '',
    kondisi: form.sehat,
    obat: form.obat,
    jam_istirahat: form.jamTidur,
    ...Object.fromEntries(Object.entries(optional).filter(([, value]) => value)),
    dialog: JSON.stringify(form.dialogOptions),
  };
  return Object.entries(parts).map(([part, value]) => [part, String(value)]);
}
