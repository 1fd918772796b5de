/*
 * Describes the shared record and gives its starting values. `AppRecord` gathers the employee, the
 * figures, the check-in state and the chosen site; code reads it through `GetState` and changes it
 * through `SetState`. `initialRecord` is the whole of it at the start, and the smaller constants
 * are blank pieces for setting a part back. Several members hold '' or [] in place of a record, so
 * a reader must rule that out before reading fields.
 */
import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { FeatureDomain } from '@/config/api';
import type { SiteRecord } from '@/config/site';
import type { FtwFormData } from '@/services/attendance/fitToWork';
import type { DividendPayment, ShareHolding } from '@/services/ess/shares';
import { type SapFigures, sapServerKeys } from '@/services/hse/safetyFigures';
import type { ProductionRow } from '@/services/quarn/hourlyProduction';

/** A family member as the server sends it. */
export type FamilyMember = {
  ket_hub: string;
  nama_keluarga: string;
  tgl_lahir: string;
  nik_fam: string;
  bpjskes_fam: string;
  allianz_fam?: string;
  asuransi: string;
  noAsuransi: string;
};

/**
 * The signed-in employee. Any field but the employee number may be missing. Some sites send that as a number: it is compared as
 * a text, and sent as it came.
 */
export type UserData = { nrp: string } & Partial<{
  /**
   * Compared exactly, case included, when the menus are chosen: 'TARVO' or 'ZUV' is needed for the
   * analyses, 'VUK' for the device reports.
   */
  perusahaan: string;
  nama: string;
  dept: string;
  jabatan: string;
  posisi: string;
  /**
   * Read it through `subGroupOf`: '' counts as group 0 and a missing value as NaN, which is below
   * nothing.
   */
  sub_empl: string;
  tgl_lahir: string;
  marital_stat: string;
  email: string;
  no_hp: string;
  npwp: string;
  gol_darah: string;
  bpjs_ks: string;
  bpjs_tk: string;
  exp_mcu: string;
  /**
   * Null in `nobody`, where `valid_simpol` and `valid_permit` are '': a test for truth covers
   * both.
   */
  valid_simper: string | null;
  valid_simpol: string;
  valid_permit: string;
  simpol: unknown;
  keluarga: FamilyMember[];
  masa_dinas: string;
  /**
   * Asked for only after `userInfo` and `employeeData` have named no organisation.
   */
  organizationId: string;
}>;

/** The user record of the token's validation, kept whole. Any field may be missing. */
export type UserInfo = Partial<{
  perusahaan: string;
  nrp: string;
  nama: string;
  dept: string;
  jabatan: string;
  posisi: string;
  /**
   * Named `sub_empl` in `UserData`. `subGroupOf` knows only that name, so a `UserInfo` handed to
   * it would give NaN.
   */
  empl_subgroup: string;
  tglLahir: string;
  maritalStatus: string;
  email: string;
  noHp: string;
  npwp: string;
  golDar: string;
  bpjs_ks: string;
  bpjs_tk: string;
  exp_mcu: string;
  exp_simper: string | null;
  exp_simpol: string;
  exp_permit: string;
  simpol: unknown;
  keluarga: FamilyMember[];
  masa_dinas: string;
  grade: string;
  organizationId: string;
  organization: { id: string };
}>;

export type OprData = {
  has_simper: unknown;
  isCheckedIn: number | null;
  isOperatingUnit: number | null;
  /** The status is 0 or "0" while the entry is open. */
  history: { unit: string; created_date: string; status: number | string }[];
  unit?: string | null;
  activity?: string | null;
  id_hm?: string | number | null;
  hmStart?: string | number | null;
  hmStop?: string | number | null;
  lastParkingLocation?: string;
  lastHm?: string | number | null;
  max_running?: number | null;
  roster?: string;
};

