/*
 * Reads an employee's shareholdings and dividends from the site and gives both the same field
 * names: `jumlah_kepemilikan` becomes `juml`, `perusahaan` becomes `company`.
 */
import { path } from '@/utils/path';
import { listOf, recordOf } from '@/utils/reply';
import { http } from '../http';

/**
 * Values are passed on unconverted, so `juml` may be a number or text, and callers have to handle
 * both.
 */
export type ShareHolding = { nrp: string; company: string; juml: string | number };
export type DividendPayment = ShareHolding & { nominal: string | number; tgl: string };

/** An employee's shares in the company. */
export async function fetchShares(nrp: string) {
  const { data } = await http.get(path`/saham/${nrp}`);
  return listOf(recordOf(data).saham).map(
    ({ nrp, company, jumlah_kepemilikan }) => ({ nrp, company, juml: jumlah_kepemilikan }) as ShareHolding,
  );
}

/** What they have paid. */
export async function fetchDividends(nrp: string) {
  const { data } = await http.get(path`/dividen/${nrp}`);
  return listOf(recordOf(data).dividen).map(
    ({ nrp, perusahaan, nominal, tanggal_terima, jumlah_kepemilikan }) =>
      ({ nrp, company: perusahaan, nominal, tgl: tanggal_terima, juml: jumlah_kepemilikan }) as DividendPayment,
  );
}
