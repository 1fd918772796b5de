/*
 * Follows the PPOBProductList page from a typed number to its operator, from there to the
 * products, and on to the purchase. The operator comes from an inquiry or, if that gives no codes,
 * from the first digits, and its code selects the products. Requests overlap in several tests, and
 * an answer to an older number or a page already left must have no effect. What the sandbox
 * received shows how often the page asked and with which values.
 */
import type { Page } from '@playwright/test';
import type { startSandbox } from '../../sandbox/server.ts';
import { button, confirmAlert, expect, expectPage, heldBack, openPage, pressBack, pull, test } from '../journey.ts';
import { openWallet, walletApi } from './openWallet.ts';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

const operator = `GET ${walletApi}/inquiry/operator`;
const products = `GET ${walletApi}/catalog/products`;

/** What has been asked for by this path, each by its query. */
const askedOf = ({ received }: Sandbox, path: string) =>
  received
    .map(({ url }) => new URL(url))
    .filter(({ pathname }) => pathname.endsWith(path))
    .map(({ searchParams }) => Object.fromEntries(searchParams));
/**
 * Codes in the order of the requests, so a repeated or superfluous request shows up as well.
 */
const codesAsked = (sandbox: Sandbox) => askedOf(sandbox, '/catalog/products').map(({ providerCode }) => providerCode);

const numberField = (page: Page) => page.getByRole('textbox', { name: 'Masukkan nomor pelanggan / HP' });
const text = (page: Page, words: string) => page.getByText(words, { exact: true });

async function openType(page: Page, name: string) {
  await openWallet(page, 'PPOBProductList', { productType: { id: `type-${name}`, name } });
  await expectPage(page, 'PPOBProductList');
}

test('phone credit, from the wallet to its confirmation', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await openWallet(page);
  await button(page, 'Pulsa').click();
  await expect(text(page, 'Masukkan Nomor HP')).toBeVisible();
  // Two digits are too few to ask about: the list of operator inquiries at the end has no entry
  // for them.
  await numberField(page).pressSequentially('08');
  await expect(text(page, 'Tidak Ada Produk')).toBeVisible();
  // The number is typed key by key, yet a single inquiry follows, for the finished entry. Its
  // hyphens and closing space are passed on unchanged.
  await numberField(page).pressSequentially('12-3456-7890 ', { delay: 40 });
  await expect(text(page, 'Mendeteksi Operator')).toBeVisible();
  await expect(text(page, 'Telkomsel')).toBeVisible();

  const credit = button(page, /^25.000 Rp26.000 Telkomsel 25.000/);
  // A double press must open the purchase once, or the single step back below would not reach the
  // list.
  await credit.dblclick();
  await expectPage(page, 'PPOBPurchase');
  // Given as a string, the expression runs in the page, where navigation is a global that the
  // test's own types don't know.
  expect(await page.evaluate('navigation.getCurrentRoute().params')).toEqual({
    product: expect.objectContaining({ code: 'TSEL25', price: 26_000 }),
    customerNumber: '0812-3456-7890 ',
    productType: { id: 'type-pulsa', name: 'pulsa' },
  });
  await pressBack(page);
  await expectPage(page, 'PPOBProductList');
  await expect(credit).toBeVisible();
  expect(askedOf(sandbox, '/inquiry/operator')).toEqual([{ phone: '0812-3456-7890 ' }]);
  // One request in all, so coming back from the purchase did not load the products again.
  expect(askedOf(sandbox, '/catalog/products')).toEqual([
    { page: '1', perPage: '100', productTypeId: 'type-pulsa', providerCode: 'TSEL' },
  ]);
});

test('what arrives late for an earlier number changes nothing', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await openType(page, 'data');
  const late = heldBack();
  sandbox.reply(operator, late.handler);
  await numberField(page).fill('0812000');
  // The first inquiry must have reached the held reply before the usual one is restored, or it
  // would be answered at once.
  await expect.poll(() => askedOf(sandbox, '/inquiry/operator')).toHaveLength(1);
  sandbox.reply(operator, (_, next) => next());
  // Now the products of the second number are held back too, so the third number has two late
  // answers to withstand: an operator and a product list.
  const lateProducts = heldBack();
  sandbox.reply(products, lateProducts.handler);
  await numberField(page).fill('0817000');
  await expect(text(page, 'XL')).toBeVisible();
  await expect.poll(() => codesAsked(sandbox)).toEqual(['XL']);
  sandbox.reply(products, (_, next) => next());
  await numberField(page).fill('0855000');
  await expect(text(page, 'XL')).toBeHidden();

  late.release();
  lateProducts.release();
  await expect(button(page, /Indosat Data 5 GB/)).toBeVisible();
  await page.waitForTimeout(200);
  // The pattern fits the 5 GB product of any operator, so a count of one shows that no late list
  // was added.
  await expect(button(page, / Data 5 GB/)).toHaveCount(1);
  await expect(text(page, 'Indosat')).toBeVisible();
  // TSEL is missing, because the late operator answer led to no request for products.
  expect(codesAsked(sandbox)).toEqual(['XL', 'ISAT']);
});