/**
 * Null means none. All members but `isCheckedIn` and `lastParkingLocation` are required, so build
 * a new status by spreading `noStatus` and adding what is known.
 */
export type CheckInStatus = {
  /** As the server sends it: true, 1, false, 0 or absent. */
  isCheckedIn?: boolean | number;
  unit: string | null;
  roster: string | null;
  isNonOpr: boolean | null;
  hasLoader: unknown;
  hasParkingLocation: unknown;
  loader: string | null;
  parkingLocation: string | null;
  hmStart: string | number | null;
  hmStop: string | number | null;
  lastHm: string | number | null;
  lastParkingLocation?: string | null;
  activity: string | null;
};

export type ActivityData = { cn?: string; subActivity?: string; hmStart?: string | number };

/**
 * A change replaces the banner whole: to hide it, pass a copy of all its members with `visible`
 * false.
 */
export type BannerState = {
  visible: boolean;
  description: string;
  cta: { text: string; url: string };
  backgroundColor: string;
  foregroundColor: string;
  showCloseIcon: boolean;
};

export type ProductionBar = { value: number; time: string; frontColor: string; topLabelComponent: () => ReactNode };

export type AppRecord = {
  allFleetHourlyProd: number;
  /**
   * The starting '' has a length but no `map`, so rule it out before going through the rows.
   */
  prodtyOpt: ProductionRow[] | '';
  hourlyProd: ProductionBar[] | '';
  message: string;
  saham: ShareHolding[];
  dividen: DividendPayment[];
  ftwData: FtwFormData | '';
  ftwOk: boolean;
  atrMtd: number | string | null;
  atrYtd: number | string | null;
  atr: string;
  /** Always the one of `oprData`. */
  id_hm: OprData['id_hm'];
  device: { id: string | null };
  /**
   * Not in `initialRecord`, so it starts undefined, which a reader can tell apart from false.
   */
  isLoggedIn?: boolean;
  screen: { title: string; subtitle: string | null };
  userData: UserData;
  userInfo: UserInfo | '';
  /**
   * An array stands for no record, which is why the organisation lookup tests `Array.isArray`
   * first.
   */
  employeeData: UserInfo | [];
  oprData: OprData;
  sapYtd: SapFigures;
  sapMtd: SapFigures;
  sapWtd: SapFigures;
  activityData: ActivityData;
  checkInHistory: unknown;
  status: CheckInStatus;
  /**
   * The position in `sites`. 0 is a valid site, so test for null and not for truth; the lookups
   * turn null into -1, which finds nothing.
   */
  siteId: number | null;
  token: string;
  app_version: string;
  app_system_version: string;
  app_module: string;
  /**
   * Worked out by `loadingFlag` from its count of loads and the switch. A value written past it
   * lasts only until the next load starts or ends.
   */
  isLoading: boolean;
  lastParkingLocationDialogVisible: boolean;
  /** False or null: the site's own network. */
  isPublicNetwork: boolean | null;
  /**
   * While this is empty, the lookups warn and the central roots serve.
   */
  domains: FeatureDomain[];
  sites: SiteRecord[];
  formattedValidSimper: string | null;
  formattedValidMcu: string | null;
  oilGreaseStorage: string | null;
  selectedCard: number | null;
  wallpaper: ImageSourcePropType;
  banner: BannerState;
  /** Checks in with a unit. Nothing provides it so far. */
  checkIn?: (unit: string, onDone: () => void) => void;
};

/** Changes merge into the newest record at once; a member that is named is replaced whole. */
export type SetState = (change: Partial<AppRecord>) => void;
/**
 * A function, so that code which has awaited something can read the newest record instead of a
 * stale one.
 */
export type GetState = () => AppRecord;

/** After a logout. */
export const nobody: UserData = {
  nrp: '',
  nama: '',
  dept: '',
  jabatan: '',
  posisi: '',
  sub_empl: '',
  tgl_lahir: '',
  marital_stat: '',
  gol_darah: '',
  exp_mcu: '',
  valid_simpol: '',
  valid_permit: '',
  valid_simper: null,
  simpol: [],
  keluarga: [],
};

