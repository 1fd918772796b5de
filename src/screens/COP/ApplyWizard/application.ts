import { CAR_COLORS, CAR_YEARS, type CarCategory, type COPCarOption, MOCK_CARS } from '../sampleData';

/** What the employee has entered so far. */
export type Application = {
  search: string;
  category: CarCategory;
  carId?: string;
  color: string;
  year: string;
  hasBrochure: boolean;
  hasLicence: boolean;
  hasIdentityCard: boolean;
  acceptsTerms: boolean;
};

export const emptyApplication: Application = {
  search: '',
  category: 'Semua',
  color: CAR_COLORS[0],
  year: CAR_YEARS[0],
  hasBrochure: false,
  hasLicence: false,
  hasIdentityCard: false,
  acceptsTerms: false,
};

export type StepProps = { application: Application; change: (entries: Partial<Application>) => void };
/** From the second step on there is a car. */
export type CarStepProps = StepProps & { car: COPCarOption };

export const LAST_STEP = 4;

/** What has to be done before the next step; nothing when it is. */
export function missingIn(step: number, { carId, hasBrochure, hasLicence, acceptsTerms }: Application) {
  if (step === 1 && !carId) return 'Pilih mobil terlebih dahulu';
  if (step === 3 && !(hasBrochure && hasLicence)) return 'Unggah Brosur Kendaraan & SIM (wajib)';
  if (step === LAST_STEP && !acceptsTerms) return 'Setujui Syarat & Ketentuan terlebih dahulu';
}

export function carsFor({ search, category }: Application) {
  const wanted = search.trim().toLowerCase();
  return MOCK_CARS.filter(
    (car) => (category === 'Semua' || category === car.category) && car.name.toLowerCase().includes(wanted),
  );
}
