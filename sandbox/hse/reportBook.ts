import { site as sites } from '../../src/config/site.ts';
import type { Person } from '../people.ts';

/** What the history says of a safety report. */
export type ReportRow = Record<string, string | null | undefined>;

/** A safety report as the site keeps it. */
export type SafetyReport = { id: number; kind: string; nrp: string; row: ReportRow; photo?: Blob };

/** What some have filed before the practice began. */
const PAST: [kind: string, nrps: string[], rows: ReportRow[]][] = [
  [
    'kta',
    ['12345', '20871'],
    [
      { lokasi: 'Workshop', detail: 'Bay 3', tte: 'Tangga / handrail', deskripsi: 'Anak tangga retak', status: 'Open' },
      {
        lokasi: 'Pit Selatan',
        detail: 'Front EX2041',
        tte: 'Jalan',
        deskripsi: 'Tanggul terlalu rendah',
        status: 'Closed',
      },
    ],
  ],
  [
    'tta',
    ['12345', '20871'],
    [{ lokasi: 'Parkir Utara', detail: null, tta: 'APD', deskripsi: 'Turun unit tanpa helm', status: 'Progress' }],
  ],
];

/** The safety reports of everybody, the newest last. */
export function safetyReportBook(date: (daysAway: number) => string, people: Person[]) {
  const safetyReports: SafetyReport[] = [];
  const addSafetyReport = (report: Omit<SafetyReport, 'id'>) =>
    safetyReports.push({ id: 60_201 + safetyReports.length, ...report });

  const leader = people.find(({ level }) => level === 'GL')?.nama;
  for (const [kind, nrps, rows] of PAST)
    for (const nrp of nrps)
      for (const [place, row] of rows.entries())
        addSafetyReport({
          kind,
          nrp,
          row: { dept: 'PRD', jabatan: 'OPERATOR', pic_emp: leader, tanggal: date(place - 9), ...row },
        });
  const known = safetyReports.length;

  return {
    safetyReports,
    addSafetyReport,
    /** Where its photo lies. */
    photoAddressOf: ({ id }: SafetyReport) => `${sites[18]?.apiUrl.public}/api/cico/evidence/${id}.jpg`,
    /** How many of a kind have been filed since the practice began. */
    countNewReports: (nrp: string | undefined, kind: string) =>
      safetyReports.slice(known).filter((report) => report.nrp === nrp && report.kind === kind).length,
  };
}
