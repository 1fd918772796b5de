/** A daily activity report. Superiors decide on those that wait. */
export type DailyReport = {
  id: number;
  nrp: string;
  tanggal: string;
  /** 07:05 */
  time_start: string;
  time_stop: string;
  jenis_wo: string;
  code_unit: string;
  activity: string;
  keterangan: string;
  nrp_pengawas: string;
  status: 'Waiting' | 'Approved' | 'Rejected';
};

/**
 * Named once, because they serve as the keys of the activities and these keys are the types of
 * work that the form offers.
 */
const [BREAKDOWN, SERVICE, GENERAL] = ['Breakdown', 'Periodical Service', 'General'];

/** What can be done, by type of work. */
export const activities: Record<string, string[]> = {
  [BREAKDOWN]: ['Troubleshooting', 'Remove & install component', 'Adjustment', 'Welding'],
  [SERVICE]: ['Service 250 jam', 'Service 500 jam', 'Greasing'],
  [GENERAL]: ['5R Workshop', 'Safety talk', 'Training', 'Standby'],
};

/** How many days ago, and how its superior has decided. */
const PAST: [daysAgo: number, unit: string, activity: string, start: string, stop: string, DailyReport['status']][] = [
  [1, '-', '5R Workshop', '13:00', '16:45', 'Waiting'],
  [1, 'DZ1104', 'Remove & install component', '07:00', '11:30', 'Waiting'],
  [2, 'EX2038', 'Troubleshooting', '06:30', '17:00', 'Approved'],
  [3, 'DT4019', 'Greasing', '13:00', '14:30', 'Rejected'],
  [3, 'DT4007', 'Service 250 jam', '07:15', '12:00', 'Approved'],
  [5, 'EX2033', 'Welding', '18:30', '02:00', 'Approved'],
];

/**
 * Reads fixed positions, so hours need two digits: '07:05' gives 425. The difference of two such
 * values is negative when a shift passes midnight, which hoursOf mends by adding a day before
 * taking the remainder: 18:30 to 02:00 is (120 - 1110 + 1440) % 1440 = 450 minutes, or 7.5 hours.
 * Equal times count as 0 hours, not 24.
 */
const minutesOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5));
/** Of a night shift, too. */
export const hoursOf = ({ time_start, time_stop }: DailyReport) =>
  ((minutesOf(time_stop) - minutesOf(time_start) + 24 * 60) % (24 * 60)) / 60;

/** The reports of the mechanics, the newest last. */
export function reportBook(date: (daysAway: number) => string) {
  // Ids grow with the length of this array, so they stay unique only while no report is removed.
  // The past is added oldest first and takes 7301 to 7306; the next report gets 7307 and waits for
  // a decision unless told otherwise.
  const dailyReports: DailyReport[] = [];
  const addReport = (report: Omit<DailyReport, 'id' | 'status'>, status: DailyReport['status'] = 'Waiting') =>
    void dailyReports.push({ id: 7301 + dailyReports.length, ...report, status });

  for (const [daysAgo, code_unit, activity, time_start, time_stop, status] of PAST.toReversed())
    addReport(
      {
        nrp: '52066',
        tanggal: date(-daysAgo),
        time_start,
        time_stop,
        jenis_wo: Object.keys(activities).find((type) => activities[type]?.includes(activity)) ?? '',
        code_unit,
        activity,
        keterangan: 'Selesai sesuai rencana',
        nrp_pengawas: '20871',
      },
      status,
    );
  // The array is handed out itself, not a copy, so whoever holds it sees reports added later.
  return { dailyReports, addReport };
}
