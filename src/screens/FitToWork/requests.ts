/*
 * Posts a statement as multipart form data, its parts appended in the order given.
 */
import { http } from '@/services/http';
import type { FtwStatement } from './rules';

export async function submitFitToWork(statement: FtwStatement) {
  const body = new FormData();
  for (const [part, text] of statement) body.append(part, text);
  await http.post('/ftwV4', body, { headers: { 'Content-Type': 'multipart/form-data' } });
}
