import { path } from '@/utils/path';
import { INCOMPLETE, listOf, messageOf, textOf } from '@/utils/reply';
import { http } from '../http';

export type HealthQuestion = { id: string; question: string };

/** What a roster wants to know. Without its own key a question could not be answered. */
export async function fetchHealthQuestions(roster: unknown): Promise<HealthQuestion[]> {
  const { data } = await http.get(path`/questionByRoster/${String(roster)}`);
  return listOf(data).map((record) => {
    const id = textOf(record.id);
    if (!id) throw new Error(INCOMPLETE);
    return { id, question: textOf(record.question) };
  });
}

export type HealthDeclaration = {
  roster: unknown;
  lokasi: string;
  kegiatan: string;
  rekan: string;
  suhu_badan: string;
  kesehatan: string;
  keterangan: string;
  nrp: string;
  /** The answers by the keys of their questions, as JSON text. */
  response: string;
};

/** Gives what the site says to it. */
export async function submitHealthDeclaration(declaration: HealthDeclaration) {
  const { data } = await http.post('/activity', declaration);
  return messageOf(data);
}
