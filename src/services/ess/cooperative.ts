import { settings } from '@/config/settings';
import { path } from '@/utils/path';
import { listOf, textOf } from '@/utils/reply';
import { getLoan, getSaldo, getShu } from '../RequestHelperIndex';

/** One savings transaction. Amounts here are in rupiah, as they were sent. */
export type SaldoEntry = { trndate: string; amount: string };

/** One payment of the cooperative's profit. */
export type ShuEntry = { period: string; amount_shu: string };

/** One active loan. */
export type LoanEntry = { refno: string; trndescr: string; amount: string };

const service = `${settings.cooperativeRoot}/apps/index.php/restapi_employee`;
const accountOf = (nrp: string) => path`?db=108_tarvo&employee_code=${nrp}`;

export async function fetchSaldo(nrp: string): Promise<SaldoEntry[]> {
  const { data } = await getSaldo({ url: `${service}/get_trnkoperasi_detail${accountOf(nrp)}` });
  return listOf(data).map(({ trndate, amount }) => ({ trndate: textOf(trndate), amount: textOf(amount) }));
}

export async function fetchShu(nrp: string): Promise<ShuEntry[]> {
  const { data } = await getShu({ url: `${service}/get_trnkoperasi_shu${accountOf(nrp)}` });
  return listOf(data).map(({ period, amount_shu }) => ({ period: textOf(period), amount_shu: textOf(amount_shu) }));
}

export async function fetchLoans(nrp: string): Promise<LoanEntry[]> {
  const { data } = await getLoan({ url: `${service}/get_trnloan_summary_active${accountOf(nrp)}` });
  return listOf(data).map(({ refno, trndescr, amount }) => ({
    refno: textOf(refno),
    trndescr: textOf(trndescr),
    amount: textOf(amount),
  }));
}
