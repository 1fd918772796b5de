/*
 * Puts the ticket book behind HTTP. Requests other than those for pictures must name the
 * organization and the user in their headers, and those on a single ticket then pass a second step
 * that looks it up among the user's own. Both steps must stand above the handlers that rely on
 * them. Tickets and chats are reshaped on the way out, with file names turned into addresses.
 */
import { type Context, Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import type { Site } from '../site.ts';
import { helpdeskDepartments, type Ticket } from './ticketBook.ts';

const address = `${settings.centralHost}/general-service/helpdesks`;
const root = `/${address.replace('://', '/')}`;

const refuse = (c: Context, status: 400 | 403 | 404 | 409, message: string) => c.json({ error: { message } }, status);

/**
 * Undefined stays undefined, so the field drops out of the JSON. Names may hold spaces or other
 * signs from the phone, hence the encoding.
 */
const addressOf = (file?: string) => file && `${address}/files/${encodeURIComponent(file)}`;

const toRow = ({ id, type, status, title, description, createdAt, department, attachment, totalUnread }: Ticket) => ({
  id,
  type,
  status,
  title,
  description,
  createdAt,
  departmentDestinationName: department?.name,
  attachment: addressOf(attachment),
  totalUnread,
});

/** The service's days are those of the universal time. */
function chatDaysOf({ id, chats }: Ticket) {
  // Numbered by place, as in ticket-13-1. Chats only grow at the end, so a message keeps its id.
  const messages = chats.map(({ sender, file, ...chat }, place) => ({
    ...chat,
    id: `${id}-${place + 1}`,
    senderId: sender,
    senderName: sender,
    file: addressOf(file),
  }));
  const dayOf = ({ sendAt }: { sendAt: string }) => sendAt.slice(0, 10);
  // A Set keeps the order of first appearance, so the days follow the order of the messages.
  return [...new Set(messages.map(dayOf))].map((day) => ({
    date: `${day} 00:00:00`,
    chats: messages.filter((message) => dayOf(message) === day),
  }));
}

/** The central help desk. It knows its callers by their headers alone. */
export function helpDesk(site: Site) {
  const userOf = (c: Context) => c.req.header('x-user-id') ?? '';
  // An empty file part counts as no picture.
  const keep = (part: unknown) => (part instanceof File && part.size > 0 ? site.keepHelpdeskFile(part) : undefined);

  return new Hono<{ Variables: { ticket: Ticket } }>()
    .get(`${root}/files/:name`, async (c) => {
      // Stands above the header check, so pictures are served without those headers.
      const file = site.helpdeskFiles.get(c.req.param('name'));
      if (!file) return refuse(c, 404, 'Gambar tidak ditemukan.');
      return c.body(await file.arrayBuffer(), 200, { 'Content-Type': file.type });
    })
    .use(`${root}/*`, async (c, next) => {
      // Also runs for the root itself, where tickets are posted.
      if (c.req.header('x-organization-id') !== settings.helpDesk.organizationId)
        return refuse(c, 403, 'Organisasi tidak dikenal.');
      return userOf(c) ? next() : refuse(c, 400, 'Pengguna tidak disebutkan.');
    })
    .get(`${root}/me`, (c) => {
      // Pages count from 1: page 2 of 5 takes places 5 to 9 of the newest first, and 12 tickets
      // make 3 pages.
      const [page, perPage] = [Number(c.req.query('page')), Number(c.req.query('perPage'))];
      const own = site.ticketsOf(userOf(c)).toReversed();
      return c.json({
        data: own.slice((page - 1) * perPage, page * perPage).map(toRow),
        meta: { totalPage: Math.ceil(own.length / perPage) },
      });
    })
    .get(`${root}/departments`, (c) =>
      c.json({ data: helpdeskDepartments.map(({ id, name, costCenterCode }) => ({ id, name, costCenterCode })) }),
    )
    .post(root, async (c) => {
      const { type, title, description, departmentDestinationId, attachment } = await c.req.parseBody();
      const department = helpdeskDepartments.find(({ id }) => id === departmentDestinationId);
      if (type !== 'ISSUE' && type !== 'SUGGESTION') return refuse(c, 400, 'Jenis tiket tidak dikenal.');
      if (!title || !description) return refuse(c, 400, 'Judul dan deskripsi wajib diisi.');
      // A suggestion may go without a department, an issue may not.
      if (type === 'ISSUE' && !department) return refuse(c, 400, 'Departemen tujuan tidak ditemukan.');
      const texts = { title: String(title), description: String(description) };
      // The picture is kept only here, after the checks, so a refused ticket leaves no file
      // behind.
      const ticket = site.openTicket({ nrp: userOf(c), type, ...texts, department, attachment: keep(attachment) });
      // Opening alone doesn't start the wait for an answer. For a ticket without a department this
      // has no effect.
      site.awaitAnswer(ticket);
      return c.json({ data: toRow(ticket) }, 201);
    })
    .use(`${root}/:id/*`, async (c, next) => {
      // Goes through ticketsOf, so due answers are in place before the chat is shown, marked read
      // or closed. Another user's ticket is simply not found.
      const ticket = site.ticketsOf(userOf(c)).find(({ id }) => id === c.req.param('id'));
      if (!ticket) return refuse(c, 404, 'Tiket tidak ditemukan.');
      c.set('ticket', ticket);
      await next();
    })
    .get(`${root}/:id/chats`, (c) => c.json({ data: chatDaysOf(c.var.ticket) }))
    .post(`${root}/:id/chats`, async (c) => {
      if (c.var.ticket.status === 'CLOSED') return refuse(c, 409, 'Tiket ini sudah ditutup.');
      const { text, file } = await c.req.parseBody();
      const picture = keep(file);
      // Equal truth values mean both or neither; a message is exactly one of the two.
      if (Boolean(text) === Boolean(picture)) return refuse(c, 400, 'Kirim teks atau gambar.');
      site.writeChat(c.var.ticket, picture ? { file: picture } : { text: String(text) });
      return c.json({ message: 'Pesan terkirim.' }, 201);
    })
    .patch(`${root}/:id/chats/read`, (c) => {
      c.var.ticket.totalUnread = 0;
      return c.json({ message: 'Chat sudah dibaca.' });
    })
    .patch(`${root}/:id/closed`, (c) => {
      // Clearing answersAt keeps a pending answer from being added to the closed ticket.
      Object.assign(c.var.ticket, { status: 'CLOSED', answersAt: undefined });
      return c.json({ message: 'Tiket ditutup.' });
    });
}
