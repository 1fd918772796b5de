import { http } from '@/services/http';
import { asMultipart, toMultipart } from '@/services/multipart';

/** The parts of a statement, in the order in which the site takes them. */
export type FtwStatement = [part: string, text: string][];

export async function submitFitToWork(statement: FtwStatement) {
  await http.post('/ftwV4', await toMultipart(statement), asMultipart);
}
