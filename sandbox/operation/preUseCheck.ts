/*
 * Hands out the checklist for a unit and takes in the completed answers. A check belongs to an
 * operation already begun, which the answer names by id; without one it is refused. Saving does
 * two things: it gives the operation the address of its document, which the hour meter history
 * passes on, and it adds a record of the check with the damaged items by name.
 */
import { Hono } from 'hono';
import type { Site } from '../site.ts';
import { checkDocumentOf } from './hourMeters.ts';

/**
 * The first entry of each row is the category, the rest are its items.
 */
const components = [
  ['Rem', 'Rem servis', 'Rem parkir', 'Rem darurat', 'Retarder'],
  ['Kemudi', 'Kemudi', 'Kemudi darurat'],
  ['Roda', 'Ban dan velg', 'Mur roda'],
  ['Lampu', 'Lampu depan', 'Lampu kerja', 'Lampu rem', 'Lampu sein', 'Lampu rotary'],
  ['Peringatan', 'Klakson', 'Alarm mundur'],
  [
    'Kabin',
    'Kaca dan wiper',
    'Spion',
    'Kamera belakang',
    'Sabuk pengaman',
    'Kursi operator',
    'AC kabin',
    'Panel monitor',
  ],
  ['Keselamatan', 'APAR', 'Fire suppression', 'Radio komunikasi', 'Tangga dan handrail'],
  ['Cairan', 'Oli mesin', 'Air radiator', 'Oli hidrolik', 'Kebocoran'],
] as const;

/**
 * Numbers run on across the categories: 'Rem' takes 501 to 504, so 'Kemudi' starts at 505. An item
 * inserted in the middle shifts all ids after it.
 */
const itemCheck = components
  .flatMap(([kategori, ...names]) => names.map((component_name) => ({ component_name, kategori })))
  .map((row, place) => ({ id: 501 + place, ...row }));

/**
 * The report on trucks in bound also deals these names out to loaders in turn, so adding one
 * changes the supervisors shown there.
 */
export const groupLeaders = [
  { nama: 'RAHMAT HIDAYAT', nrp: '20871' },
  { nama: 'SLAMET RIYADI', nrp: '20455' },
  { nama: 'YOHANES TANDI', nrp: '21102' },
];

/**
 * The answer counts from 1, so '2' is 'SIAP OPERASI BERSYARAT'; a number outside the list is
 * stored as an empty status.
 */
const statuses = ['SIAP OPERASI', 'SIAP OPERASI BERSYARAT', 'TIDAK SIAP OPERASI'];

/** What an operator answers before a unit moves. Whoever holds no licence or has not come in gets no form. */
export const preUseCheckApi = (site: Site) =>
  new Hono()
    .get('/p2hForm/:cn/:nrp', (c) => {
      const { cn, nrp } = c.req.param();
      const unit = site.unitOf(cn);
      const person = site.people.find((someone) => someone.nrp === nrp);
      if (!unit || !person?.exp_simper || !site.attendance.has(nrp))
        return c.json({ message: 'Form P2H tidak ada' }, 404);
      return c.json({
        item_check: itemCheck,
        gl: groupLeaders,
        history: [{ code_number: cn, status: 'Siap operasi', url_download2: 'p2h/90401.pdf' }],
        form_data: { doc: `P2H-${cn.slice(0, 2)}-03`, unit_type: unit.model },
      });
    })
    .post('/p2h', async (c) => {
      const check = (await c.req.json()) as Record<'doc' | 'opr_status' | 'hazard' | 'gl' | 'response', string> & {
        id_hm: number;
      };
      const operation = site.operations.find(({ id }) => id === check.id_hm);
      if (!operation) return c.json({ message: 'Unit belum dioperasikan' }, 400);
      operation.url = checkDocumentOf(operation.unit, operation.tanggal);
      // The answers arrive as JSON text inside the JSON body, hence the second parsing.
      const answers = JSON.parse(check.response) as { id: number; isDamage: boolean; remark: string }[];
      site.addUnitCheck({
        nrp: operation.nrp,
        code_number: operation.unit,
        document_no: `${check.doc}/${operation.id}`,
        opt_status: statuses[Number(check.opr_status) - 1] ?? '',
        hazard_code: check.hazard,
        gl: String(check.gl),
        item_damage: answers
          .filter(({ isDamage }) => isDamage)
          .map(({ id, remark }) => ({
            component: itemCheck.find((item) => item.id === id)?.component_name ?? '',
            remark,
          })),
      });
      return c.json({ message: 'Menunggu persetujuan GL' });
    });
