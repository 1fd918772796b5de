/** What the programme shows: it has no server yet, so every employee sees the same. Amounts are whole rupiah. */

export type COPEligibility = {
  /** "ELIGIBLE"; anything else is not, or not yet. */
  status: string;
  /** Up to which price the company carries the car. */
  plafond: number;
  grade: string;
  masaCopYears: number;
  /** The employee already holds a car of the programme. */
  hasActiveCop: boolean;
  /** Why the employee is not eligible. */
  reason?: string;
};

export const MOCK_COP_ELIGIBILITY: COPEligibility = {
  status: 'ELIGIBLE',
  plafond: 178_000_000,
  grade: '4C',
  masaCopYears: 5,
  hasActiveCop: false,
};

/** The ceiling of the grade, for the simulation alone: not the employee's own. */
export const MOCK_GRADE_PLAFOND = 415_000_000;

export type COPActivity = {
  id: string;
  reference: string;
  title: string;
  note: string;
  status: string;
  timeLabel: string;
};

export const MOCK_COP_ACTIVITIES: readonly COPActivity[] = [
  {
    id: 'act-1',
    reference: 'COP-2026-002',
    title: 'Pengajuan Ditolak',
    note: 'butuh revisi',
    status: 'REJECTED',
    timeLabel: '2 hari lalu',
  },
  {
    id: 'act-2',
    reference: 'COP-2026-001',
    title: 'Sedang Diajukan',
    note: 'menunggu verifikasi',
    status: 'SUBMITTED',
    timeLabel: 'baru saja',
  },
];

/** The first one stands for all of them. */
export const CAR_CATEGORIES = ['Semua', 'MPV', 'SUV', 'Sedan'] as const;
export type CarCategory = (typeof CAR_CATEGORIES)[number];

export type COPCarOption = {
  id: string;
  name: string;
  category: Exclude<CarCategory, 'Semua'>;
  /** The price on the road. */
  otr: number;
};

export const MOCK_CARS: readonly [COPCarOption, ...COPCarOption[]] = [
  { id: 'car-1', name: 'Toyota Calya G A/T', category: 'MPV', otr: 178_000_000 },
  { id: 'car-2', name: 'Avanza 1.3 E CVT', category: 'MPV', otr: 262_000_000 },
  { id: 'car-3', name: 'Innova Zenix 2.0 G', category: 'MPV', otr: 480_000_000 },
  { id: 'car-4', name: 'Rush 1.5 GR Sport', category: 'SUV', otr: 295_000_000 },
  { id: 'car-5', name: 'Vios 1.5 G CVT', category: 'Sedan', otr: 380_000_000 },
];

export const CAR_COLORS = ['Putih', 'Hitam', 'Silver', 'Merah', 'Abu-abu'] as const;
export const CAR_YEARS = ['2025', '2024', '2023'] as const;

export type COPTenorOption = { months: number; label: string };

export const TENOR_OPTIONS: readonly [COPTenorOption, ...COPTenorOption[]] = [
  { months: 36, label: '36 bulan (3 thn)' },
  { months: 48, label: '48 bulan (4 thn)' },
  { months: 60, label: '60 bulan (5 thn)' },
];

export type COPActiveCar = {
  name: string;
  plate: string;
  status: string;
  monthsRemaining: number;
  totalTenorMonths?: number;
  bookValue: number;
};

export const MOCK_MY_CAR: COPActiveCar = {
  name: 'Toyota Camry 2.5 V',
  plate: 'B 1234 COP',
  status: 'Active',
  monthsRemaining: 42,
  totalTenorMonths: 60,
  bookValue: 559_510_000,
};

type StatusLook = { label: string; dot: string; bg: string; color: string };

const DRAFT: StatusLook = { label: 'Draft', dot: '#9CA3AF', bg: '#F3F4F6', color: '#374151' };

export const COP_ACTIVITY_STATUS_META = new Map<string, StatusLook>(
  Object.entries({
    SUBMITTED: { label: 'Submitted', dot: '#2563EB', bg: '#DBEAFE', color: '#1E40AF' },
    IN_REVIEW: { label: 'In Review', dot: '#D97706', bg: '#FEF3C7', color: '#92400E' },
    REJECTED: { label: 'Rejected', dot: '#DC2626', bg: '#FEE2E2', color: '#991B1B' },
    APPROVED: { label: 'Approved', dot: '#059669', bg: '#D1FAE5', color: '#065F46' },
    DRAFT,
  }),
);

/** What the table has no word for is a draft. */
export const lookOf = (status: string) => COP_ACTIVITY_STATUS_META.get(status) ?? DRAFT;
