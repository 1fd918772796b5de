/*
 * Serves the claim form: its choices, the receipts that wait, and the claims already sent. Routes
 * that read a form take the employee number, while those that add, remove or finish are given the
 * id of a claim or receipt and find the employee through holderOf. The state itself lives in the
 * Site, whose functions open, fill and close claims. A claim must hold a receipt before it can be
 * finished.
 */
import { type Context, Hono } from 'hono';
import type { Site } from '../site.ts';
import { claimKinds, relativesOf } from './claimLists.ts';

const CEILING = 4_500_000;

/** Medical claims, collected receipt by receipt until they are sent. */
export function claimApi(site: Site) {
  const personOf = (nrp: unknown) => site.people.find((person) => person.nrp === nrp);
  const readBody = async (c: Context) => (await c.req.json()) as Record<string, unknown>;
  // Searches the open claims and returns the employee number, which is the key of the map, or
  // undefined if none fits. A finished claim is no longer found.
  const holderOf = (holds: (claim: ReturnType<Site['openClaimOf']>) => boolean) =>
    [...site.openClaims].find(([, claim]) => holds(claim))?.[0];

  return new Hono()
    .get('/claimForm/:nrp', (c) => {
      const { id_claim, item } = site.openClaimOf(c.req.param('nrp'));
      return c.json({ id_claim, item: item.map(({ id, nama_pasien, jumlah }) => ({ id, nama_pasien, jumlah })) });
    })
    .get('/claimHistorical/:nrp', (c) =>
      c.json(site.filedClaims.filter(({ nrp }) => nrp === c.req.param('nrp')).map(({ nrp: _, ...claim }) => claim)),
    )
    .get('/claimFormNew/:nrp', (c) => {
      const person = personOf(c.req.param('nrp'));
      if (!person) return c.json({ message: 'Karyawan tidak ditemukan' }, 404);
      // Even this read opens a claim when none is waiting, because the form needs an id_claim to
      // send receipts to.
      const { id_claim, item } = site.openClaimOf(person.nrp);
      // Relies on the order of claimKinds: the first two are the kinds under the ceiling. For
      // 18230 the example receipts are 325000, 1500000 and 87500, all of these kinds, so 4500000 -
      // 1912500 leaves 2587500.
      const bound = claimKinds.slice(0, 2).map(({ jenis }) => jenis);
      const waiting = item.filter(({ jenis = 'Rawat Jalan' }) => bound.includes(jenis));
      return c.json({
        id_claim,
        jenis: claimKinds.map(({ id, jenis }) => ({ id, jenis })),
        plafon: {
          plafon_last: CEILING,
          plafon_current: CEILING - waiting.reduce((sum, { jumlah }) => sum + Number(jumlah), 0),
        },
        user: { gender: person.nrp === '30412' ? 'P' : 'L', maritalStatus: person.maritalStatus },
      });
    })
    .post('/claimSubClaimNew', async (c) => {
      const { kode_claim } = await readBody(c);
      // Kinds without subkinds, and unknown codes, give an empty list. LEN gives LEN1, LEN2 and
      // LEN3, numbered from 1 in the order of the table.
      const { sub = [] } = claimKinds.find(({ id }) => id === kode_claim) ?? {};
      return c.json({
        data: sub.map(([jenis, nominal], place) => ({ idjenis: `${kode_claim}${place + 1}`, jenis, nominal })),
      });
    })
    .post('/claimHub', async (c) => {
      const { nrp, jenis_claim } = await readBody(c);
      const person = personOf(nrp);
      const relatives = person ? relativesOf(person, String(jenis_claim)) : [];
      return c.json({ data: relatives.map(({ id, hubungan }) => ({ id, hubungan })) });
    })
    .post('/claimPasien', async (c) => {
      const { nrp, kode_hub } = await readBody(c);
      const person = personOf(nrp);
      // The kind is left out here, so the search covers the employee and all relatives. A parent
      // has no name on record and yields null.
      return c.json({ pasien: (person && relativesOf(person).find(({ id }) => id === kode_hub)?.nama) ?? null });
    })
    .post('/claimItem', async (c) => {
      const { id_claim, nama, amount, kode_claim, receipt } = await c.req.parseBody();
      // The form arrives as multipart, where id_claim is a text, so the number is converted for
      // comparing. The JSON routes below compare numbers directly.
      const nrp = holderOf((claim) => String(claim.id_claim) === id_claim);
      const kind = claimKinds.find(({ id }) => id === kode_claim);
      if (!nrp || !kind) return c.json({ message: 'Claim tidak ditemukan' }, 404);
      if (!(receipt instanceof File) || receipt.size === 0) return c.json({ message: 'Foto kwitansi wajib ada' }, 422);
      // Digits alone are let through, since the sums use Number: 325000 passes, while 212500,50
      // would become NaN and spoil the total.
      if (!/^\d+$/.test(String(amount))) return c.json({ message: 'Nilai claim tidak valid' }, 422);
      site.addClaimItem(nrp, { nama_pasien: String(nama), jumlah: String(amount), jenis: kind.jenis, receipt });
      return c.json({ message: 'Kwitansi tersimpan' });
    })
    .post('/claimItemRemove', async (c) => {
      const { id } = await readBody(c);
      const nrp = holderOf(({ item }) => item.some((waiting) => waiting.id === id));
      if (!nrp) return c.json({ message: 'Kwitansi tidak ditemukan' }, 404);
      const claim = site.openClaimOf(nrp);
      // Assigned to the claim object that the map holds, so the removal lasts. The claim stays
      // open with its id even when its last receipt goes.
      claim.item = claim.item.filter((waiting) => waiting.id !== id);
      return c.json({ message: 'Kwitansi dihapus' });
    })
    .post('/claimFinish', async (c) => {
      const { id } = await readBody(c);
      const nrp = holderOf(({ id_claim, item }) => id_claim === id && item.length > 0);
      if (!nrp) return c.json({ message: 'Tidak ada kwitansi yang menunggu' }, 409);
      site.finishClaim(nrp);
      return c.json({ message: 'Claim berhasil diajukan' });
    });
}
