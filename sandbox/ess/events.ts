/*
 * Lets a caller search events, register for one and check in by its code. The middleware runs
 * first and requires the two identity headers and a JSON content type, so the handlers can rely on
 * a user id. Registration and check-in write into the participations of the shared events, and the
 * counts in the list are worked out from them at each request.
 */
import { type Context, Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import type { Site } from '../site.ts';
import type { Event } from './eventBook.ts';

const root = `/${settings.events.root.replace('://', '/')}/events/mobile`;

const statuses = { BAD_REQUEST: 400, NOT_FOUND: 404, CONFLICT: 409 } as const;
/**
 * The error name also picks the HTTP status, so the two can't disagree.
 */
const refuse = (c: Context, error: keyof typeof statuses, message: string) =>
  c.json({ success: false, error, message }, statuses[error]);

const countOf = ({ others, participations }: Event) => others + Object.keys(participations).length;
/**
 * A capacity of null means no limit. With 12 others and a capacity of 12 an event is full before
 * anybody registers here.
 */
const isFull = (event: Event) => event.capacity !== null && countOf(event) >= event.capacity;

/** The central service that keeps events. It knows its callers by their headers alone. */
export function eventService({ events, joinEvent, now }: Site) {
  const userOf = (c: Context) => c.req.header('x-user-id') ?? '';
  return new Hono()
    .use(`${root}/*`, async (c, next) =>
      userOf(c) && c.req.header('x-organization-id') && c.req.header('content-type') === 'application/json'
        ? next()
        : refuse(c, 'BAD_REQUEST', 'Pengguna atau organisasi tidak disebutkan'),
    )
    .get(root, (c) => {
      const { perPage, search = '' } = c.req.query();
      // Title, place and code are searched as one text, without regard to capitals. The filter
      // runs before the cut to perPage, so a match far down the list is still found.
      const matches = ({ title, location, qrCode }: Event) =>
        `${title} ${location} ${qrCode}`.toLowerCase().includes(search.toLowerCase());
      const toRow = (event: Event) => {
        // The record of participations stays behind: the row carries the total and the caller's
        // own entry, which JSON leaves out if there is none.
        const { others: _, participations, ...row } = event;
        return { ...row, joinedCount: countOf(event), myParticipation: participations[userOf(c)] };
      };
      return c.json({ success: true, data: events.filter(matches).slice(0, Number(perPage)).map(toRow) });
    })
    .post(`${root}/:id/register`, (c) => {
      const event = events.find(({ id }) => id === c.req.param('id'));
      if (!event) return refuse(c, 'NOT_FOUND', 'Event tidak ditemukan.');
      if (event.status !== 'PUBLISHED') return refuse(c, 'BAD_REQUEST', 'Pendaftaran event ini belum dibuka.');
      // Tested before the capacity, so that somebody already registered for a full event is told
      // so and not that it is full.
      if (event.participations[userOf(c)]) return refuse(c, 'CONFLICT', 'Kamu sudah terdaftar di event ini.');
      if (isFull(event)) return refuse(c, 'CONFLICT', 'Semua tempat di event ini sudah terisi.');
      event.participations[userOf(c)] = joinEvent();
      return c.json({ success: true, data: event.participations[userOf(c)] });
    })
    .post(`${root}/qrcode/:code/check-in`, (c) => {
      const event = events.find(({ qrCode }) => qrCode === c.req.param('code'));
      if (!event) return refuse(c, 'NOT_FOUND', 'Tidak ada event dengan kode ini.');
      if (event.status !== 'PUBLISHED' || new Date(event.startsAt) > now())
        return refuse(c, 'BAD_REQUEST', 'Check-in dibuka saat event dimulai.');
      // Capacity concerns newcomers alone. Who has registered already holds a place and may check
      // in even when the event is full.
      if (!event.participations[userOf(c)] && isFull(event))
        return refuse(c, 'CONFLICT', 'Semua tempat di event ini sudah terisi.');
      // Without a registration the check-in makes one, so joining and arriving are recorded
      // together.
      const participation = event.participations[userOf(c)] ?? joinEvent();
      // A repeated scan keeps the time of the first check-in, because ??= fills in null and leaves
      // a time that is there.
      participation.checkedInAt ??= now().toISOString();
      event.participations[userOf(c)] = participation;
      return c.json({ success: true, data: participation });
    });
}
