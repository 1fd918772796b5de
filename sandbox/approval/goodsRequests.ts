/*
 * Answers the phone's calls for goods requests: the list for one approver, the items of one
 * request, the decisions on them, and the pictures, offers and catalogue pages that the items
 * point to. The state lives in `site`; these routes only shape it or pass decisions on. Links are
 * built from the host in the path, so they lead back to the same service.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { settings } from '../../src/config/settings.ts';
import { colleagues } from '../hse/lists.ts';
import { sendPdf } from '../sendPdf.ts';
import { sendPicture } from '../sendPicture.ts';
import type { Site } from '../site.ts';
import type { GoodsDecision } from './goodsRequestBook.ts';
import { outsideAddress, outsidePage } from './outside.ts';

const { goodsRequests } = settings.siteHostLabels;

/** The service beside each site's own server that decides goods requests item by item. */
export function goodsRequestService(site: Site) {
  const requesterOf = (nrp: string) => colleagues(site).find((person) => person.nrp === nrp);
  // Looks through the items of all requests, so item ids must be unique across requests and not
  // just within one.
  const goodsOf = (id?: string) => site.goodsRequests.flatMap(({ items }) => items).find((item) => item.id === id);

  /** Pictures are shown by the application, offers by whatever the phone has for them. */
  function attachmentOf(c: Context, file: string) {
    const address = `https://${c.req.param('host')}/rkb/v1/files/${file}`;
    return file.endsWith('.pdf') ? outsideAddress(c, address) : address;
  }

  // The real address is carried in the path, scheme first. The host must begin with the configured
  // label and a dot, with something after it.
  return new Hono()
    .basePath(`/https/:host{${goodsRequests}\\..+}/rkb/v1`)
    .get('/approval', (c) =>
      c.json({
        data: site.goodsWaitingFor(c.req.query('nrp')).map(({ id, no, nrp, tanggal, level }) => ({
          id,
          no,
          status: `Waiting Approval ${level}`,
          tanggal_pengajuan: tanggal,
          nrp_pengajuan: nrp,
          nama_pengajuan: requesterOf(nrp)?.nama,
          posisi_pengajuan: requesterOf(nrp)?.posisi,
          level,
        })),
      }),
    )
    .put('/approval', async (c) => {
      // The cast checks nothing at run time. A level at which the request doesn't wait for this
      // person finds no match below.
      const { id, level, nrp_appv, data_items } = (await c.req.json()) as {
        id: string;
        level: 'SH';
        nrp_appv: string;
        data_items: GoodsDecision[];
      };
      // Must come before `decideGoods`, which doesn't ask who decides. It also turns down a second
      // sending once no item is left waiting at that level.
      if (!site.goodsWaitingFor(nrp_appv).some((request) => request.id === id && request.level === level))
        return c.json({ message: 'RKB tidak menunggu persetujuan Anda' }, 409);
      site.decideGoods(id, level, data_items);
      return c.json({ message: 'Tersimpan' });
    })
    .get('/form/itemDetail', (c) =>
      c.json({
        data: site.goodsRequests
          .filter(({ id }) => id === c.req.query('id'))
          .map(({ nrp, dept, tanggal, items }) => ({
            site: 'VUK',
            nama: requesterOf(nrp)?.nama,
            posisi: requesterOf(nrp)?.posisi,
            dept,
            tanggal,
            data_items: items.map(({ file, ...item }) => ({
              ...item,
              lampiran: attachmentOf(c, file),
              ref_link: outsideAddress(c, `https://${c.req.param('host')}/rkb/v1/catalogue/${item.id}`),
            })),
          })),
      }),
    )
    .get('/catalogue/:id', (c) => {
      const item = goodsOf(c.req.param('id'));
      return outsidePage(c, item?.nama_barang ?? 'Tidak ada', html`<p>${item?.ukuran}</p>`);
    })
    .get('/files/:file{[a-z]+\\.png}', (c) => sendPicture(c, `sandbox/assets/goods/${c.req.param('file')}`))
    .get('/files/penawaran.pdf', (c) => sendPdf(c, ['PENAWARAN HARGA', 'CV Borneo Teknik', 'Berlaku 30 hari']));
}
