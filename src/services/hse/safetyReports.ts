import { path } from '@/utils/path';
import { listOf, type Reply, recordIn, recordOf, recordsOf } from '@/utils/reply';
import { http, plainHttp } from '../http';
import { asMultipart, toMultipart } from '../multipart';

// `baseURL` is the API of the chosen site on the internet. Without it a request takes the network that the user has chosen.

/** The lists of a report form, each under its name. */
export async function fetchReportLists(form: string, nrp: string, baseURL?: string): Promise<Reply> {
  const { data } = await http.get(path`/${form}/${nrp}`, { baseURL });
  return recordOf(data);
}

/** What a report with a checklist asks, in its order. */
export async function fetchQuestions(checklist: string, id: unknown, baseURL: string): Promise<Reply[]> {
  const { data } = await http.get(path`/${checklist}?id=${String(id)}`, { baseURL });
  return listOf(recordOf(data).soal);
}

export async function submitReport(kind: string, parts: Record<string, unknown>, baseURL: string) {
  await plainHttp.post(path`/${kind}`, await toMultipart(parts), { ...asMultipart, baseURL });
}

/** The reports of one kind that an employee has filed. */
export async function fetchReportHistory(history: string, nrp: string, baseURL: string): Promise<Reply[]> {
  const { data } = await http.get(path`/${history}/${nrp}`, { baseURL });
  return listOf(recordOf(data).history);
}

/** An employee's inspections, on the network that the user has chosen. The site may have no list of them. */
export async function fetchOlderInspections(nrp: string): Promise<Reply[]> {
  const { data } = await http.get(path`/inspeksiHistory?nrp=${nrp}`);
  const { history } = recordIn(data);
  return recordsOf(history);
}
