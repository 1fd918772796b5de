/*
 * Starts the application without a user, with a remembered one, with a refused token and against
 * servers that fail or answer oddly. Replies have to be set before open or reload, because the
 * start sends its requests at once. What came of it is read from the page, from app.getState(),
 * from localStorage and from the calls the sandbox received. The last test goes on from a finished
 * start and opens the pages by name.
 */
import type { Handler } from 'hono';
import { people } from '../../sandbox/people.ts';
import { settings } from '../../src/config/settings.ts';
import { routes } from '../../tools/routes.ts';
import { askedOf, button, expect, openPage, pressBack, test } from '../journey.ts';

const central = settings.centralHost;
const siteApi = `https://employee.tvo-vuk.alt/tarvo-employee-api/api/cico`;

test('a first start asks for a sign-in', async ({ page, open, sandbox }) => {
  await open();
  await expect(page.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  // Reduced to method, path and body. A GET has an empty body, hence the blank at the end of the
  // expected lines.
  const calls = sandbox.received.map(({ method, url, body }) => `${method} ${url.replace(central, '')} ${body}`);
  // Sorted because the calls may arrive in any order. The whole list is compared, so an additional
  // request at the start fails this test.
  expect(calls.filter((call) => !call.includes('/assets/')).sort()).toEqual([
    'GET /general-service/domains?env=prod ',
    'GET /general-service/sites ',
    'POST /notify-service/users/check-version {"version":"1.3.0","platform":"android"}',
  ]);
});

test('a remembered user lands on the home page', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  expect(sandbox.received.map(({ url }) => url)).toContain(`${siteApi}/validate`);
  expect(await page.evaluate('app.getState().userData')).toMatchObject({
    nrp: '12345',
    sub_empl: '7',
    valid_simper: '2026-09-30',
  });
});

test('an employee whose number a site sends as such is the same person to everybody', async ({
  page,
  open,
  sandbox,
}) => {
  const nrp = '35118';
  const person = people.find((someone) => someone.nrp === nrp);
  // The site sends 35118 as a number while the tickets and the reimbursement carry it as text. A
  // strict comparison between the two would treat the user as a stranger to his own entries.
  sandbox.reply(`POST ${siteApi}/validate`, (c) => c.json({ data: { ...person, nrp: Number(nrp) } }));
  const chats = [{ sender: nrp, sendAt: '2026-03-01T22:05:00Z', text: 'Mulai kapan?' }];
  sandbox.site.openTicket({ nrp, title: 'Roster baru', chats });
  sandbox.site.openTicket({ nrp, title: 'Lampu lapangan', type: 'SUGGESTION', chats });
  sandbox.site.fileReimbursement({ nrp, fullName: 'Yusuf', title: 'Taksi', items: [], approvalConfigIds: [] });
  await open({ nrp });
  await openPage(page, 'AllServices');
  await expect(page.getByText('Stopwatch')).toBeVisible();
  await pressBack(page);
  await openPage(page, 'Reimbursement');
  await expect(page.getByText('Taksi')).toBeVisible();
  await pressBack(page);
  await openPage(page, 'MyTickets');
  // The only message in this ticket is the user's own. Were its sender not recognised, it would
  // pass for a reply.
  await button(page, /^Lampu lapangan/).click();
  await expect(page.getByRole('dialog')).toContainText('Belum ada balasan');
  await pressBack(page);
  await button(page, /^Roster baru/).click();
  await expect(page.getByRole('article', { name: /^Anda, Mulai kapan/ })).toBeVisible();
  // The quotation marks belong to the search: the number must go out as text.
  await expect.poll(() => sandbox.received.find(({ url }) => url.endsWith('/notify'))?.body).toContain(`"${nrp}"`);
});

test('a refused token leaves nothing behind but the reason', async ({ page, open, sandbox }) => {
  sandbox.reply(`POST ${siteApi}/validate`, (c) => c.json({ message: 'Sesi berakhir' }, 401));
  await open({ nrp: '12345' });
  await expect(page.getByRole('alert')).toHaveText('Sesi berakhir');
  expect(await page.evaluate('localStorage.getItem("userToken")')).toBeNull();
  // Clearing localStorage is not enough; the phone must have been asked to remove its traces too.
  expect(await askedOf(page)).toContain('remove traces');
});

