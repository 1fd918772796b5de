/*
 * Checks how an assistant's reply is split, and how the help desk's tickets are fetched, sent and
 * shown. The first test is pure; the others call `setUp`, which starts a sandbox, points the
 * gateway at it and only then imports the ticket functions. Each of them stops its own sandbox at
 * the end.
 */
import { expect, test } from '@playwright/test';
import { startSandbox } from '../../../sandbox/server.ts';
import { parseAiResponse } from './assistant';

test('an answer and what it says about itself', () => {
  const devData = { answered: true, title: 'Sisa cuti', suggestions: ['Ajukan cuti'] };
  const json = JSON.stringify(devData);
  // Without a third entry the description must come out undefined. The last mark is the one that
  // counts, so a "[DEV]" quoted in the answer stays there. JSON that is cut short, followed by
  // more words or of the wrong shape costs only the description, not the answer.
  const cases: [text: string, answer: string, devData?: object][] = [
    [`Sisa 7 hari.\n[DEV]\n ${json} \n`, 'Sisa 7 hari.', devData],
    [`Tag [DEV] itu apa?\n[DEV]${json}`, 'Tag [DEV] itu apa?', devData],
    [`[DEV]${json}`, '', devData],
    ['[DEV]{"answered":false,"title":"","suggestions":[]}', '', { answered: false, title: '', suggestions: [] }],
    [' Sisa 7 hari. ', 'Sisa 7 hari.'],
    [`Sisa 7 hari.[DEV]${json.slice(0, -5)}`, 'Sisa 7 hari.'],
    [`Sisa 7 hari.[DEV]${json} lagi`, 'Sisa 7 hari.'],
    ['Ya.[DEV]{"answered":"true","title":"","suggestions":[]}', 'Ya.'],
    ['Ya.[DEV]{"answered":true,"title":"","suggestions":[3]}', 'Ya.'],
    ['Ya.[DEV]null', 'Ya.'],
  ];
  for (const [text, answer, devData] of cases) expect(parseAiResponse(text)).toEqual({ answer, devData });
});

/** The help desk, with its servers played in this process. */
async function setUp() {
  const sandbox = await startSandbox();
  process.env.EXPO_PUBLIC_GATEWAY = `${sandbox.address}/sandbox`;
  return { sandbox, root: 'https://help.example', ...(await import('./tickets')) };
}

test('tickets come page by page, all or none', async () => {
  const { sandbox, root, fetchAllMyHelpdeskTickets } = await setUp();
  // The newest ticket is on page 2 and the undated one on page 1, so the expected order can't come
  // from joining the pages as they are.
  const days: Record<string, (string | undefined)[]> = { 1: ['03', undefined], 2: ['05'], 3: ['04'] };
  let isBroken = false;
  sandbox.reply(`GET ${root}/helpdesks/me`, (c) => {
    const page = String(c.req.query('page'));
    if (isBroken && page === '3') return c.json({ error: { message: 'Sibuk' } }, 500);
    const data = days[page]?.map((day) => ({
      id: day ?? 'tanpa tanggal',
      createdAt: day && `2026-03-${day}T01:00:00Z`,
    }));
    return c.json({ data, meta: { totalPage: 3 } });
  });
  const tickets = await fetchAllMyHelpdeskTickets(root, '12345');
  expect(tickets.map(({ id }) => id)).toEqual(['05', '04', '03', 'tanpa tanggal']);
  // The last 17 characters are just the page and its size, as in "page=1&perPage=10". They are
  // sorted because pages 2 and 3 are asked together and may arrive in either order.
  expect(sandbox.received.map(({ url }) => url.slice(-17)).sort()).toEqual(
    [1, 2, 3].map((n) => `page=${n}&perPage=10`),
  );
  // Only page 3 fails from here on, and that is enough to reject the whole list.
  isBroken = true;
  await expect(fetchAllMyHelpdeskTickets(root, '12345')).rejects.toThrow();
  sandbox.stop();
});

test('a message is a text or a picture, and an id stays in its place of the path', async () => {
  const { sandbox, root, submitHelpdeskChat, closeHelpdeskTicket } = await setUp();
  const both = { baseUrl: root, ticketId: 'a', userId: '12345', text: 'Halo', file: { path: '/foto.png' } };
  // The first message has both a text and a picture. The second has neither, since a blank text
  // counts as none.
  for (const message of [both, { ...both, text: ' ', file: undefined }])
    await expect(submitHelpdeskChat(message)).rejects.toThrow(
      'Hanya dapat mengirim teks atau gambar dalam satu pesan.',
    );
  // Both were refused before a request went out.
  expect(sandbox.received).toEqual([]);
  // Only the address matters here, so a failure of the call is ignored.
  await closeHelpdeskTicket(root, 'a/b?c', '12345').catch(() => {});
  expect(sandbox.received[0]?.url).toBe(`${root}/helpdesks/a%2Fb%3Fc/closed`);
  sandbox.stop();
});

test('what the list shows of a ticket', async () => {
  const { mapHelpdeskTicketToUiTicket, sandbox } = await setUp();
  const empty = { id: '1', type: '', status: '', title: ' ', description: '', createdAt: '', totalUnread: 0 };
  const ticket = { ...empty, departmentDestinationName: '', attachment: '' };
  const today = new Date();
  // Set in local time, which is also how the date is shown, so the expected hour holds in any time
  // zone.
  today.setHours(9, 5);
  expect(mapHelpdeskTicketToUiTicket(ticket)).toMatchObject({
    title: 'Tanpa judul',
    date: '-',
    statusLabel: 'Aktif',
    ticketType: 'report',
    highlight: false,
  });
  // Each case changes a few fields of the empty ticket. The date without a zone is read as local
  // time, and five past midnight shows as 12:05 AM. A status in small letters doesn't count as
  // closed.
  const cases: [Partial<typeof ticket>, Record<string, unknown>][] = [
    [{ createdAt: today.toISOString() }, { date: 'Hari ini, 9:05 AM' }],
    [{ createdAt: '2025-08-05T00:05:00' }, { date: '05 Agu 2025, 12:05 AM' }],
    [{ description: 'x'.repeat(200) }, { title: 'x'.repeat(80) }],
    [{ status: 'closed' }, { status: 'active' }],
    [
      { status: 'CLOSED', type: 'SUGGESTION' },
      { status: 'completed', statusLabel: 'Selesai', ticketType: 'feedback' },
    ],
    [{ totalUnread: 1 }, { highlight: true }],
  ];
  for (const [fields, shown] of cases)
    expect(mapHelpdeskTicketToUiTicket({ ...ticket, ...fields })).toMatchObject(shown);
  sandbox.stop();
});
