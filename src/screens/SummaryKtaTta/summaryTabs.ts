/*
 * Lists the tabs of a summary screen as plain data: each has a label, a loader for a range of
 * dates, a trend title and the shares to draw from the loaded report. Two helpers make the
 * loaders. One asks for the SAP closing rate, picks a part of the answer and turns it into a
 * report, the other binds a kind of report for getSapReport. Nothing is requested while the list
 * is built, only when a tab's load is called.
 */
import { settings } from '@/config/settings';
import { getSapClosingRate, getSapReport, type ReportSummary, type SapSummary } from '@/services/safetyAnalytics';
import { mergeSummaries, type Report, toReport } from './report';

type ShareSection = {
  title: string;
  /**
   * A key of Report, so a misspelt list fails to compile. The daily figures are barred here
   * because they belong to the trend chart.
   */
  list: Exclude<keyof Report, 'daily'>;
  /** Its legend reads "PLT (40%)" instead of "PLT : (40%) ". */
  isBracketed?: boolean;
  /** Of the pie, if not 220. */
  height?: number;
};

export type SummaryTab = {
  label: string;
  load: (start: string, end: string) => Promise<Report>;
  /** Another range loads at once, and not when the tab is chosen again. */
  reloads?: boolean;
  /** The title of the chart with the days. */
  trend: string;
  shares: ShareSection[];
};

/**
 * Read once when the module loads, and shared by both helpers.
 */
const domain = settings.safetyFiguresDomain;

/**
 * The label goes in front of every title: 'KTA' gives 'KTA DAYLI TREND' and 'KTA STATUS'.
 */
const summaryTab = (label: string, partOf: (summary: SapSummary) => ReportSummary): SummaryTab => ({
  label,
  // A failed request rejects before partOf runs, and the caller of load has to handle it.
  load: async (start, end) => toReport(partOf(await getSapClosingRate(domain, start, end))),
  reloads: true,
  trend: `${label} DAYLI TREND`,
  shares: [
    { title: `${label} DEPARTMENT REPORT`, list: 'department', isBracketed: true },
    { title: `${label} STATUS`, list: 'status' },
    { title: `${label} LOCATION`, list: 'location' },
    { title: `${label} CATEGORY`, list: 'kategori', height: 200 },
  ],
});

/**
 * Takes the kind first and the range later, so that the result fits load. The answer is handed on
 * without toReport, so it must be a Report already.
 */
const reportOf = (kind: string) => (start: string, end: string) => getSapReport(domain, kind, start, end);

/** Each kind of report with the charts that it has. */
export const SUMMARY_TABS: readonly SummaryTab[] = [
  summaryTab('KTA', ({ kta }) => kta),
  summaryTab('TTA', ({ tta }) => tta),
  summaryTab('KTA & TTA', mergeSummaries),
  {
    label: 'COACHING CONCELING',
    load: reportOf('coaching-conceling'),
    trend: 'COACHING CONCELLING TREND',
    shares: [{ title: 'COACHING CONCELLING LOCATION', list: 'location' }],
  },
  {
    label: 'WAKE UP CALL',
    load: reportOf('wake-up-call'),
    trend: 'WAKE UP CALL TREND',
    shares: [
      { title: 'WAKUP CALL CONDITION', list: 'condition' },
      { title: 'WAKUP CALL RESULT', list: 'result' },
    ],
  },
  {
    label: 'PEKERJAAN KRITIS',
    load: reportOf('critical-work'),
    trend: 'PEKERJAAN KRITIS DAYLI TREND',
    shares: [{ title: 'PEKERJAAN KRITIS DEPARTMENT REPORT', list: 'department', isBracketed: true }],
  },
  {
    label: 'SAFETY MEETING',
    load: reportOf('safety-meeting'),
    trend: 'SAFETY MEETING TREND',
    shares: [
      { title: 'SAFETY MEETING DEPARTMENT REPORT', list: 'department', isBracketed: true },
      { title: 'SAFETY MEETING LOCATION', list: 'location' },
    ],
  },
  {
    label: 'OBSERVASI',
    load: reportOf('inspection'),
    reloads: true,
    trend: 'OBSERVASI DAYLI TREND',
    shares: [
      { title: 'OBSERVASI CATEGORY', list: 'category', height: 200 },
      { title: 'OBSERVASI CONDITION', list: 'condition', height: 200 },
      { title: 'OBSERVASI HAZARD', list: 'hazard', height: 200 },
      { title: 'OBSERVASI LOCATION', list: 'location', height: 200 },
    ],
  },
  {
    label: 'INSPEKSI',
    load: reportOf('inspection'),
    trend: 'INSPECTION DAYLI TREND',
    shares: [
      { title: 'INSPECTION CATEGORY', list: 'category', height: 200 },
      { title: 'INSPECTION CONDITION', list: 'condition', height: 200 },
    ],
  },
];