/**
 * Apart from the error, these come with a status of success, so a check of the status alone would
 * let them through to the code that reads the data.
 */
const oddReplies: Record<string, Handler> = {
  'an error': (c) => c.json({ message: 'rusak' }, 500),
  nothing: (c) => c.body(null, 204),
  'a web page': (c) => c.html('<html><body>Login Wi-Fi</body></html>'),
  'an empty record': (c) => c.json({}),
  'a list': (c) => c.json([null, 1, 'x']),
  'a list of nonsense': (c) => c.json({ status: 'success', data: [null, 1, { name: 7 }] }),
};
for (const [what, handler] of Object.entries(oddReplies))
  test(`the application starts when every server answers with ${what}`, async ({ page, open, sandbox }) => {
    const failures: Error[] = [];
    page.on('pageerror', (failure) => failures.push(failure));
    // Replacing the first blank puts the host between method and path, which gives the full
    // address that sandbox.reply expects.
    for (const call of [
      'GET /general-service/domains',
      'GET /general-service/sites',
      'POST /notify-service/users/check-version',
    ])
      sandbox.reply(call.replace(' ', ` ${central}`), handler);
    sandbox.reply(`POST ${siteApi}/validate`, handler);
    await open({ nrp: '12345' });
    await expect(page.getByRole('button', { name: 'LOGIN' })).toBeVisible();
    await expect(page.getByRole('alert')).not.toBeEmpty();
    expect(failures).toEqual([]);
  });

test('the site list of an earlier start serves while the general service is down', async ({ page, open, sandbox }) => {
  await open();
  await expect(page.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  sandbox.reply(`GET ${central}/general-service/sites`, (c) => c.text('oops', 500));
  await page.reload();
  await expect(page.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  // The count comes from the list fetched by the first start, as the second request for it failed.
  expect(await page.evaluate('app.getState().sites.length')).toBe(22);
});

test('odd entries cost nothing but themselves, unless a site has no name', async ({ page, open, sandbox }) => {
  const domain = { feature: 'Chatbot Service', domain: 'https://chat.example' };
  sandbox.reply(`GET ${central}/general-service/domains`, (c) =>
    c.json({ status: 'success', data: [{ feature: 7 }, domain, null] }),
  );
  const offer = (sites: unknown[]) =>
    sandbox.reply(`GET ${central}/general-service/sites`, (c) => c.json({ status: 'success', data: sites }));
  const names = () => page.evaluate('app.getState().sites.map(({ name }) => name)');
  offer([{ name: 'BARU' }, { name: 'VUK', apiUrl: {} }]);
  await open();
  // The entry with a number as feature and the null are dropped one by one, and the good one
  // between them stays.
  await expect.poll(() => page.evaluate('app.getState().domains')).toContainEqual(domain);
  await expect.poll(names).toEqual(['BARU', 'VUK']);
  offer([null, { name: 'VUK' }]); // every position behind it would be another site's
  await page.reload();
  await expect(page.getByRole('button', { name: 'LOGIN' })).toBeVisible();
  // Dropping just the null would move VUK from position 1 to position 0. The new list is therefore
  // refused as a whole and the one from the earlier start remains.
  expect(await names()).toEqual(['BARU', 'VUK']);
});

test('every page opens by its name', async ({ page, open }) => {
  test.slow();
  const failures: Error[] = [];
  page.on('pageerror', (failure) => failures.push(failure));
  await open({ nrp: '12345' });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // Home lies beneath the opened page, so several headings may match, while toBeVisible accepts a
  // single element. The locator is evaluated afresh on each use and so serves for all pages in the
  // loop.
  const content = page.getByRole('heading').or(page.getByRole('timer')).last(); // the stopwatch has no title
  const without = ['AuthLoading', 'PPOBPurchase']; // the start leads on at once, and nothing can't be bought
  for (const { name } of routes.filter(({ name }) => !without.includes(name))) {
    await page.evaluate(`navigation.resetRoot({ routes: [{ name: 'Home' }, { name: ${JSON.stringify(name)} }] })`);
    await expect(content).toBeVisible();
  }
  expect(failures).toEqual([]);
});
