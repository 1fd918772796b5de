/*
 * Describes the services of the home page as five sections of data and turns them into menu rows
 * for one user at one moment. Each build derives facts from the shared record, resolves the
 * entries that are functions, and gives every row a `show` flag and a press handler. Hidden rows
 * stay in the result, so whoever draws them must look at `show`. The getters at the end widen step
 * by step: one section, all sections, a flat list, and a map by id.
 */
import type { ColorValue, ImageSourcePropType } from 'react-native';
import type { GlyphName } from '@/components/kit/Icon';
import type { MenuItem } from '@/components/kit/MenuList';
import { isMurvexAvailable } from '@/config/featureFlags';
import { settings } from '@/config/settings';
import { type AppContextValue, useApp } from '@/context';
import { getShowDevMenu, getShowWfaMenu, subGroupOf } from '@/context/employee';
import type { StackNavigation } from '@/context/navigation';

/** What the catalogue reads of the shared record. */
export type CatalogueContext = Pick<
  AppContextValue,
  'userData' | 'employeeData' | 'oprData' | 'sites' | 'siteId' | 'getOprData' | 'getStatus' | 'getSapMtd'
>;

/**
 * A field added to `CatalogueContext` must be picked here as well, or the entries won't get it.
 */
export const useCatalogueContext = (): CatalogueContext =>
  useApp(({ userData, employeeData, oprData, sites, siteId, getOprData, getStatus, getSapMtd }) => ({
    userData,
    employeeData,
    oprData,
    sites,
    siteId,
    getOprData,
    getStatus,
    getSapMtd,
  }));

type Look = { label: string; icon: GlyphName; iconImage?: ImageSourcePropType; iconBackgroundColor?: ColorValue };

/** The page that an entry opens, with the refresh that the page may ask for when it is done. */
type Opening = { opens: keyof ReactNavigation.RootParamList; goHome?: 'getOprData' | 'getStatus' | 'getSapMtd' };

/**
 * Inferred, so a fact added to `factsOf` is at once there for `isFor` and for the entries that are
 * functions.
 */
type Facts = ReturnType<typeof factsOf>;

/**
 * An entry opens a page or asks for a sheet; `press` tells them apart by the presence of `asks`.
 * Without `isFor` it is shown to everybody. The id is also what pins are stored under and what the
 * tile tables are keyed by, so renaming one orphans the pins that people have saved.
 */
export type Entry = Look &
  (Opening | { asks: 'help' | 'approval' }) & { id: string; isFor?: (facts: Facts) => boolean };

/**
 * A function stands in for an entry whose label, icon or page depends on the facts. It is called
 * again on each build.
 */
type Section = { title: string; color: string; bgColor: string; entries: (Entry | ((facts: Facts) => Entry))[] };

function factsOf(context: CatalogueContext) {
  const { userData: user, oprData, sites, siteId } = context;
  // An array carries none of the fields read later. The empty object lets `nrp`, `dept` and
  // `grade` come out as missing instead.
  const employee = Array.isArray(context.employeeData) ? {} : context.employeeData;
  // Missing data end in the narrow answer: without `oprData` the licence, the operation and the
  // check-in are all false. `has_simper` goes through Number, so '1' counts like 1, whereas the
  // other two flags must be the number 1.
  return {
    user,
    employee,
    subGroup: subGroupOf(user),
    site: sites[siteId ?? -1]?.name,
    hasLicence: Number(oprData?.has_simper ?? 0) === 1,
    isOperating: oprData?.isOperatingUnit === 1,
    isCheckedIn: oprData?.isCheckedIn === 1,
    hasWallet: isMurvexAvailable(context),
    isAnalyst: getShowWfaMenu(user),
    isDeviceUser: getShowDevMenu(user),
  };
}

const { serviceNrps } = settings;
/**
 * String lets a numeric nrp match the lists, which hold text.
 */
const isNamed = (nrps: string[], { nrp }: { nrp?: string }) => nrps.includes(String(nrp));
const DAR_DEPARTMENTS = ['PLT', 'SERVICE'];
/**
 * Department and grade must both match: PLT with 1C passes, PLT with 1B doesn't, unless the nrp is
 * named in the settings.
 */
const DAR_GRADES = ['1C', '1D', '1E', '1F', '2A', '2B', '2C', '2D', '2E', '2F'];

