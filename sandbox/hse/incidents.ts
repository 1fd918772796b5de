/*
 * Two separate APIs for incidents: one lists what a report can name at the site in the request's
 * path, the other takes in the finished report under a single fixed gateway and adds it to the
 * site's incidents.
 */
import { Hono } from 'hono';
import { site as sites } from '../../src/config/site.ts';
import type { Site } from '../site.ts';
import { colleagues, locations } from './lists.ts';

const kinds = ['Nyaris celaka', 'Cedera ringan', 'Cedera berat', 'Kerusakan alat', 'Kebakaran'];

const inGateway = (root = '') => `/${root.replace('://', '/')}/api/cico`;

/** What a report can name, at the site whose server is asked. */
export const incidentFormApi = (site: Site) =>
  new Hono().get('/insidenForm/:nrp', (c) =>
    c.json({
      jenis_kejadian: kinds.map((text, place) => ({ value: place + 1, text })),
      nama: colleagues(site).map(({ nrp, nama, posisi }) => ({ nrp, nama: `${nrp} - ${nama} - ${posisi}` })),
      unit: site.units.map(({ cn }) => ({ code_number: cn })),
      lokasi: locations,
      site: sites.find(({ apiUrl }) => c.req.path.includes(inGateway(apiUrl.public)))?.name,
      allow_access: 1,
    }),
  );

/**
 * Splitting an empty text would give a list with one empty name, so that case returns an empty
 * list.
 */
const listOf = (text = '') => (text ? text.split(',') : []);

/** The head office alone takes the reports, and from all sites. */
export const headOfficeApi = (site: Site) =>
  new Hono().post(`${inGateway(sites[3]?.apiUrl.public)}/insiden`, async (c) => {
    // The photo is taken out first, so that the remaining parts can be read as texts.
    const { receipt, ...parts } = await c.req.parseBody();
    const {
      nrp,
      site: name,
      jenis_kejadian,
      tempat_kejadian,
      tanggal,
      korban,
      uraian,
      unit,
    } = parts as Record<string, string>;
    // Missing and empty parts are both refused; only the unit and the photo may be left out.
    if (!nrp || !name || !jenis_kejadian || !tempat_kejadian || !tanggal || !korban || !uraian)
      return c.json({ message: 'Laporan tidak lengkap' }, 422);
    site.incidents.push({
      nrp,
      site: name,
      kind: jenis_kejadian,
      place: tempat_kejadian,
      time: tanggal,
      people: listOf(korban),
      description: uraian,
      units: listOf(unit),
      photo: receipt instanceof File ? receipt : undefined,
    });
    return c.json({ message: 'Laporan kejadian diterima' });
  });
