/*
 * Requests for goods are decided item by item and saved with one PUT to a service of their own;
 * the last test covers a second list, whose entries open as links. Most tests start at the home
 * tile through `openRequest`, choose per item, press "Simpan" and then look at the alert, the list
 * and what the service received. Replies held back keep a save unfinished while the approver
 * presses again, leaves or returns.
 */
import type { Page } from '@playwright/test';
import { settings } from '../../src/config/settings.ts';
import { askedOf, button, confirmAlert, expect, expectPage, heldBack, openPage, publicApi, test } from '../journey.ts';

const service = `https://${settings.siteHostLabels.goodsRequests}.tvo-vuk.alt/rkb/v1`;
const item = (page: Page, name: string) => page.getByRole('group', { name });

async function openRequest(page: Page) {
  // The tile counts 1 waiting request, so there is a single "Detail" to press.
  await button(page, 'List RKB, 1 menunggu').click();
  await button(page, 'Detail').click();
}

test('a request is decided item by item, once, and goes on to the next approver', async ({ page, open, sandbox }) => {
  await open({ nrp: '20871' });
  await openRequest(page);
  const [radio, lamp] = [item(page, 'Radio HT'), item(page, 'Lampu sorot')];
  await expect(radio.getByRole('radio', { name: 'Pending' })).toBeChecked();
  await expect(radio.getByRole('textbox', { name: 'Alasan' })).toHaveValue('');
  // An item that is not this approver's to decide is shown without any choice.
  await expect(item(page, 'Tenda').getByRole('radio')).toHaveCount(0);
  await radio.getByRole('radio', { name: 'Approved' }).click();
  await lamp.getByRole('radio', { name: 'Rejected' }).click();
  await lamp.getByRole('textbox', { name: 'Alasan' }).fill('Stok masih ada');

  sandbox.reply(`PUT ${service}/approval`, (c) => c.json({ message: 'Server sibuk' }, 500));
  // The wait is set up before the press, so the line can not slip by. The server's message takes
  // the place of the status number in it.
  const told = page.waitForEvent('console', (line) => line.text().startsWith('Error approving data:'));
  await button(page, 'Simpan').click();
  expect((await told).text()).toBe('Error approving data: Error: HTTP error! status: Server sibuk');
  await expect(button(page, 'Simpan')).toBeEnabled();
  // A failed save keeps what was chosen, so the approver can simply press "Simpan" again.
  await expect(lamp.getByRole('radio', { name: 'Rejected' })).toBeChecked();

  const { handler, release } = heldBack();
  sandbox.reply(`PUT ${service}/approval`, handler);
  // The reply is held back, so the second click of the two falls on a save that is still under
  // way.
  await button(page, 'Simpan').dblclick();
  await expect(button(page, 'Simpan')).toBeDisabled();
  release();
  await confirmAlert(page, 'Sukses', 'Berhasil approve rkb');
  await expectPage(page, 'HomeTab');
  await expect(button(page, 'RKB, 1 menunggu')).toBeVisible();
  await expect(button(page, 'List RKB, 1 menunggu')).toBeHidden();

  const sent = sandbox.received.filter(({ method }) => method === 'PUT');
  // One PUT was refused and one accepted; the double click has added none.
  expect(sent).toHaveLength(2);
  expect(sent[1]?.headers).not.toHaveProperty('authorization');
  // A random UUID of version 4: the third group starts with 4, the fourth with 8, 9, a or b. The
  // value is new each time, so its form alone can be checked.
  const id = expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  // All three items go up, also the last, for which nothing was chosen. An empty reason is sent as
  // "-", while a rejection carries the text that was typed.
  expect(JSON.parse(sent[1]?.body ?? '')).toEqual({
    id: 'RKB-0412',
    level: 'SH',
    nama_appv: 'Rahmat Hidayat',
    nrp_appv: '20871',
    posisi_appv: 'Group Leader Produksi',
    data_items: [
      { id, id_item: '412-1', kuantitas: 4, alasan: '-', status: 'Approved' },
      { id, id_item: '412-2', kuantitas: 6, alasan: 'Stok masih ada', status: 'Rejected' },
      { id, id_item: '412-3', kuantitas: 1, alasan: '-', status: 'Pending' },
    ],
  });
  // The next approver is asked for his list. The approved item has moved on to SM, the rejected
  // one stays with SH's answer. If the request were not in the list, `items` would be undefined
  // and the comparison would fail.
  const { items } = sandbox.site.goodsWaitingFor('17052').find((request) => request.id === 'RKB-0412') ?? {};
  expect(items?.map(({ status }) => status)).toEqual(['Waiting Approval SM', 'Rejected SH', 'Waiting Approval SM']);
});

