/*
 * Checks the five describe functions against rows with numbers, numeric strings, empty, absent and
 * unreadable values. Each case lists the four inputs first and then the expected texts, in the
 * order of cells below.
 */
import { expect, test } from '@playwright/test';
import { describeDate, describeStart, describeStop, describeTotal, describeUnit } from './operatingHours';

// 1240 less 1234.56 is 5.44, shown as 5.4. A stop of 0, "0.0" or "" gives a total of 0, but null
// gives a dash.
for (const [tanggal, unit, hm_start, hm_stop, ...texts] of [
  ['2026-05-03', 'EX2041', 1234.56, 1240, '03 Mei', 'EX2041', '1,234.6', '1,240.0', '5.4'],
  ['2026-12-12 23:50:00', 'DT4021', '250400', '250412.04', '12 Dec', 'DT4021', '250,400.0', '250,412.0', '12.0'],
  ['2026-03-01T18:00:00Z', 4021, 18250.4, 0, '02 Mar', '4021', '18,250.4', '0.0', '0'],
  ['2026-03-02', 'EX2041', null, '0.0', '02 Mar', 'EX2041', '-', '0.0', '0'],
  ['2026-03-02', 'EX2041', 18250.4, '', '02 Mar', 'EX2041', '18,250.4', '-', '0'],
  ['2026-03-02', 'EX2041', 18250.4, null, '02 Mar', 'EX2041', '18,250.4', '-', '-'],
  ['kemarin', '', 'rusak', 18250.4, '-', '-', '-', '18,250.4', '-'],
  [undefined, undefined, undefined, undefined, '-', '-', '-', '-', '-'],
] as const)
  test(`${tanggal}, ${unit} from ${hm_start} to ${hm_stop}`, () => {
    const row = { tanggal, unit, hm_start, hm_stop };
    const cells = [describeDate, describeUnit, describeStart, describeStop, describeTotal];
    expect(cells.map((describe) => describe(row))).toEqual(texts);
  });
