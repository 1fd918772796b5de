/*
 * Answers a chat question from the fixed list of topics, after a short pause. The question is cut
 * out of the message, put in lower case and matched to a topic. The topic's answer goes back with
 * a trailer of JSON that holds its title and further suggestions.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import { subjects, type Topic } from './topics.ts';

const THINKS_FOR = 800;

const UNKNOWN = `Maaf, yang itu aku belum tahu. Aku paling paham soal **cuti, gaji, roster dan klaim berobat**.

Untuk hal lain, tulis ke departemennya lewat **Pusat Bantuan → Laporkan masalah**. Balasannya muncul di **Laporan saya**.`;

/**
 * Keeps the order of the subjects, which decides between topics that match the same question.
 */
const topics = subjects.flat();

/** A title is a question, too: suggestions are titles. */
const topicOf = (question: string) =>
  topics.find(({ title }) => title.toLowerCase() === question) ?? topics.find(({ words }) => words.test(question));

/** What else is asked about the same subject, and a question about the next. */
function suggestionsFor(topic: Topic) {
  const place = subjects.findIndex((subject) => subject.includes(topic));
  // The list is doubled so that the last subject has a next one: a clinic topic ends with "Sisa
  // cuti". "Slip gaji" suggests the other three on pay, then "Tukar shift".
  const [subject = [], [next] = []] = [...subjects, ...subjects].slice(place);
  return [...subject.filter((other) => other !== topic), next].map((other) => other?.title);
}

function answerTo(question: string) {
  const topic = topicOf(question);
  if (topic?.hasNoTrailer) return topic.answer;
  // Off topic, the first title of each subject is suggested.
  const devData = topic
    ? { answered: true, title: topic.title, suggestions: suggestionsFor(topic) }
    : { answered: false, title: 'Di luar topik', suggestions: subjects.map(([first]) => first?.title) };
  return `${topic?.answer ?? UNKNOWN}\n[DEV]${JSON.stringify(devData)}`;
}

/** The chat assistant. It knows neither who asks nor what was asked before. */
export const chatAssistant = () =>
  new Hono().post(`/${settings.centralHost.replace('://', '/')}/chatbot-service/send-text`, async (c) => {
    if (c.req.header('X-Webhook-Secret') !== settings.chatbot.webhookSecret || c.req.header('Agent') !== 'Tevan')
      return c.json({ message: 'Aplikasi tidak dikenal' }, 401);
    const { message = '', conversationId } = (await c.req.json()) as Record<string, string>;
    // Drops the marker and all that follows it, over line breaks too, so that words in the rules
    // can't match a topic.
    const question = message.replace(/\[RULES\].*/s, '').trim();
    if (!question || !conversationId) return c.json({ message: 'Pertanyaan atau percakapan tidak disebutkan' }, 400);
    await wait(THINKS_FOR);
    return c.json({ text: answerTo(question.toLowerCase()) });
  });
