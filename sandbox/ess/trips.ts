/*
 * Serves the trip history, the detail of a trip, its documents, the list of accommodations and the
 * request of a new trip. The detail gives links that lead to the documents route, which either
 * returns the uploaded invitation or writes a PDF on the spot. A request is checked field by field
 * before the site's book takes it.
 */
import { type Context, Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import { outsideAddress } from '../approval/outside.ts';
import { sendPdf } from '../sendPdf.ts';
import type { Site } from '../site.ts';

/**
 * Matches a host that starts with the configured label and a dot, whatever follows, and keeps it
 * as the parameter host. The doubled backslash leaves one in the pattern, so the dot is taken
 * literally.
 */
const host = `/https/:host{${settings.siteHostLabels.trips}\\..+}`;

/** Each site's service for business trips. */
export function tripService(site: Site) {
  const find = (id?: string) => site.trips.find((trip) => String(trip.id) === id);
  const refuse = (c: Context, message: string) => c.json({ message }, 422);
  return new Hono()
    .get(`${host}/bussiness-trip/user-history`, (c) => {
      const own = site.trips.filter(({ nrp }) => nrp === c.req.query('nrp'));
      // The list leaves out the file, finance and the accommodations; the detail route gives the
      // last two.
      return c.json({ data: own.map(({ invitation: _, finance: __, accomodations: ___, ...trip }) => trip) });
    })
    .get(`${host}/bussiness-trip/detail`, (c) => {
      const trip = find(c.req.query('id'));
      if (!trip) return c.json({ message: 'Perjalanan tidak ditemukan' }, 404);
      const { invitation: _, accomodations, ...record } = trip;
      const person = site.people.find(({ nrp }) => nrp === trip.nrp);
      // Uses the host that was called, so the links name the same site's service.
      const documents = outsideAddress(c, `https://${c.req.param('host')}/documents/${trip.id}`);
      // The invitation link is there even if no file was uploaded, because the documents route
      // then writes one. The internal hasDocument is swapped for a link or null.
      return c.json({
        data: {
          ...record,
          name: person?.nama,
          position: person?.posisi,
          trip_attachment: `${documents}/invitation`,
          accomodations: accomodations.map(({ hasDocument, ...accommodation }) => ({
            ...accommodation,
            attachment: hasDocument ? `${documents}/${accommodation.id}` : null,
          })),
        },
      });
    })
    .get(`${host}/documents/:trip/:document`, async (c) => {
      const trip = find(c.req.param('trip'));
      if (!trip) return c.notFound();
      const { invitation, title, accomodations } = trip;
      // The last part of the path is an accommodation's id or the word invitation. That word
      // equals no numeric id, so it falls through to the invitation below.
      const accommodation = accomodations.find(({ id }) => String(id) === c.req.param('document'));
      if (accommodation) return sendPdf(c, [accommodation.name.toUpperCase(), '', title]);
      if (!invitation) return sendPdf(c, ['UNDANGAN', '', title, `${trip.location}, ${trip.start_date}`]);
      // An uploaded file goes back with its own content type, which need not be PDF.
      return c.body(await invitation.arrayBuffer(), 200, { 'Content-Type': invitation.type });
    })
    .get(`${host}/master-data/accomodation`, (c) => c.json({ data: site.accommodations }))
    .post(`${host}/bussiness-trip/create`, async (c) => {
      const { trip_attachment: invitation, ...parts } = await c.req.parseBody();
      const { nrp, title, type, location, accomodation, start_date, end_date, budget } = parts as Record<
        string,
        string
      >;
      if (!nrp || !title || !location || !budget) return refuse(c, 'Data belum lengkap');
      if (type !== 'training' && type !== 'non training') return refuse(c, 'Kategori tidak dikenal');
      // Browsers send a file field that was left empty as a file without a name, so the name is
      // checked as well.
      if (!(invitation instanceof File) || !invitation.name) return refuse(c, 'Undangan wajib dilampirkan');
      // Only the first ten characters of the dates are kept: 2025-03-10T00:00:00+08:00 becomes
      // 2025-03-10, with no shift between time zones. The accommodations arrive as JSON text, and
      // without them the trip gets an empty list.
      site.requestTrip({
        nrp,
        title,
        type,
        location,
        budget,
        invitation,
        // The service keeps the day that the text names.
        start_date: String(start_date).slice(0, 10),
        end_date: String(end_date).slice(0, 10),
        accomodation: JSON.parse(accomodation ?? '[]'),
      });
      return c.json({ message: 'Success' }, 201);
    });
}
