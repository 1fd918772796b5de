/*
 * Reads an employee's savings, profit payments and active loans from the cooperative's service.
 * Each fetch joins the service root, its own operation and the account query into a full address,
 * hands that to its request helper and maps the listed rows to records of text. Amounts therefore
 * stay text, and a caller has to convert them before adding them up.
 */
import { settings } from '@/config/settings';
import { path } from '@/utils/path';
import { listOf, type Reply, textsOf } from '@/utils/reply';
import { getLoan, getSaldo, getShu } from '../RequestHelperIndex';

/** One savings transaction. Amounts here are in rupiah, as they were sent. */
export type SaldoEntry = ReturnType<typeof toSaldo>;
const toSaldo = (row: Reply) => textsOf(row, ['trndate', 'amount']);

/** One payment of the cooperative's profit. */
export type ShuEntry = ReturnType<typeof toShu>;
const toShu = (row: Reply) => textsOf(row, ['period', 'amount_shu']);

/** One active loan. */
export type LoanEntry = ReturnType<typeof toLoan>;
const toLoan = (row: Reply) => textsOf(row, ['refno', 'trndescr', 'amount']);

const service = `${settings.cooperativeRoot}/apps/index.php/restapi_employee`;
/**
 * Brings its own "?", so it must directly follow the operation's name: 123 gives
 * `?db=108_tarvo&employee_code=123`.
 */
const accountOf = (nrp: string) => path`?db=108_tarvo&employee_code=${nrp}`;

export async function fetchSaldo(nrp: string) {
  const { data } = await getSaldo({ url: `${service}/get_trnkoperasi_detail${accountOf(nrp)}` });
  return listOf(data).map(toSaldo);
}

export async function fetchShu(nrp: string) {
  const { data } = await getShu({ url: `${service}/get_trnkoperasi_shu${accountOf(nrp)}` });
  return listOf(data).map(toShu);
}

export async function fetchLoans(nrp: string) {
  const { data } = await getLoan({ url: `${service}/get_trnloan_summary_active${accountOf(nrp)}` });
  return listOf(data).map(toLoan);
}