test('whoever goes back while a request is saved stays in the list, which knows of it', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ nrp: '20871' });
  await openRequest(page);
  // Both open items are decided, so nothing is left for this approver and the request can leave
  // the list.
  for (const name of ['Radio HT', 'Lampu sorot'])
    await item(page, name).getByRole('radio', { name: 'Approved' }).click();
  const { handler, release } = heldBack();
  sandbox.reply(`PUT ${service}/approval`, handler);
  await button(page, 'Simpan').click();
  await button(page, 'Back').click();
  await expect(button(page, 'Detail')).toBeVisible();
  // The save succeeds with the list already open: it must drop the request there and not lead on
  // to the home page.
  release();
  await confirmAlert(page, 'Sukses');
  await expect(button(page, 'Detail')).toBeHidden();
  await expectPage(page, 'ListRkb');
});

test('a request opened again while it is saved offers what is left to decide, and a failure is told', async ({
  page,
  open,
  sandbox,
}) => {
  const [refusal, success] = [heldBack((c) => c.json({ message: 'Server sibuk' }, 500)), heldBack()];
  await open({ nrp: '20871' });
  await openRequest(page);
  // The same steps run twice, first with a save that fails, then with one that succeeds. The
  // failure must leave everything as it was, or the second round could not choose again.
  for (const { handler, release } of [refusal, success]) {
    sandbox.reply(`PUT ${service}/approval`, handler);
    await item(page, 'Radio HT').getByRole('radio', { name: 'Approved' }).click();
    await button(page, 'Simpan').click();
    await button(page, 'Back').click();
    await button(page, 'Detail').click();
    // Opened again, the page shows what the service holds and not the choice that is still being
    // saved. "Simpan" stays disabled until the answer is there, so the item can not be sent twice.
    await expect(item(page, 'Radio HT').getByRole('radio', { name: 'Pending' })).toBeChecked();
    await expect(button(page, 'Simpan')).toBeDisabled();
    release();
    await confirmAlert(page, handler === refusal.handler ? 'Oops!' : 'Sukses');
    await expect(button(page, 'Simpan')).toBeEnabled();
  }
  // Now the item is decided and offers no choice any more, while the lamp still waits, which keeps
  // the request open.
  await expect(item(page, 'Radio HT').getByRole('radio')).toHaveCount(0);
});

test('links and offers open outside; a request that does not load can be left or asked for again', async ({
  page,
  open,
  sandbox,
}) => {
  const lampiran = 'https://files.example/penawaran.pdf';
  sandbox.reply(`GET ${service}/form/itemDetail`, (c) => c.text('oops', 500));
  await open({ nrp: '20871' });
  await openRequest(page);
  await button(page, 'Back').click();
  await expectPage(page, 'ListRkb');
  await button(page, 'Detail').click();
  // An empty list is not an error, but it too can be asked for again.
  sandbox.reply(`GET ${service}/form/itemDetail`, (c) => c.json({ data: [] }));
  await button(page, 'Retry').click();
  await expect(page.getByText('No data')).toBeVisible();
  sandbox.reply(`GET ${service}/form/itemDetail`, (c) =>
    c.json({
      data: [
        {
          data_items: [
            { id: 1, nama_barang: 'Tenda', lampiran, ref_link: 'market://details?id=tenda' },
            { id: 2, nama_barang: 'Kipas', lampiran: `${lampiran}?v=2`, ref_link: null },
            { id: 3, nama_barang: 'Meja', lampiran: null },
          ],
        },
      ],
    }),
  );
  await button(page, 'Retry').click();
  await button(page, 'pdf').click();
  expect(await askedOf(page)).toContain(`link: ${lampiran}`);
  await item(page, 'Tenda').getByRole('link').click();
  await confirmAlert(page, "Don't know how to open this URL: market://details?id=tenda");
  // An item without a link shows "..." and can not be pressed.
  await expect(item(page, 'Kipas').getByRole('link', { name: '...', exact: true })).toBeDisabled();
  await expect.poll(() => sandbox.received.some(({ url }) => url === `${lampiran}?v=2`)).toBe(true); // as a picture
});

test('requests that the site lists open on their own pages', async ({ page, open, sandbox }) => {
  const url = 'https://rkb.example/RKB-1';
  // The number 7 comes without quotes, as a number, and is shown in brackets after the name.
  sandbox.reply(`GET ${publicApi}/listAppvRKB`, (c) => c.json([{ no_document: 'RKB-1', nama: 'Ana', nrp: 7, url }]));
  await open({ nrp: '20871' });
  await openPage(page, 'ApprovalRkb');
  for (const text of ['Site VUK', 'RKB-1', 'Ana (7)']) await expect(page.getByRole('main').last()).toContainText(text);
  await button(page, 'Open').click();
  expect(await askedOf(page)).toContain(`link: ${url}`);
  // The list is asked for with the approver's own number.
  expect(sandbox.received.some(({ url }) => url === `${publicApi}/listAppvRKB?nrp=20871`)).toBe(true);
});
