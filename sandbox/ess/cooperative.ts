/*
 * Imitates the cooperative's reports on savings, shared profit and running loans. A small table
 * says how many entries an employee has, and the routes generate the rows from those counts, dated
 * back from the site's clock. The middleware comes first and turns away requests that don't name
 * the expected database.
 */
import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import type { Site } from '../site.ts';

type Account = {
  /** Paid in, one a week. */
  savings: number;
  /** Years in which the cooperative has shared its profit. */
  shares: number;
  /**
   * Amounts are plain numbers here and become texts with two decimals when they are sent.
   */
  loans: [refno: string, trndescr: string, amount: number][];
};

/** Who isn't named has no account. */
const accounts: Record<string, Account> = {
  12345: {
    savings: 38,
    shares: 3,
    loans: [
      ['PJM-2025-0417', 'Pinjaman sepeda motor', 8_750_000],
      ['PJM-2026-0032', 'Pinjaman pendidikan anak', 3_200_000],
    ],
  },
  17052: { savings: 500, shares: 9, loans: [['PJM-2024-0188', 'Pinjaman renovasi rumah', 24_500_000]] },
  18230: { savings: 26, shares: 2, loans: [] },
  20871: { savings: 12, shares: 0, loans: [['PJM-2025-0533', 'Pinjaman darurat', 1_500_000]] },
};

/**
 * Calls toEntry with 0 up to length - 1; a length of 0 gives an empty list.
 */
const range = <Entry>(length: number, toEntry: (place: number) => Entry) =>
  Array.from({ length }, (_, place) => toEntry(place));

/** The employees' cooperative, where amounts are texts with decimals. */
export function cooperativeService({ date, now }: Site) {
  const root = `/${settings.cooperativeRoot.replace('://', '/')}/apps/index.php/restapi_employee`;
  // An unknown or absent number gets an empty account, so the reports answer with empty lists, not
  // an error.
  const accountOf = (nrp = ''): Account => accounts[nrp] ?? { savings: 0, shares: 0, loans: [] };
  return new Hono()
    .use(`${root}/*`, async (c, next) =>
      c.req.query('db') === '108_tarvo' ? next() : c.json({ message: 'Database tidak dikenal' }, 400),
    )
    .get(`${root}/get_trnkoperasi_detail`, (c) => {
      const { savings } = accountOf(c.req.query('employee_code'));
      // Newest first: the payments lie 3, 10, 17 days back and so on. The remainder is 0 for n =
      // 0, 4, 8, so every fourth payment is the larger one.
      return c.json(range(savings, (n) => ({ trndate: date(-3 - 7 * n), amount: n % 4 ? '50000.00' : '125000.00' })));
    })
    .get(`${root}/get_trnkoperasi_shu`, (c) => {
      const { shares } = accountOf(c.req.query('employee_code'));
      const lastYear = now().getFullYear() - 1;
      // Starts with last year and goes back, each year 31275 less than the one after it. For n = 2
      // that is 412350 - 62550, sent as 349800.00.
      return c.json(
        range(shares, (n) => ({ period: String(lastYear - n), amount_shu: (412_350 - 31_275 * n).toFixed(2) })),
      );
    })
    .get(`${root}/get_trnloan_summary_active`, (c) => {
      const { loans } = accountOf(c.req.query('employee_code'));
      return c.json(loans.map(([refno, trndescr, amount]) => ({ refno, trndescr, amount: amount.toFixed(2) })));
    });
}
