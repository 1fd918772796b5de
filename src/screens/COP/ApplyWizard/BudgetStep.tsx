/*
 * Second step of the apply wizard: shows the chosen car, takes its colour and year, and sets its
 * price against the plafond. It holds no state of its own. Both fields read the application and
 * write back through change, while the figures are worked out on each render from the car and the
 * sample eligibility.
 */
import { Card, SelectField } from '@/components/kit';
import { AppExt } from '@/utils/rupiah';
import { FigureCard } from '../FigureCard';
import { upgradeGap } from '../figures';
import { look } from '../look';
import { CAR_COLORS, CAR_YEARS, MOCK_COP_ELIGIBILITY } from '../sampleData';
import type { CarStepProps } from './application';
import { CarCard } from './CarCard';
import { SummaryRow } from './SummaryRow';

export function BudgetStep({ application, change, car }: CarStepProps) {
  const { plafond, masaCopYears } = MOCK_COP_ELIGIBILITY;
  // Its sign picks the row below: above zero the amount itself is shown in amber, otherwise a
  // fixed text says that the car is within budget. The tenor row turns years into months, so 5
  // years would read as 60 bulan (5 thn).
  const gap = upgradeGap(car.otr, plafond);
  return (
    <>
      <CarCard car={car} />
      <Card>
        <SelectField
          label="Warna"
          value={application.color}
          icon="chevron-down"
          options={CAR_COLORS}
          onChange={(color) => change({ color })}
        />
        <SelectField
          label="Tahun"
          value={application.year}
          icon="chevron-down"
          options={CAR_YEARS}
          onChange={(year) => change({ year })}
        />
      </Card>
      <FigureCard title="Ringkasan Budget & Cicilan">
        <SummaryRow label="Plafond" value={AppExt.toRupiah(plafond, 'Rp')} />
        <SummaryRow label="OTR mobil" value={AppExt.toRupiah(car.otr, 'Rp')} />
        {gap > 0 ? (
          <SummaryRow label="Selisih upgrade" value={AppExt.toRupiah(gap, 'Rp')} valueColor="#D97706" />
        ) : (
          <SummaryRow label="Selisih upgrade" value="Rp 0 (dalam budget)" valueColor={look.good} />
        )}
        <SummaryRow label="Tenor / masa COP" value={`${masaCopYears * 12} bulan (${masaCopYears} thn)`} muted />
      </FigureCard>
    </>
  );
}