/** Starts or stops the operation of a unit, whichever comes next. */
function operationEntry({ isOperating, subGroup }: Facts): Entry {
  // An unknown site is undefined and so passes as not ORVEL; the licence and the check-in are
  // still required.
  const isFor = ({ site, hasLicence, isCheckedIn }: Facts) => site !== 'ORVEL' && hasLicence && isCheckedIn;
  // Both forms share one id, so a pin survives the change from start to stop.
  const common = { id: 'start-stop-opr', isFor };
  if (isOperating)
    return { ...common, label: 'Selesai Operasi', icon: 'stop-circle', opens: 'StopOpr', goHome: 'getOprData' };
  // Subgroup 4 reads 'Mengoperasikan Unit', 5 reads 'Memulai Operasi'.
  const label = subGroup < 5 ? 'Mengoperasikan Unit' : 'Memulai Operasi';
  return { ...common, label, icon: 'play-circle', opens: 'StartOpr' };
}

const sos: Section = {
  title: 'SOS',
  color: '#F44336',
  bgColor: '#FFEBEE',
  entries: [
    { id: 'sos', label: 'Laporkan Kejadian', icon: 'alert-circle', opens: 'IncidentHappened', goHome: 'getSapMtd' },
  ],
};

/**
 * Rows appear in the order of `entries`, here and in the other sections.
 */
const admOpr: Section = {
  title: 'ADM & OPR',
  color: '#2196F3',
  bgColor: '#F0F7FF',
  entries: [
    {
      id: 'oil-grease',
      label: 'Oil & Grease',
      icon: 'oil',
      opens: 'LubHistory',
      isFor: ({ subGroup }) => subGroup === 66,
    },
    {
      id: 'dar',
      label: 'DAR',
      icon: 'file-document-edit',
      opens: 'DarHistory',
      // `employee` is taken whole for the nrp and apart for the other two, whose defaults make a
      // missing department or grade fail the lists instead of being undefined.
      isFor: ({ employee, employee: { dept = '', grade = '' } }) =>
        isNamed(serviceNrps.dar, employee) || (DAR_DEPARTMENTS.includes(dept) && DAR_GRADES.includes(grade)),
    },
    { id: 'induksi', label: 'Induksi Karyawan', icon: 'school', opens: 'InduksiHistory' },
    {
      id: 'stopwatch',
      label: 'Stopwatch',
      icon: 'timer',
      opens: 'Stopwatch',
      isFor: ({ employee }) => isNamed(serviceNrps.stopwatchAndUnitStatus, employee),
    },
    {
      id: 'hourly-prod',
      label: 'Hourly Production',
      icon: 'chart-line',
      opens: 'HourlyProd',
      // Mirrors `hourly-prod-all`, which has the same label: subgroup 5 gets this one, 4 gets that
      // one unless the site is ORVEL.
      isFor: ({ subGroup }) => subGroup >= 5,
    },
    {
      id: 'breakdown',
      label: 'Minta Perbaikan',
      icon: 'tools',
      opens: 'Breakdown',
      isFor: ({ isOperating }) => isOperating,
    },
    operationEntry,
    {
      id: 'tar',
      label: 'Technical Analysis Report',
      icon: 'file-chart',
      opens: 'TechnicalAnalysisReport',
      isFor: ({ user }) => user.dept === 'PLT',
    },
    { id: 'sign', label: 'Tanda Tangan Dokumen', icon: 'file-sign', opens: 'Documents' },
    { id: 'approval', label: 'Approval List', icon: 'clipboard-check-outline', asks: 'approval' },
  ],
};

const ess: Section = {
  title: 'ESS',
  color: '#4CAF50',
  bgColor: '#E8F5E9',
  entries: [
    { id: 'kpi-sf', label: 'KPI SF', icon: 'chart-line', opens: 'Kpi', isFor: ({ subGroup }) => subGroup < 5 },
    { id: 'attendance', label: 'Catatan Kehadiran', icon: 'calendar-check', opens: 'Absensi' },
    { id: 'cuti', label: 'Pengajuan Cuti', icon: 'beach', opens: 'LeaveHistory' },
    { id: 'claim', label: 'Benefit Claim', icon: 'medical-bag', opens: 'Medical' },
    {
      id: 'hm-record',
      label: 'Catatan HM',
      icon: 'speedometer',
      opens: 'Hourmeter',
      // The licence alone is enough here, while `start-stop-opr` wants a check-in too.
      isFor: ({ hasLicence }) => hasLicence,
    },
    {
      id: 'dar-status',
      label: 'DAR Status',
      icon: 'file-document',
      opens: 'DarStatus',
      isFor: ({ subGroup }) => subGroup === 66,
    },
    { id: 'izin', label: 'Izin Resmi', icon: 'card-account-details', opens: 'LeaveSiteHistory' },
    {
      id: 'saham',
      label: 'Saham',
      icon: 'chart-areaspline',
      opens: 'SahamHistory',
      isFor: ({ subGroup }) => subGroup < 5,
    },
    { id: 'koperasi', label: 'Koperasi', icon: 'bank', opens: 'Koperasi' },
    { id: 'business-trip', label: 'Business Trip', icon: 'airplane', opens: 'BusinessTrip' },
    { id: 'reimbursement', label: 'Reimbursement', icon: 'cash-multiple', opens: 'Reimbursement' },
    {
      id: 'murvex',
      label: 'Murvex',
      icon: 'wallet',
      iconImage: require('@/assets/image/murvex.png'),
      iconBackgroundColor: '#e6e4fb',
      opens: 'Murvex',
      // The migration in `useQuickAccess` writes the id 'murvex' as plain text, so the two must
      // stay the same.
      isFor: ({ hasWallet }) => hasWallet,
    },
  ],
};

