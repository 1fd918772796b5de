/** By the level of who decides next: group leaders come first. */
type Waiting = 'GL' | 'SH';

const JOKO = ['Joko Susilo', '52066'] as const;
const DEDI = ['Dedi Kurniawan', '52110'] as const;

const REPORTS: [waitsFor: Waiting, unit: string, model: string, problem: string, by?: readonly [string, string]][] = [
  ['SH', 'EX2038', 'PC2000-8', 'Swing motor bocor', DEDI],
  ['SH', 'DZ1104', 'D375A-6', 'Track link putus', JOKO],
  ['GL', 'DT4021', 'HD785-7', 'Engine overheat', JOKO],
  ['GL', 'EX2041', 'PC2000-8', 'Hydraulic pump noise', DEDI],
  ['GL', 'DT4007', 'HD785-7', 'Transmission slip'],
];

/** The technical analysis reports that are still to be decided. */
export const technicalReportBook = () => ({
  technicalReports: REPORTS.map(([waitsFor, codeNumber, model, statusProblem, by], place) => ({
    waitsFor,
    id: 69 + place,
    tarNumber: `TAR/VUK/2026/00${69 + place}`,
    codeNumber,
    model,
    statusProblem,
    mechanic: by?.[0] ?? null,
    created_by: by?.[1] ?? null,
  })),
});
