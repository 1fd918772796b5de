import { http } from '@/services/http';

/** The parts of a statement, in the order in which the site takes them. */
export type FtwStatement = [part: string, text: string][];

export async function submitFitToWork(statement: FtwStatement) {
  const body = new FormData();
  for (const [part, text] of statement) body.append(part, text);
  await http.post('/ftwV4', body, { headers: { 'Content-Type': 'multipart/form-data' } });
}
