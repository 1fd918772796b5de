/*
 * Serves the stored account adjustments for a span of days, takes in new ones and lists the
 * companies, divisions and sites to choose from. New adjustments pass a check for completeness and
 * a renaming of two fields before they reach the shared book, where the next read finds them.
 */
import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import type { Site } from '../site.ts';

const companies = ['PT Tarvo Mitra Karya', 'PT Tarvo Sarana Tambang', 'PT Tarvo Logistik'];
/**
 * Number and code both come from the position here, in opposite directions: Operation is number 1
 * with code 7, SHE is number 7 with code 1, and only HCGS has 4 for both. Inserting an entry
 * therefore changes the codes of those before it and the numbers of those after it.
 */
const divisions = ['Operation', 'Plant', 'Engineering', 'HCGS', 'Finance & Accounting', 'Supply Chain', 'SHE'];

/** Codes are numbers as well, and most are also the id of another row. */
const codeOf = (place: number, list: readonly unknown[]) => String(list.length - place);

/**
 * These are the names in the request body, all of them required. Two differ from the stored ones:
 * dateInpt and nrp.
 */
const parts = [
  'company',
  'site',
  'division',
  'chartAccount',
  'period',
  'accountName',
  'originalAmount',
  'adjustment',
  'userId',
  'costCenter',
  'dateInpt',
  'ref',
  'nrp',
] as const;

/** Where the head office keeps adjustments of account amounts. */
export function adjustmentService({ adjustments, addAdjustment }: Site) {
  const root = `/${settings.accountAdjustmentsRoot.replace('://', '/')}`;
  return new Hono()
    .get(`${root}/sap-adjustment/get`, (c) => {
      const { startDate = '', endDate = '' } = c.req.query();
      // Dates are compared as text, and both the first and the last day are included.
      return c.json({ data: adjustments.filter(({ dateInput }) => dateInput >= startDate && dateInput <= endDate) });
    })
    .post(`${root}/sap-adjustment/create`, async (c) => {
      const body = (await c.req.json()) as Record<(typeof parts)[number], string>;
      // An empty text counts as missing, while the text '0' passes. The refusal names all the
      // missing parts at once.
      const missing = parts.filter((part) => !body[part]);
      if (missing.length) return c.json({ message: `Data belum lengkap: ${missing.join(', ')}` }, 422);
      // Renames the two fields to what the book stores; the date filter above reads dateInput.
      const { dateInpt: dateInput, nrp: userNrp, ...adjustment } = body;
      addAdjustment({ ...adjustment, dateInput, userNrp });
      return c.json({ message: 'Penyesuaian tersimpan' }, 201);
    })
    .get(`${root}/master/company`, (c) =>
      c.json({ data: companies.map((company, place) => ({ id: place + 1, company })) }),
    )
    .get(`${root}/master/division`, (c) =>
      c.json({
        data: divisions.map((divisionName, place) => ({
          nomor: place + 1,
          divisionCode: codeOf(place, divisions),
          divisionName,
        })),
      }),
    )
    .get(`${root}/master/site`, (c) =>
      c.json({
        data: settings.sites.map(({ name }, place, list) => ({ id: place + 1, code: codeOf(place, list), nama: name })),
      }),
    );
}
