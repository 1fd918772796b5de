/*
 * Talks to the help desk service about tickets, departments and chats, and shapes a ticket for the
 * list on the screen. Replies are narrowed to known fields by the `to…` functions, so the rest of
 * the code works with plain texts and numbers. Every request carries the headers that `asking`
 * builds from the user's number. What is sent with a picture goes up as a multipart form through
 * `post`, and so does a message of text alone.
 */
import { settings } from '@/config/settings';
import type { PickedFile } from '@/platform/types';
import { _getTanggal, getWaktu12, namaBulan, readMoment, readSeconds } from '@/utils/date';
import { path } from '@/utils/path';
import { messageOf, numberOf, type Reply, recordIn, recordsOf, textsOf } from '@/utils/reply';
import { http } from '../http';
import { type Parts, toMultipart } from '../multipart';

const toTicket = (ticket: Reply) => ({
  ...textsOf(ticket, [
    'id',
    'type',
    'status',
    'title',
    'description',
    'createdAt',
    'departmentDestinationName',
    'attachment',
  ]),
  totalUnread: numberOf(ticket.totalUnread),
});

/** What is missing is "" or 0. */
export type HelpdeskTicket = ReturnType<typeof toTicket>;

/** What a chat shows that was opened without one. */
export const noTicket = toTicket({});

const toDepartment = (department: Reply) => textsOf(department, ['id', 'name', 'costCenterCode']);

export type HelpdeskDepartment = ReturnType<typeof toDepartment>;

const toMessage = (message: Reply) =>
  textsOf(message, ['id', 'senderId', 'senderName', 'text', 'file', 'sendAt', 'deletedAt']);

export type HelpdeskChatMessage = ReturnType<typeof toMessage>;

const toChatDay = (day: Reply) => ({ ...textsOf(day, ['date']), chats: recordsOf(day.chats).map(toMessage) });

export type HelpdeskChatDay = ReturnType<typeof toChatDay>;

/** A picture on the phone. */
export type HelpdeskImageFile = { path: string; mime?: string; filename?: string };

export const toImageFile = ({ uri, type, name }: PickedFile): HelpdeskImageFile => ({
  path: uri,
  mime: type,
  filename: name,
});

/** The service knows whoever asks by the employee number alone. */
const createHeaders = (userId: string, isMultipart = false) => ({
  'x-organization-id': settings.helpDesk.organizationId,
  'x-user-id': userId,
  ...(isMultipart && { 'Content-Type': 'multipart/form-data' }),
});

/**
 * The options of each request here: who asks, and 30 seconds to wait. The flag is for forms, whose
 * content type has to be named.
 */
const asking = (userId: string, isMultipart = false) => ({
  headers: createHeaders(userId, isMultipart),
  timeout: 30_000,
});

async function fetchMyHelpdeskTicketsPage(root: string, userId: string, page: number, perPage: number) {
  const { data } = await http.get(`${root}/helpdesks/me`, { ...asking(userId), params: { page, perPage } });
  // The tickets are shaped here, but `meta` is passed on as it came, since only the first page's
  // is read.
  return { tickets: recordsOf(recordIn(data).data).map(toTicket), meta: recordIn(recordIn(data).meta) };
}

/** Those without a date come last. */
const ageOf = ({ createdAt }: HelpdeskTicket) => -readSeconds(createdAt) || 0;

/** All tickets, the newest first, or none at all: the first page tells how many there are, the others come together. */
export async function fetchAllMyHelpdeskTickets(root: string, userId: string, perPage = 10) {
  const first = await fetchMyHelpdeskTicketsPage(root, userId, 1, perPage);
  // A missing or zero count is taken as one page, which leaves no others to ask for and keeps the
  // length below from being negative.
  const pageCount = numberOf(first.meta.totalPage) || 1;
  // With 3 pages, `i` runs over 0 and 1 and asks for pages 2 and 3 at once. One that fails rejects
  // the whole call, so a list with gaps is never returned.
  const others = await Promise.all(
    Array.from({ length: pageCount - 1 }, (_, i) => fetchMyHelpdeskTicketsPage(root, userId, i + 2, perPage)),
  );
  // Sorting is needed across pages too. The age is the negated time, so a later ticket has the
  // smaller number and comes first; an undated one has 0 and ends up behind them. Equal ones keep
  // the order in which the pages gave them.
  return [first, ...others].flatMap(({ tickets }) => tickets).sort((a, b) => ageOf(a) - ageOf(b));
}

/**
 * Departments and chats come in a single reply, without the paging that tickets need.
 */
async function fetchData(url: string, userId: string) {
  const { data } = await http.get(url, asking(userId));
  return recordsOf(recordIn(data).data);
}

export const fetchHelpdeskDepartments = async (root: string, userId: string) =>
  (await fetchData(`${root}/helpdesks/departments`, userId)).map(toDepartment);

export const fetchHelpdeskChats = async (root: string, ticketId: string, userId: string) =>
  (await fetchData(root + path`/helpdesks/${ticketId}/chats`, userId)).map(toChatDay);