test('without a word of the service, the first digits tell the operator', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await openType(page, 'pulsa');
  sandbox.reply(operator, (c) => c.json({ message: 'Sedang penuh' }, 500));
  // No operator is known by these digits, and the service fails, so neither way gives a result.
  await numberField(page).fill('021555');
  await expect(text(page, 'Operator Tidak Ditemukan')).toBeVisible();
  // An answer with codes takes precedence over the digits: the name shown is the service's, and
  // the code SMART selects the products.
  sandbox.reply(operator, (c) => c.json({ data: { provider: { name: 'Kota' }, codes: [{ code: 'SMART' }] } }));
  await pull(page);
  await expect(text(page, 'Kota')).toBeVisible();
  await expect(button(page, /Smartfren 25.000/)).toBeVisible();

  // A name without codes is not enough. The digits decide, and +62 851 leads to by.U instead of
  // the name in the answer.
  sandbox.reply(operator, (c) => c.json({ data: { name: 'Telkomsel' } }));
  sandbox.reply(products, (c) => c.json({}, 500));
  await numberField(page).fill('+62 851');
  await expect(text(page, 'by.U')).toBeVisible();
  await expect(text(page, 'Tidak Ada Produk')).toBeVisible();
  sandbox.reply(products, (_, next) => next());
  await pull(page);
  await expect(button(page, /by.U 25.000/)).toBeVisible();
  // A failed refresh keeps the products already shown, whereas the failed first load had none to
  // keep.
  sandbox.reply(products, (c) => c.json({}, 500));
  await pull(page);
  // BYU is asked for three times: the failed first load, the refresh that worked and the one that
  // failed.
  await expect.poll(() => codesAsked(sandbox)).toEqual(['SMART', 'BYU', 'BYU', 'BYU']);
  await page.waitForTimeout(200);
  await expect(button(page, /by.U 25.000/)).toBeVisible();
  // Two entries and the refresh without a known operator make three. The refreshes after by.U was
  // found ask for products alone.
  expect(askedOf(sandbox, '/inquiry/operator')).toHaveLength(3);
});

test('a type without a layout of its own asks about the customer first', async ({ page, open, sandbox }) => {
  const inquiry = `POST ${walletApi}/inquiry/pln`;
  // The nominal is a string here and the price a number; the button must show both as amounts.
  sandbox.reply(products, (c) => c.json({ data: [{ id: 'p1', code: 'L1', nominal: '20000', price: 21_500 }] }));
  await open({ nrp: '12345' });
  await openType(page, 'listrik-desa');
  const product = button(page, /^20.000 Rp21.500/);
  await product.click();
  await confirmAlert(page, 'Perhatian', 'Masukkan nomor pelanggan terlebih dahulu');
  await numberField(page).fill('14028837465');
  sandbox.reply(inquiry, (c) => c.json({ message: 'Meter tidak dikenal.' }, 400));
  await product.click();
  await confirmAlert(page, 'Error', 'Meter tidak dikenal.');

  const { handler, release } = heldBack((c) => c.json({ data: { data: { name: 'BUDI' } } }));
  sandbox.reply(inquiry, handler);
  await product.click();
  await expect(page.getByRole('dialog', { name: 'Memproses inquiry...' })).toBeVisible();
  // Leaves while the inquiry is still out. Its answer comes after the catalogue has been opened
  // anew with the number 7 and must not lead to a purchase for the old number.
  await pressBack(page);
  await expectPage(page, 'Murvex');
  await page.evaluate("navigation.navigate('PPOBProductList', { productType: { id: '', name: 'listrik-desa' } })");
  await numberField(page).fill('7');
  release();
  await product.click();
  await expectPage(page, 'PPOBPurchase');
  // The purchase belongs to the new number, and the payload is the inner data object of the
  // answer.
  expect(await page.evaluate('navigation.getCurrentRoute().params')).toMatchObject({
    customerNumber: '7',
    inquiryPayload: { name: 'BUDI' },
  });

  await pressBack(page);
  const late = heldBack((c) => c.json({ data: {} }));
  sandbox.reply(inquiry, late.handler);
  await product.click();
  await numberField(page).fill('78'); // by a keyboard that is still open
  // The answer is for 7 while the field now says 78, so the dialog closes and the page stays where
  // it is.
  late.release();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.waitForTimeout(200);
  await expectPage(page, 'PPOBProductList');
});

test('back from the catalogue, the wallet names the organisation whose balance it shows', async ({
  page,
  open,
  sandbox,
}) => {
  const names = (name: string) => expect(text(page, name)).toHaveCount(2); // above the page and on the card
  const visitCatalogue = async () => {
    await button(page, 'Pulsa').click();
    await expect(numberField(page)).toBeVisible();
    await pressBack(page);
  };
  await open({ nrp: '35118' });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // Sets another organisation in the running application, which the wallet takes up in its heading
  // after a visit to the catalogue.
  await page.evaluate("app.setState({ userData: { nrp: '35118', organizationId: 'org-kopkar' } })");
  await openPage(page, 'Murvex');
  await names('Tarvo Site VUK');
  await visitCatalogue();
  await names('Koperasi Karyawan Tarvo');

  const organizations = [{ id: 'org-vuk', name: 'Tarvo Site VUK' }];
  sandbox.reply(`GET ${walletApi}/me/organizations`, (c) => c.json({ data: { organizations } }));
  // Makes the application act as if it had come back into view, upon which it fetches the
  // organisations again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await names('Tarvo Site VUK');
  await visitCatalogue();
  // The new list no longer has org-kopkar, so a general name stands in, while the balance is still
  // requested for that organisation.
  await expect(text(page, 'Murvex Wallet')).toBeVisible();
  expect(sandbox.received.findLast(({ url }) => url.endsWith('/employee-wallet'))?.headers).toMatchObject({
    'x-organization-id': 'org-kopkar',
  });
});