/**
 * `goHome` holds just the name of a context method, which keeps the sections free of any user's
 * data; `press` looks the method up.
 */
const sap: Section = {
  title: 'SAP',
  color: '#FF9800',
  bgColor: '#FFF3E0',
  entries: [
    { id: 'tta', label: 'Lapor TTA', icon: 'alert', opens: 'UnsafeActHistory' },
    { id: 'kta', label: 'Lapor KTA', icon: 'alert-octagon', opens: 'UnsafeCondHistory', goHome: 'getSapMtd' },
    { id: 'inspeksi-k3l', label: 'Inspeksi K3L', icon: 'clipboard-check', opens: 'Inspection', goHome: 'getStatus' },
    { id: 'observasi-k3l', label: 'Observasi K3L', icon: 'eye-check', opens: 'ObservasiHistory', goHome: 'getStatus' },
    {
      id: 'safety-meeting',
      label: 'Safety Meeting',
      icon: 'account-group',
      opens: 'MeetingHistory',
      goHome: 'getStatus',
    },
    {
      id: 'pekerjaan-kritis',
      label: 'Pekerjaan Kritis',
      icon: 'shield-alert',
      opens: 'CriticalTaskHistory',
      goHome: 'getStatus',
    },
    { id: 'wakeup-call', label: 'Wakeup Call', icon: 'phone-alert', opens: 'WakeUpCallHistory', goHome: 'getSapMtd' },
    {
      id: 'coaching',
      label: 'Couching & Counseling',
      icon: 'account-voice',
      opens: 'CoachingHistory',
      goHome: 'getStatus',
    },
    {
      id: 'unit-status',
      label: 'Unit Status',
      icon: 'truck-check',
      opens: 'UnitStatus',
      goHome: 'getStatus',
      isFor: ({ user }) => isNamed(serviceNrps.stopwatchAndUnitStatus, user),
    },
    { id: 'sap-achievement', label: 'SAP Achievement', icon: 'chart-box', opens: 'SapAchScreen' },
    { id: 'safety', label: 'Safety Performance', icon: 'speedometer', opens: 'ShePerform' },
    { id: 'sap-closing', label: 'SAP Closing Rate', icon: 'check-circle', opens: 'SAPClose' },
  ],
};

const report: Section = {
  title: 'REPORT',
  color: '#9C27B0',
  bgColor: '#F3E5F5',
  entries: [
    {
      id: 'dravik-device-status',
      label: 'DRAVIK Device Status',
      icon: 'monitor-dashboard',
      opens: 'DravikDeviceStatus',
      isFor: ({ isDeviceUser }) => isDeviceUser,
    },
    {
      id: 'dravik',
      label: 'DRAVIK',
      icon: 'database-search',
      opens: 'Dravik',
      // Either right opens this page, while the device status wants `isDeviceUser` and the two
      // entries below want `isAnalyst`.
      isFor: ({ isAnalyst, isDeviceUser }) => isAnalyst || isDeviceUser,
    },
    {
      id: 'waterfall',
      label: 'Waterfall Analysis',
      icon: 'waterfall',
      opens: 'Waterfall',
      goHome: 'getStatus',
      isFor: ({ isAnalyst }) => isAnalyst,
    },
    {
      id: 'queue',
      label: 'Queueing History',
      icon: 'human-queue',
      opens: 'QueueingHistory',
      goHome: 'getStatus',
      isFor: ({ isAnalyst }) => isAnalyst,
    },
    {
      id: 'hourly-prod-all',
      label: 'Hourly Production',
      icon: 'chart-timeline-variant',
      opens: 'HourlyProdAll',
      goHome: 'getStatus',
      isFor: ({ subGroup, site }) => subGroup < 5 && site !== 'ORVEL',
    },
    {
      id: 'equip-activity',
      label: 'Equipment Activity',
      icon: 'excavator',
      opens: 'EquipActivity',
      goHome: 'getSapMtd',
      // Unlike the `< 5` above, this takes in 5: subgroup 5 sees the entry unnamed, 6 has to be on
      // the list.
      isFor: ({ user, subGroup }) => isNamed(serviceNrps.equipmentActivity, user) || subGroup <= 5,
    },
    { id: 'dokumen-k3plm', label: 'Dokumen K3PLM', icon: 'file-document-multiple', opens: 'DokumenK3PLM' },
    { id: 'qcc', label: 'QCC Improvement', icon: 'chart-arc', opens: 'QccImprovement' },
    { id: 'awards', label: 'Awards', icon: 'trophy', opens: 'Awards' },
    { id: 'help', label: 'Pusat Bantuan', icon: 'headset', asks: 'help' },
  ],
};