/**
 * Whoever puts this back must also set the record's own `id_hm` to null, as the two have to agree.
 */
export const initialOprData: OprData = {
  has_simper: null,
  isCheckedIn: 0,
  isOperatingUnit: 0,
  history: [],
  unit: null,
  activity: null,
  id_hm: null,
  hmStart: null,
  hmStop: null,
  lastParkingLocation: '',
  lastHm: null,
  max_running: null,
  roster: '',
};

/**
 * Leaves out `isCheckedIn`, so whoever spreads it decides that separately.
 */
export const noStatus = {
  unit: null,
  roster: null,
  isNonOpr: null,
  hasLoader: null,
  hasParkingLocation: null,
  loader: null,
  parkingLocation: null,
  hmStart: null,
  hmStop: null,
  lastHm: null,
  lastParkingLocation: null,
  activity: null,
};

/**
 * Takes its fields from `sapServerKeys`, so one added there starts as '' here too.
 * `Object.fromEntries` loses the names from the type, hence the cast.
 */
const noFigures = Object.fromEntries(Object.keys(sapServerKeys).map((field) => [field, ''])) as SapFigures;

/**
 * In `status` the spread comes first so that the unit after it wins: 'TARVO05', not null. The
 * three sets of safety figures are one shared object, and `oprData` is `initialOprData` itself:
 * replace such members, never write into them, or the blank values change for everybody.
 * `noFiguresYet` picks its members from here by name, so a new starting value reaches it as well.
 */
export const initialRecord: AppRecord = {
  allFleetHourlyProd: 0,
  prodtyOpt: '',
  hourlyProd: '',
  message: '',
  saham: [],
  dividen: [],
  ftwData: '',
  ftwOk: false,
  atrMtd: '',
  atrYtd: '',
  atr: '',
  id_hm: null,
  device: { id: '' },
  screen: { title: 'Employee', subtitle: null },
  userData: { ...nobody, perusahaan: '', email: '', no_hp: '', npwp: '', bpjs_ks: '', bpjs_tk: '' },
  userInfo: '',
  employeeData: [],
  oprData: initialOprData,
  sapYtd: noFigures,
  sapMtd: noFigures,
  sapWtd: noFigures,
  activityData: { cn: '', subActivity: '', hmStart: '' },
  checkInHistory: [],
  status: { ...noStatus, isCheckedIn: false, unit: 'TARVO05' },
  siteId: null,
  token: '',
  app_version: '11.06',
  app_system_version: '1.3.0',
  app_module: 'Tarvo Team',
  isLoading: false,
  lastParkingLocationDialogVisible: false,
  isPublicNetwork: true,
  domains: [],
  sites: [],
  formattedValidSimper: null,
  formattedValidMcu: null,
  oilGreaseStorage: null,
  selectedCard: null,
  wallpaper: require('@/assets/image/wallpaper_phone.jpg'),
  banner: {
    visible: false,
    description: '',
    cta: { text: 'Update', url: '' },
    backgroundColor: '#E42E2B',
    foregroundColor: '#FFFFFF',
    showCloseIcon: false,
  },
};

/** What belongs to the employee, as it is before it has been loaded. */
export const noFiguresYet = Object.fromEntries(
  (
    [
      'ftwData',
      'atrMtd',
      'atrYtd',
      'sapWtd',
      'sapMtd',
      'sapYtd',
      'status',
      'saham',
      'dividen',
      'checkInHistory',
      'activityData',
      'selectedCard',
      'oilGreaseStorage',
      'formattedValidSimper',
      'formattedValidMcu',
      'prodtyOpt',
      'hourlyProd',
    ] as const
  ).map((member) => [member, initialRecord[member]]),
) as Partial<AppRecord>;
