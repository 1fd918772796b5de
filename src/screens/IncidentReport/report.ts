import type { PickedFile } from '@/platform/types';
import type { IncidentSubmission } from '@/services/hse/incident';
import { _getTanggal, getWaktu } from '@/utils/date';

/** The names that were chosen, from the first row on. A row without a choice is "". */
export type Rows = readonly string[];

/** What has been entered so far. What is chosen from a list is kept, and sent, by its name. */
export type Report = {
  image?: PickedFile;
  tanggal: string;
  waktu: string;
  jenis_kejadian: string;
  uraian: string;
  korban: Rows;
  unit: Rows;
  tempat_kejadian: string;
  detail_tempat_kejadian: string;
};

export const newReport = (now: Date): Report => ({
  tanggal: _getTanggal(now),
  waktu: getWaktu(now),
  jenis_kejadian: '',
  uraian: '',
  korban: [''],
  unit: [''],
  tempat_kejadian: '',
  detail_tempat_kejadian: '',
});

/** The choice made in one row. The rows are filled from above, so that of an empty one goes to the first that is empty. */
export function fillRow(rows: Rows, row: number, choice: string): Rows {
  const filled = rows[row] ? row : rows.indexOf('');
  return rows.map((name, place) => (place === filled ? choice : name));
}

export const SHORTEST_TEXT = 6;

export const canSend = ({ jenis_kejadian, korban, uraian, detail_tempat_kejadian }: Report) =>
  jenis_kejadian !== '' &&
  korban.some(Boolean) &&
  uraian.length >= SHORTEST_TEXT &&
  detail_tempat_kejadian.length >= SHORTEST_TEXT;

export const toSubmission = (report: Report, nrp: string, site: string): IncidentSubmission => ({
  nrp,
  site,
  jenis_kejadian: report.jenis_kejadian,
  tempat_kejadian: `${report.detail_tempat_kejadian} - ${report.tempat_kejadian}`,
  tanggal: `${report.tanggal} ${report.waktu}`,
  korban: report.korban.filter(Boolean),
  uraian: report.uraian,
  unit: report.unit.filter(Boolean),
  receipt: report.image,
});

/** The site writes people as "12345 - BUDI SANTOSO - OPERATOR": the name is what one looks for. */
export function toPersonLines(nama: string) {
  const [nrp = '', name, position = ''] = nama.split('-').map((piece) => piece.trim());
  return { primary: name || nama, secondary: `${nrp} - ${position}` };
}
