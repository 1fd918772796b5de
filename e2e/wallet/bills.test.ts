/*
 * Buys tokens and pays bills in the wallet, from the entry of a number to the page of the
 * transaction. A check of the number comes first, its result is shown, and the payment then sends
 * that result along with the product. The helpers press the paying buttons twice, and the tests
 * compare what the sandbox received, so a doubled order would be noticed. Other tests change the
 * entries or let requests fail in between, to see when a result is dropped and when it is kept.
 */
import type { Page } from '@playwright/test';
import type { startSandbox } from '../../sandbox/server.ts';
import { productOf } from '../../sandbox/wallet/catalogue.ts';
import { button, confirmAlert, expect, expectPage, heldBack, pressBack, pull, settle, test } from '../journey.ts';
import { openWallet, walletApi } from './openWallet.ts';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

const order = `POST ${walletApi}/transactions`;

/** What has been sent to this path, each time by its body. */
const sentTo = ({ received }: Sandbox, path: string) =>
  received.filter(({ method, url }) => method === 'POST' && url.endsWith(path)).map(({ body }) => JSON.parse(body));

/**
 * Looks for the whole text within the page's main part, so a longer text that contains the words
 * is no match.
 */
const text = (page: Page, words: string) => page.getByRole('main').getByText(words, { exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const openType = (page: Page, name: string) =>
  openWallet(page, 'PPOBProductList', { productType: { id: `type-${name}`, name } });

async function chooseProduct(page: Page, box: string | RegExp, search: string, product: string | RegExp) {
  await button(page, box).click();
  await page.getByRole('searchbox').fill(search);
  const sheet = page.getByRole('dialog', { name: 'Pilih' });
  // Waits until the search has narrowed the list to one entry. The \D keeps a count such as 11
  // from passing for 1, so a caller must give a search that fits a single product.
  await expect(sheet).toContainText(/\D1 \w+ tersedia/);
  await sheet.getByRole('button', { name: product }).click();
  await expect(sheet).toBeHidden();
}

/**
 * Both presses are double on purpose, and still one order may go out. The question may be a part
 * of the dialog's text, such as the amount alone.
 */
async function pay(page: Page, question: string) {
  await button(page, 'Bayar Sekarang').dblclick();
  const dialog = page.getByRole('alertdialog', { name: 'Konfirmasi Pembayaran' });
  await expect(dialog).toContainText(question);
  await dialog.getByRole('button', { name: 'Bayar', exact: true }).dblclick();
}

test.beforeEach(({ open }) => open({ nrp: '12345' }));

test('a token is bought from the home of the wallet, read out, and has left the balance', async ({ page, sandbox }) => {
  await openWallet(page);
  await expect(text(page, 'Rp300.000')).toBeVisible();
  await button(page, 'PLN Prabayar').click();
  // Spaces and hyphens may be typed; the inquiry and the order further down carry the bare digits
  // 14028837465.
  await field(page, 'Nomor Meter / ID Pelanggan').fill('1402 8837-465');
  await button(page, 'Cek Meteran').dblclick();
  await expect(text(page, 'BUDI SANTOSO')).toBeVisible();
  // A known meter is not enough to pay: a product has to be chosen too.
  await expect(button(page, 'Bayar Sekarang')).toBeHidden();

  await chooseProduct(page, 'Pilih nominal token', '50.000', /^Token Rp50\.000/);
  // Once a token is chosen, the button that opens the list bears its name, so the second choice is
  // made through the first.
  await chooseProduct(page, /^Token Rp50\.000/, '100.000', /^Token Rp100\.000/);
  await pay(page, 'Beli token PLN Rp101.500 untuk meter 14028837465?');
  await expectPage(page, 'PPOBTransactionDetail');
  // The token comes some time after the order, hence the longer wait.
  await expect(text(page, 'Nomor Token')).toBeVisible({ timeout: 15_000 });
  await expect(page.getByText(/^(\d{4}-){4}\d{4}$/)).toBeVisible();
  await pressBack(page);
  await expectPage(page, 'Murvex');
  // Rp300.000 less Rp101.500 leaves Rp198.500, and the wallet shows it without being reloaded by
  // the test.
  await expect(text(page, 'Rp198.500')).toBeVisible();

  expect(sentTo(sandbox, '/inquiry/pln')).toEqual([{ customerNumber: '14028837465' }]);
  expect(sentTo(sandbox, '/transactions')).toEqual([
    {
      productId: 'product-pln100',
      customerNumber: '14028837465',
      customerName: 'BUDI SANTOSO',
      inquiryPayload: { name: 'BUDI SANTOSO', meter_no: '14028837465', segment_power: 'R1/1300VA' },
    },
  ]);
  // The number is remembered under the employee's nrp and the type, so the key contains both.
  expect(await page.evaluate(() => localStorage.getItem('ppob:savedNumbers:12345:pln'))).toBe('["14028837465"]');
});

// Each case gives what is typed, the inquiry it must cause, the amounts on the page, the question
// and the fields of the order. The amount to pay is the bill with its fee, for example Rp242.500 +
// Rp2.500 = Rp245.000. A choice is given just for pdam, as the other two types come with their
// product already set. For bpjs the months go out as the number 3 in the inquiry but as the text
// '3' in the order.
for (const { type, choice, fields, asked, shown, question, sent } of [
  {
    type: 'pln-postpaid',
    fields: { 'ID Pelanggan PLN': '523011874460' },
    asked: { customerNumber: '523011874460', productCode: 'PLNPASCA' },
    shown: ['Rp242.500', 'Rp2.500', 'Rp245.000', 'Tagihan #2'],
    question: 'Bayar tagihan PLN Rp245.000 untuk 523011874460?',
    sent: { productId: 'product-plnpasca', inquiryPayload: { tr_name: 'SUTRISNO', desc: { daya: 900 } } },
  },
  {
    type: 'pdam',
    choice: { field: 'Pilih wilayah PDAM', product: 'PDAM Tirta Mandiri' },
    fields: { 'Nomor Pelanggan': '02301455' },
    asked: { customerNumber: '02301455', productCode: 'PDAMMANDIRI' },
    shown: ['Rp87.500', 'Rp90.000'],
    question: 'Bayar tagihan PDAM Rp90.000 untuk 02301455?',
    sent: { productId: 'product-pdammandiri' },
  },
  {
    type: 'bpjs',
    fields: { 'Nomor BPJS (11 digit)': ' 0001894455088 ', 'Jumlah Bulan': '3' },
    asked: { customerNumber: '0001894455088', productCode: 'BPJSKES', period: 3 },
    shown: ['BPJS Kesehatan', 'Rp105.000', 'Rp107.500'],
    question: 'Bayar tagihan BPJS Rp107.500 untuk 0001894455088?',
    sent: { productId: 'product-bpjskes', period: '3' },
  },
])
  test(`a bill of the type ${type} is asked for and paid with its fee`, async ({ page, sandbox }) => {
    await openType(page, type);
    if (choice) await chooseProduct(page, choice.field, choice.product, choice.product);
    for (const [name, entry] of Object.entries(fields)) await field(page, name).fill(entry);
    await button(page, 'Cek Tagihan').click();
    // The same words can stand on the page more than once, and last() keeps the locator to a
    // single element.
    for (const words of ['SUTRISNO', ...shown]) await expect(text(page, words).last()).toBeVisible();
    await pay(page, question);
    await expectPage(page, 'PPOBTransactionDetail');
    await expect(text(page, asked.customerNumber)).toBeVisible();
    expect(sentTo(sandbox, `/inquiry/${type}`)).toEqual([asked]);
    // toMatchObject ignores further fields in the order but not further orders, since the arrays
    // must be equally long.
    expect(sentTo(sandbox, '/transactions')).toMatchObject([
      { customerNumber: asked.customerNumber, customerName: 'SUTRISNO', ...sent },
    ]);
  });

test('what is found belongs to the number, the months and the scheme that were asked for', async ({
  page,
  sandbox,
}) => {
  const inquiry = `POST ${walletApi}/inquiry/bpjs`;
  const found = text(page, 'SUTRISNO');
  const ask = () => button(page, 'Cek Tagihan').click();
  await openType(page, 'bpjs');
  await field(page, 'Nomor BPJS (11 digit)').fill('0001894455088');

  const late = heldBack();
  sandbox.reply(inquiry, late.handler);
  await ask();
  await expect(page.getByRole('dialog', { name: 'Mengecek tagihan...' })).toBeVisible();
  // The months change while the inquiry for the old ones is still out, so its answer may close the
  // dialog but must not show a bill.
  await field(page, 'Jumlah Bulan').fill('12');
  const answer = page.waitForResponse('**/inquiry/bpjs');
  late.release();
  await answer;
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(found).toBeHidden();
  sandbox.reply(inquiry, (_, next) => next());

  // Each change is made on a bill that has just been found and must remove it. Even a space added
  // to the number counts as a change, and so does pulling to refresh.
  for (const change of [
    () => field(page, 'Jumlah Bulan').fill('1'),
    () => field(page, 'Nomor BPJS (11 digit)').fill('0001894455088 '),
    () => chooseProduct(page, /^BPJS Kesehatan/, 'pmi', /^BPJS/),
    async () => {
      await text(page, 'Pilih Produk').scrollIntoViewIfNeeded();
      await pull(page);
    },
  ]) {
    await ask();
    await expect(found).toBeVisible();
    await change();
    await expect(found).toBeHidden();
  }
  await settle(page);
  // The service's own message reaches the user, and there is nothing to pay.
  sandbox.reply(inquiry, (c) => c.json({ message: 'Peserta tidak aktif.' }, 400));
  await ask();
  await confirmAlert(page, 'Error', 'Peserta tidak aktif.');
  await expect(button(page, 'Bayar Sekarang')).toBeHidden();
});

test('a payment that is refused or never answered leaves the entries and the bill as they were', async ({
  page,
  sandbox,
}) => {
  await openType(page, 'pln');
  await chooseProduct(page, 'Pilih nominal token', 'pln200', /^Token Rp200\.000/);
  await field(page, 'Nomor Meter / ID Pelanggan').fill('14028837465');
  await button(page, 'Cek Meteran').click();

  // A refusal in JSON brings its own message. The 502 after it has none, so the page uses its own
  // words and warns that the order may already be recorded.
  sandbox.reply(order, (c) => c.json({ message: 'Limit habis.', error: 'LIMIT_EXCEEDED' }, 400));
  await pay(page, 'Rp201.500');
  await confirmAlert(page, 'Gagal', 'Limit habis.');

  sandbox.reply(order, (c) => c.text('Bad Gateway', 502));
  await pay(page, 'Rp201.500');
  const failure = page.getByRole('alertdialog', { name: 'Gagal' });
  await expect(failure).toContainText('Transaksi gagal dibuat\n\nPermintaan ini mungkin sudah tercatat.');
  await failure.getByRole('button', { name: 'Tutup' }).click();
  await expect(field(page, 'Nomor Meter / ID Pelanggan')).toHaveValue('14028837465');
  await expect(text(page, 'BUDI SANTOSO')).toBeVisible();

  // Its price has changed, and the meter is still the same.
  const { id, code, nominal } = productOf('PLN200');
  // The product keeps its id and code, so the choice survives the refresh and takes the new price.
  // The meter is not checked again before the next payment, unlike a bpjs bill, which a refresh
  // removes.
  sandbox.reply(`GET ${walletApi}/catalog/products`, (c) => c.json({ data: [{ id, code, nominal, price: 202_000 }] }));
  await pull(page);
  await expect(text(page, 'Rp202.000').last()).toBeVisible();
  sandbox.reply(order, (_, next) => next());
  await pay(page, 'Beli token PLN Rp202.000');
  await expectPage(page, 'PPOBTransactionDetail');
  // One refused, one unanswered and one accepted order: the double presses added none.
  expect(sentTo(sandbox, '/transactions')).toHaveLength(3);
});
