import { path } from '@/utils/path';
import { listOf } from '@/utils/reply';
import { http } from '../http';

/** The evaluations at the end of contracts that wait for a superior. */
export async function fetchEvaluations(nrp: string) {
  const { data } = await http.get(path`/listAppvPenilaian/${nrp}`);
  return listOf(data);
}

/** The decrees that wait for a superior. */
export async function fetchDecrees(nrp: string) {
  const { data } = await http.get(path`/listAppvSK/${nrp}`);
  return listOf(data);
}
