/*
 * Lists a unit's breakdowns, offers the places where one can happen, and files new requests with
 * the site.
 */
import { Hono } from 'hono';
import type { Site } from '../site.ts';

/**
 * The order matters: ids are 11 plus the position, so inserting a place shifts those after it.
 */
const places = [
  'Pit Utara',
  'Pit Selatan',
  'Hauling KM 4',
  'Hauling KM 12',
  'Disposal Timur',
  'ROM Stockpile',
  'Workshop',
];

/** The breakdowns of each unit, and the requests to repair one. */
export const breakdownApi = (site: Site) =>
  new Hono()
    .get('/breakdown/:unit', (c) => c.json(site.breakdowns.filter(({ cn }) => cn === c.req.param('unit'))))
    .get('/breakdownLocation', (c) => c.json(places.map((nama, place) => ({ id: 11 + place, nama }))))
    .post('/breakdownReporting', async (c) => {
      const { unit = '', lokasi, remark = '' } = (await c.req.json()) as Record<string, string>;
      // Reverses the numbering: lokasi '13' gives index 2, "Hauling KM 4". An id outside the list
      // leaves the place empty. Without a begin or repair time, the breakdown starts now and is
      // still open.
      site.breakDown(unit, places[Number(lokasi) - 11] ?? '', remark);
      return c.json({ message: 'Permintaan perbaikan terkirim' });
    });