/** Nothing without a picture. A path on the phone needs its scheme, which a browser's address has. */
function toFile(image: HelpdeskImageFile | undefined, unnamed: string): PickedFile | undefined {
  // An empty path counts as no picture, and callers rely on the undefined to leave it out.
  if (!image?.path) return;
  return {
    uri: /^\w+:/.test(image.path) ? image.path : `file://${image.path}`,
    type: image.mime || 'image/jpeg',
    name: image.filename || image.path.split('/').at(-1) || unnamed,
  };
}

async function post(url: string, userId: string, parts: Parts): Promise<unknown> {
  const { data } = await http.post(url, await toMultipart(parts), asking(userId, true));
  return data;
}

type NewTicket = {
  baseUrl: string;
  userId: string;
  type: 'SUGGESTION' | 'ISSUE';
  title: string;
  description: string;
  departmentDestinationId?: string;
  departmentDestinationName?: string;
  attachment?: HelpdeskImageFile;
};

/** Gives what the service says to it; "" for nothing. */
export async function submitHelpdeskTicket({ baseUrl, userId, type, title, description, ...ticket }: NewTicket) {
  const optional = {
    departmentDestinationId: ticket.departmentDestinationId,
    departmentDestinationName: ticket.departmentDestinationName,
    attachment: toFile(ticket.attachment, 'attachment.jpg'),
  };
  // Drops what is undefined or "", so that an optional part is absent from the form instead of
  // empty. The type, title and description go up even when empty.
  const given = Object.entries(optional).filter(([, value]) => value);
  return messageOf(
    await post(`${baseUrl}/helpdesks`, userId, [...Object.entries({ type, title, description }), ...given]),
  );
}

type NewMessage = { baseUrl: string; ticketId: string; userId: string; text?: string; file?: HelpdeskImageFile };

/** A message is a text or a picture. */
export async function submitHelpdeskChat({ baseUrl, ticketId, userId, text = '', file }: NewMessage) {
  const words = text.trim();
  const picture = toFile(file, 'chat-image.jpg');
  // Equal means both or neither, and either is refused before anything is sent. A text of spaces
  // alone is trimmed to "" and counts as none.
  if (Boolean(words) === Boolean(picture)) throw new Error('Hanya dapat mengirim teks atau gambar dalam satu pesan.');
  return post(baseUrl + path`/helpdesks/${ticketId}/chats`, userId, picture ? { file: picture } : { text: words });
}

export async function closeHelpdeskTicket(root: string, ticketId: string, userId: string): Promise<unknown> {
  // The second argument is the body, and there is none; undefined holds its place so that the
  // headers land in the options.
  const { data } = await http.patch(root + path`/helpdesks/${ticketId}/closed`, undefined, asking(userId));
  return data;
}

export async function markHelpdeskChatsAsRead(root: string, ticketId: string, userId: string) {
  await http.patch(root + path`/helpdesks/${ticketId}/chats/read`, undefined, asking(userId));
}

/**
 * A title of spaces alone gives way to the first 80 characters of the description, and a blank
 * description to the fixed words.
 */
const normalizeTicketTitle = ({ title, description }: HelpdeskTicket) =>
  title.trim() || description.trim().slice(0, 80) || 'Tanpa judul';

/** Hari ini, 9:05 AM, or 05 Mar 2025, 9:05 AM. */
function formatTicketDate(createdAt: string, today = new Date()) {
  const date = readMoment(createdAt);
  // An empty or unreadable date gives an invalid moment, which would otherwise show up as NaN in
  // the text.
  if (Number.isNaN(date.getTime())) return '-';
  // Months count from 0, so August is entry 7 and is cut to "Agu".
  const bulan = namaBulan[date.getMonth()]?.slice(0, 3);
  // Compares calendar days, not hours passed: a ticket from late last night is no longer "Hari
  // ini" after midnight.
  const day =
    _getTanggal(date) === _getTanggal(today)
      ? 'Hari ini'
      : `${String(date.getDate()).padStart(2, '0')} ${bulan} ${date.getFullYear()}`;
  return `${day}, ${getWaktu12(date)}`;
}

/** What the list of tickets shows of one. */
export function mapHelpdeskTicketToUiTicket(ticket: HelpdeskTicket) {
  // Only this exact spelling closes a ticket. Any other status, "" and "closed" among them, shows
  // as active.
  const isClosed = ticket.status === 'CLOSED';
  return {
    id: ticket.id,
    title: normalizeTicketTitle(ticket),
    date: formatTicketDate(ticket.createdAt),
    status: isClosed ? ('completed' as const) : ('active' as const),
    statusLabel: isClosed ? 'Selesai' : 'Aktif',
    ticketType: ticket.type === 'SUGGESTION' ? ('feedback' as const) : ('report' as const),
    department: ticket.departmentDestinationName,
    /** Something in its chat is still to be read. */
    highlight: ticket.totalUnread > 0,
    rawTicket: ticket,
  };
}

export type UiTicket = ReturnType<typeof mapHelpdeskTicketToUiTicket>;
