/*
 * Checks the gain and loss table, the waterfall and the raw record against one worked example,
 * then against a loss and against records that lack figures.
 */
import { expect, test } from '@playwright/test';
import { productionGainsOf } from './productionGains';

/** Small enough to be worked out by hand. */
const example = {
  mohh: 100,
  downtime: 10,
  hm_opr: 72,
  produksi: 648,
  plan_produksi: 600,
  plan_prdty: 10,
  plan_rain: 6,
  idle_rain: 3,
  plan_slippery: 2,
  idle_slippery: 4.04,
  delay_bd_matching_fleet: 1.04,
  delay_wait_hauler: 1.04,
  delay_prepare_disposal: 1,
  delay_sholat_toilet_fatigue: 0.5,
  delay_wait_opt: 0.5,
  besides: '1234.5',
};

// 72 hours instead of 60 at 9 instead of 10 per hour give 144 - 96 = 48 more. The 12 idle hours
// saved carry the 144, so each hour counts 12: three hours less rain give 36.
test('more hours than planned, of which some causes took more as well', () => {
  const { columns, table, record } = productionGainsOf(example);
  // A cell that isn't plain text is one marked red; the "!" makes that visible in the expected
  // rows.
  const rows = table.rows.map((row) =>
    row.map((cell) => (typeof cell === 'string' ? cell : `${cell.text}!`)).join('|'),
  );
  expect(rows).toEqual([
    'PL|Production|600|648|48',
    'MOHH|Machine On Hand Hour|100|100',
    'EWH|Effective Working Hour|60|72',
    'UA|Equipment Utilization|66.7%|80.0%|144',
    'Rain|Rain|6.0|3.0|36',
    'SLP|Slippery|2.0|4.0|-24!',
    'TRC|Wait Truck|0.0|2.1|-25!',
    'DSP|Prepare Disposal|0.0|1.0|-12!',
    'OPT|Operator Problem|0.0|1.0|-12!',
    'FRN|Prepare Front|0.0|0.0|0',
    'Otr|Other|22.0|6.9|181',
    'PA|Machine Availability|90.0|90.0|0',
    'PRTY|Productiviy|10.0|9.0|-96!',
    'ACT|Production Actual|||648',
  ]);
  // Without the closing total, the plan and all steps must add up to the actual production.
  const steps = columns.slice(0, -1).reduce((level, { value }) => level + value, 0);
  expect(steps).toBeCloseTo(648);
  expect(record.rows.at(-1)).toEqual(['besides', '1.235']);
});

test('a loss is written without a sign where it is the sum of others', () => {
  const { rows } = productionGainsOf({ ...example, produksi: 500 }).table;
  expect(rows[0]?.[4]).toMatchObject({ text: '100' });
});

// JSON writes a numeric NaN or Infinity as null, so null has to be searched for as well as the two
// words.
for (const [name, record] of Object.entries({ nothing: {}, 'no hours': { ...example, hm_opr: 0, mohh: 0 } }))
  test(`a record with ${name} shows no broken figure`, () =>
    expect(JSON.stringify(productionGainsOf(record))).not.toMatch(/NaN|Infinity|null/));
