/*
 * Imitates the reimbursement API on top of the site's book: a paged list of somebody's claims, the
 * approvers and the filing of a claim. A check in front of the routes demands the organization and
 * user headers. Filing first joins the uploaded files to their items, then runs its checks, and
 * only then hands the claim to the book, so a refused claim leaves no trace there.
 */
import { type Context, Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import type { Site } from '../site.ts';

const root = `/${settings.reimbursement.root.replace('://', '/')}/reimbursement-service`;

const refuse = (c: Context, message: string, status: 400 | 422 = 422) => c.json({ error: { message } }, status);

/** The central service that pays expenses back. */
export const reimbursementService = (site: Site) =>
  new Hono()
    .use(`${root}/*`, async (c, next) =>
      c.req.header('X-Organization-Id') && c.req.header('X-User-Id')
        ? next()
        : refuse(c, 'Organisasi atau pengguna tidak disebutkan', 400),
    )
    .get(`${root}/reimbursements`, (c) => {
      const { nrp, page = '1', perPage = '20' } = c.req.query();
      const own = site.reimbursements.filter((request) => request.nrp === nrp);
      // Pages count from 1: page 2 with 20 rows starts at 20 and takes rows 20 to 39. A page past
      // the end has no rows, while the total still counts all of the employee's claims.
      const start = (Number(page) - 1) * Number(perPage);
      const rows = own.slice(start, start + Number(perPage)).map(({ items: _, ...row }) => row);
      return c.json({ data: rows, meta: { page: Number(page), total: own.length } });
    })
    .get(`${root}/approval-config`, (c) => c.json({ data: site.reimbursementApprovers }))
    .post(`${root}/reimbursements`, async (c) => {
      const { attachments = [], ...parts } = (await c.req.parseBody({ all: true })) as Record<string, string> & {
        attachments?: File | File[];
      };
      const {
        nrp = '',
        fullName = '',
        title = '',
        items = '[]',
        approvalConfigIds = '[]',
        attachmentMap = '[]',
      } = parts;
      // With the option all, a field sent once is a single file and a repeated one is an array;
      // this makes a list of either.
      const files = [attachments].flat();
      // Entry i names the item to which file i belongs, and indexOf reads that backwards. With
      // [2,0], item 0 gets file 1 and item 2 gets file 0; item 1 is not found, and files[-1]
      // leaves it without an attachment.
      const places = JSON.parse(attachmentMap) as number[];
      const expenses = (JSON.parse(items) as { itemName: string; amount: number }[]).map((item, place) => ({
        ...item,
        attachment: files[places.indexOf(place)],
      }));
      const approvers = JSON.parse(approvalConfigIds) as number[];
      if (c.req.header('X-User-Id') !== nrp) return refuse(c, 'Hanya untuk karyawan sendiri');
      if (!title || expenses.length === 0) return refuse(c, 'Judul dan item wajib diisi');
      // The negated comparison also refuses an amount that is missing or not a number, which a
      // test for amount <= 0 would let through.
      if (expenses.some(({ amount }) => !(amount > 0))) return refuse(c, 'Jumlah item tidak valid');
      if (files.length !== places.length) return refuse(c, 'Lampiran tidak lengkap');
      if (!approvers.every((id) => site.reimbursementApprovers.some((approver) => approver.id === id)))
        return refuse(c, 'PIC tidak dikenal');
      // Form fields are text, so only the exact word true makes a draft.
      const status = parts.isDraft === 'true' ? 'DRAFT' : 'SUBMITTED';
      site.fileReimbursement({ nrp, fullName, title, status, items: expenses, approvalConfigIds: approvers });
      return c.json({ message: 'Reimbursement tersimpan' }, 201);
    });
