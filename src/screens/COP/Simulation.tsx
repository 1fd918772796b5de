/*
 * Estimates the monthly instalment for a car, a price and a tenor, split between company and
 * employee. Those three are state, while the estimate is worked out from them on each render and
 * so cannot lag behind. The price starts as that of the car and can then be edited on its own,
 * until another choice in the sheet overwrites it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Card, ChoiceField, ChoiceSheet, FigureRow, PriceField, SelectField, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { greys } from '@/theme/greys';
import { AppExt } from '@/utils/rupiah';
import { BarButton, ButtonBar } from './ButtonBar';
import { COPBody, COPPage } from './COPPage';
import { FigureCard } from './FigureCard';
import { estimateOf, priceLine } from './figures';
import { look } from './look';
import { MOCK_CARS, MOCK_GRADE_PLAFOND, TENOR_OPTIONS } from './sampleData';

/**
 * The first car with 'Innova' in its name, spelt with that capital, or else the first of the list.
 * The list must hold at least one car, as the price below is read from this one.
 */
const firstCar = MOCK_CARS.find(({ name }) => name.includes('Innova')) ?? MOCK_CARS[0];
/**
 * Sought by its months and not by its position, so the options can be reordered without changing
 * the default.
 */
const firstTenor = TENOR_OPTIONS.find(({ months }) => months === 60) ?? TENOR_OPTIONS[0];

/** How a car's monthly instalment would be shared between the company and the employee. */
export default function COPSimulation() {
  const { navigate } = useStack();
  // Holds the very object from MOCK_CARS. The sheet marks the chosen car by identity, so a copy
  // with equal fields would not be marked.
  const [car, setCar] = useState(firstCar);
  // Kept as text because the field edits digits: a price of 350000000 starts as '350000000', and
  // Number turns it back for the estimate. An empty text would count as 0.
  const [price, setPrice] = useState(String(firstCar.otr));
  // The field below deals in labels only, so the chosen label is looked up again to get its
  // months. Labels therefore have to be unique, and one that is not found leaves the tenor as it
  // was.
  const [tenor, setTenor] = useState(firstTenor);
  const [isCarSheetOpen, setIsCarSheetOpen] = useState(false);
  // The plafond is the grade's, the same for whichever car is chosen; only price and tenor change
  // the result. A selisih above zero turns its row orange, and otherwise it is shown in the colour
  // for good.
  const { selisih, angsuranPerusahaan, upgradeKamu } = estimateOf(Number(price), MOCK_GRADE_PLAFOND, tenor.months);
  return (
    <COPPage
      title="Simulasi Cicilan"
      subtitle="Hitung estimasi sebelum pengajuan"
      bottom={
        <ButtonBar>
          <BarButton label="Ajukan dengan Simulasi Ini" onPress={() => navigate('COPApply')} />
        </ButtonBar>
      }
    >
      <COPBody>
        <Card>
          <ChoiceField
            label="Pilih kendaraan"
            value={car.name}
            icon="chevron-down"
            onPress={() => setIsCarSheetOpen(true)}
          />
          <PriceField label="Harga OTR" price={price} onChange={setPrice} />
          <SelectField
            label="Tenor"
            value={tenor.label}
            icon="chevron-down"
            options={TENOR_OPTIONS.map(({ label }) => label)}
            onChange={(chosen) => setTenor(TENOR_OPTIONS.find(({ label }) => label === chosen) ?? tenor)}
          />
        </Card>
        <FigureCard title="Estimasi">
          <EstimateRow label="Plafond grade" value={AppExt.toRupiah(MOCK_GRADE_PLAFOND, 'Rp')} />
          <EstimateRow
            label="Selisih upgrade"
            value={AppExt.toRupiah(selisih, 'Rp')}
            valueColor={selisih > 0 ? '#EA580C' : look.good}
          />
          <EstimateRow label="Angsuran perusahaan/bln" value={`± ${AppExt.toRupiah(angsuranPerusahaan, 'Rp')}`} />
          <EstimateRow label="Upgrade kamu/bln" value={`± ${AppExt.toRupiah(upgradeKamu, 'Rp')}`} strong />
          <Text style={styles.footnote}>{`Selisih upgrade ditanggung karyawan (amortisasi ${tenor.months} bln).`}</Text>
        </FigureCard>
      </COPBody>
      <ChoiceSheet
        visible={isCarSheetOpen}
        title="Pilih kendaraan"
        icon="car"
        onClose={() => setIsCarSheetOpen(false)}
        choices={MOCK_CARS}
        toText={(option) => ({ primary: option.name, secondary: priceLine(option) })}
        isChosen={(option) => option === car}
        onChoose={(chosen) => {
          // Car and price are set together, so one render shows both. Without the second call the
          // estimate would go on using the price of the car before; with it, a price typed by hand
          // is replaced.
          setCar(chosen);
          setPrice(String(chosen.otr));
        }}
      />
    </COPPage>
  );
}

type RowProps = { label: string; value: string; valueColor?: string; strong?: boolean };

/**
 * The colour comes last in the value's styles, so nothing before it can override it. A strong row
 * gives label and value the same line height of 24, which keeps them level although the value is
 * set larger.
 */
const EstimateRow = ({ label, value, valueColor = greys.title, strong }: RowProps) => (
  <FigureRow
    label={label}
    value={value}
    labelStyle={[styles.label, strong && styles.strongLabel]}
    valueStyle={[styles.amount, strong && styles.strong, { color: valueColor }]}
  />
);

const styles = StyleSheet.create({
  label: { fontSize: 13, letterSpacing: -0.3 },
  /** On one line: the label gives way. */
  amount: { fontSize: 13, letterSpacing: -0.3, flexGrow: 1, flexShrink: 0, flexBasis: 'auto' },
  strong: { fontSize: 16, lineHeight: 24, fontWeight: '700' },
  strongLabel: { lineHeight: 24, fontWeight: '600', color: greys.title },
  footnote: { fontSize: 12, color: greys.muted },
});