/** What the entries do that open a sheet of the page which shows them. */
type Sheets = { onHelpPress?: () => void; onApprovalPress?: () => void };

/**
 * `show` is settled when the row is built, so a check-in or a change of site shows up only after
 * another build.
 */
export type ServiceMenuItem = MenuItem & Look & { id: string; show: boolean; onPress: () => void };
export type ServiceSection = { title: string; color: string; bgColor: string; items: ServiceMenuItem[] };
/**
 * The section's look is copied onto the row under prefixed names, since a flat list has no section
 * around it.
 */
export type ServiceItem = ServiceMenuItem & { sectionTitle: string; sectionColor: string; sectionBgColor: string };

/** The rows of a menu, for this user at this moment. */
export function toMenuItems(
  entries: Section['entries'],
  navigation: StackNavigation,
  context: CatalogueContext,
  { onHelpPress, onApprovalPress }: Sheets = {},
): ServiceMenuItem[] {
  const facts = factsOf(context);
  // The cast gives up the typed pairing of page and parameters, as `opens` may be any page here.
  // The page name itself is still checked by `Opening`.
  const navigate = navigation.navigate as (name: string, params?: object) => void;

  function press(entry: Entry) {
    // A menu built without `sheets` still has these rows, and pressing them does nothing.
    if ('asks' in entry) return entry.asks === 'help' ? onHelpPress?.() : onApprovalPress?.();
    const { opens, goHome } = entry;
    // The refresh is wrapped for the page to call later and runs on the context that the row was
    // built with. An entry without `goHome` passes no parameters.
    navigate(opens, goHome && { goHome: () => void context[goHome]() });
  }

  return entries.map((candidate) => {
    // Resolved before `isFor` is read, because the returned entry brings its own.
    const entry = typeof candidate === 'function' ? candidate(facts) : candidate;
    const { id, label, icon, iconImage, iconBackgroundColor, isFor } = entry;
    const show = isFor ? isFor(facts) : true;
    return { id, label, icon, iconImage, iconBackgroundColor, show, onPress: () => press(entry) };
  });
}

/**
 * Binds a section once and leaves the user for later: the facts are derived at each call, never
 * kept. `entries` is split off so that the result carries `items` in its place.
 */
const build =
  ({ entries, ...look }: Section) =>
  (navigation: StackNavigation, context: CatalogueContext, sheets?: Sheets): ServiceSection => ({
    ...look,
    items: toMenuItems(entries, navigation, context, sheets),
  });

export const getSosSection = build(sos);
export const getAdmOprSection = build(admOpr);
export const getEssSection = build(ess);
export const getSapSection = build(sap);
export const getReportSection = build(report);

/** Every service of the application, the hidden ones included. */
export const getServiceSections = (...from: Parameters<typeof getSosSection>) =>
  [getSosSection, getAdmOprSection, getEssSection, getSapSection, getReportSection].map((get) => get(...from));

/**
 * Rows keep the order of the sections, then that of the entries within them.
 */
export const getAllServiceItems = (...from: Parameters<typeof getSosSection>): ServiceItem[] =>
  getServiceSections(...from).flatMap(({ title, color, bgColor, items }) =>
    items.map((item) => ({ ...item, sectionTitle: title, sectionColor: color, sectionBgColor: bgColor })),
  );

/**
 * In a Map the last of two equal ids wins, so an id must be unique across all sections, not just
 * in its own.
 */
export const getServiceItemsMap = (...from: Parameters<typeof getSosSection>) =>
  new Map(getAllServiceItems(...from).map((item) => [item.id, item]));
