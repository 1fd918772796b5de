/*
 * Checks that reports which cut the same hours by shift, loader or pit add up to the same totals.
 * The clock stands more than a day after the last date tested, so each date has all its 24 hours
 * and a whole day's plan can be compared too.
 */
import { expect, test } from '@playwright/test';
import { gainLossReport } from './gainLoss';
import { loaders, mineBook, pits } from './mineBook';
import { fleetHours, loaderHours } from './mineReports';

const book = mineBook(() => new Date('2026-03-05T05:30'));

for (const date of ['2026-03-01', '2026-03-02', '2026-03-03']) {
  test(`all reports of ${date} tell the same production and the same hours`, () => {
    const sum = (figures: number[]) => figures.reduce((total, figure) => total + figure, 0);
    const { main, extra } = gainLossReport(book, date, date);
    const produced = main.produksi + extra.produksi;
    const shifts = [1, 2].flatMap((shift) => fleetHours(book, date, shift));
    // Each hour's production is rounded to whole bcm, so these sums must match exactly. Hours are
    // fractions, which is why the checks on them below allow a tiny difference.
    expect(sum(shifts.flatMap(({ data }) => data.map(({ actual }) => actual)))).toBe(produced);
    expect(sum(shifts.map(({ planProduksi }) => planProduksi))).toBe(main.plan_produksi);
    expect(sum(loaderHours(book, date).flatMap(({ data }) => data.map(({ prod }) => prod)))).toBe(produced);
    const ofPits = pits.map((pit) => gainLossReport(book, date, date, pit));
    expect(sum(ofPits.map((pit) => pit.main.produksi + pit.extra.produksi))).toBe(produced);

    expect(main.loaders).toHaveLength(loaders.filter(({ isAdditional }) => !isAdditional).length);
    for (const { mohh, wh, downtime, idledelay } of main.loaders) expect(wh + downtime + idledelay).toBeCloseTo(mohh);
    expect(sum(main.idle_delay.map(({ act }) => act))).toBeCloseTo(main.idledelay_all);
    expect(sum(main.idle_delay.map(({ plan }) => plan))).toBeCloseTo(main.plan_idledelay);
  });
}
