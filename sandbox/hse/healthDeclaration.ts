/*
 * Hands out the questions of a roster and takes the answers, which are kept on the site only if
 * each question of that roster has one. Both routes number the questions through the same
 * function, so the ids match.
 */
import { Hono } from 'hono';
import type { Site } from '../site.ts';

const common = ['Apakah Anda demam, batuk, atau sesak napas?', 'Apakah Anda berkontak erat dengan orang yang sakit?'];

/** What each roster wants to know. */
const questions: Record<string, string[]> = {
  1: common,
  2: [...common, 'Apakah Anda tidur kurang dari 6 jam sebelum bekerja malam?'],
  3: ['Apakah Anda bepergian ke luar kota?', ...common],
};
/**
 * Ids depend on roster and place: the third question of roster 2 is 203, and the first common one
 * is 101 in roster 1 but 302 in roster 3.
 */
const questionsOf = (roster: string) =>
  (questions[roster] ?? []).map((question, place) => ({ id: Number(roster) * 100 + place + 1, question }));

/** What employees declare of their health, shift by shift. */
export const healthDeclarationApi = (site: Site) =>
  new Hono()
    .get('/questionByRoster/:roster', (c) => c.json(questionsOf(c.req.param('roster'))))
    .post('/activity', async (c) => {
      const declaration = (await c.req.json()) as Record<string, string>;
      // The answers are JSON text inside the JSON body, keyed by question id.
      const answers = Object.keys(JSON.parse(declaration.response ?? '{}'));
      const isComplete = questionsOf(String(declaration.roster)).every(({ id }) => answers.includes(String(id)));
      if (!isComplete) return c.json({ message: 'Pertanyaan belum dijawab semua' }, 422);
      site.healthDeclarations.push(declaration);
      return c.json({ message: 'Terima kasih, pernyataan Anda tersimpan' });
    });
