/*
 * Drives the audit history screen and its detail page in a browser while a sandbox answers for the
 * audit service. Each test sets replies with `sandbox.reply`, opens the app as user 52066, acts on
 * the page, then checks the screen or the requests gathered in `sandbox.received`. A later reply
 * for the same route takes over from the earlier one, so it has to be set before the step that
 * triggers the request.
 */
import type { Page } from '@playwright/test';
import { settings } from '../../src/config/settings.ts';
import { button, expect, openPage, pressBack, settle, test } from '../journey.ts';

const service = `${settings.audits.root}/mobile`;
const chooseMlu = (page: Page) => page.getByRole('tab', { name: 'MLU' }).click();
const cards = (page: Page) => button(page, /Lihat detail audit$/);

/**
 * Drags 200 pixels downwards, from y 400 to y 600, to make the screen load again. The page has to
 * settle first, or the drag could start on a list that is still moving.
 */
async function pullDown(page: Page) {
  await settle(page);
  await page.mouse.move(180, 400);
  await page.mouse.down();
  await page.mouse.move(180, 600);
  await page.mouse.up();
}

test('both types come page by page, none missing and none twice, and each keeps its rows', async ({
  page,
  open,
  sandbox,
}) => {
  for (const type of ['mlc', 'mlu'])
    sandbox.reply(`GET ${service}/${type}-history`, (c) => {
      // Pages count from 1. Page 3 starts at row 20, so its slice holds the last 5 of the 25 rows.
      const from = (Number(c.req.query('page')) - 1) * 10;
      const data = Array.from({ length: 25 }, (_, n) => ({ id: n, employee: { name: `${type} ${n + 1}.` } }));
      return c.json({ data: data.slice(from, from + 10), meta: { totalPage: 3 } });
    });
  // Cuts each address down to type and page: one ending in `mlc-history?page=2&limit=10` becomes
  // `mlc 2&limit=10`. Requests to other services drop out.
  const asked = () =>
    sandbox.received.flatMap(({ url }) => (url.startsWith(service) ? url.replace(/.*(ml.)-.*page=/, '$1 ') : []));
  async function readAll(type: string) {
    for (let n = 1; n <= 25; n++) {
      const name = page.getByText(`${type} ${n}.`, { exact: true });
      await expect(() => name.scrollIntoViewIfNeeded()).toPass(); // fails while the list draws the row anew
      await expect(name).toHaveCount(1);
    }
  }

  await open({ nrp: '52066' });
  await openPage(page, 'MDPHistory');
  await readAll('mlc');
  const mlc = ['1', '2', '3'].map((n) => `mlc ${n}&limit=10`);
  expect(asked()).toEqual(mlc);
  await chooseMlu(page);
  await readAll('mlu');
  // Page 1 of this type is expected twice, pages 2 and 3 once. The comparison is exact, so a
  // change in when the tab loads shows up here.
  const mlu = ['1', '1', '2', '3'].map((n) => `mlu ${n}&limit=10`);
  expect(asked()).toEqual([...mlc, ...mlu]);

  sandbox.reply(`GET ${service}/mlc-history`, (c) => c.json({}, 500));
  // The wait starts before the click, since a quick response would otherwise be missed.
  const failed = page.waitForResponse((response) => response.status() === 500);
  await page.getByRole('tab', { name: 'MLC' }).click();
  await failed;
  await expect(page.getByText('mlc 1.', { exact: true })).toBeVisible();
  await expect(page.getByText('Gagal memuat data')).toBeHidden();
  // The return to the first tab asked for page 1 again and failed, yet the rows stayed and no
  // error appeared.
  expect(asked()).toEqual([...mlc, ...mlu, mlc[0]]);
});

test('an audit opens in full, and the way back loads the newest', async ({ page, open, sandbox }) => {
  await open({ nrp: '52066' });
  await openPage(page, 'MDPHistory');
  await expect(cards(page).first()).toContainText('Audit: Belum diaudit');
  await button(page, /^Andi Pratama.*Audit: Jum, 30 Jan 2026.*Not Eligible/).click();
  await expect(page.getByText('Detail MLC')).toBeVisible();
  for (const text of ['87.0%', '8', '15 bln', '1B — Mekanik Pemula', 'Jumat, 16 Januari 2026, 07:05', '#03'])
    await expect(page.getByText(text, { exact: true })).toBeVisible();
  await expect(page.getByText('Memiliki SP').locator('..')).toHaveText(/Ya$/);
  const question = sandbox.received.find(({ url }) => url === `${service}/mlc-audits/mlc-124`);
  expect(question?.headers).toMatchObject({ 'x-client-id': settings.audits.clientId });

  sandbox.reply(`GET ${service}/mlc-history`, (c) => c.json({ data: null }));
  await pressBack(page);
  await expect(page.getByText('Belum ada riwayat MLC')).toBeVisible();
});

test('a failure is told in the words of the service', async ({ page, open, sandbox }) => {
  sandbox.reply(`GET ${service}/mlu-history`, (c) => c.json({ success: false, message: 'Audit sedang dihitung' }));
  await open({ nrp: '52066' });
  await openPage(page, 'MDPHistory');
  await chooseMlu(page);
  await expect(page.getByRole('alert')).toHaveText(/Gagal memuat data.*Audit sedang dihitung/);

  // Hands the request on to the next handler, which ends the failing reply set above.
  sandbox.reply(`GET ${service}/mlu-history`, (_, next) => next());
  await pullDown(page);
  await cards(page).nth(1).click();
  await expect(page.getByText('Detail MLU')).toBeVisible();
  await expect(page.getByText('87.0%')).toBeVisible();

  sandbox.reply(`GET ${service}/mlu-audits/mlu-124`, (c) => c.json({ message: 'Audit dicabut' }, 410));
  await pullDown(page);
  await expect(page.getByRole('alert')).toHaveText(/Tidak dapat memuat detail.*Audit dicabut/);
});
