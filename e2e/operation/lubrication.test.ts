/*
 * Tests how a lubrication crew books oil and grease issued to units. The helpers follow the order
 * of the form: choose a storage, load the unit's last reading, fill in lubricant and quantity,
 * then confirm the question. Many tests hold back an answer with heldBack, change the page
 * meanwhile and release it, to show that late answers neither get lost nor overwrite newer data. A
 * handler set with sandbox.reply stays until another replaces it, so its place among the steps
 * matters.
 */
import type { Page } from '@playwright/test';
import {
  button,
  choose,
  confirmAlert,
  expect,
  expectPage,
  heldBack,
  openPage,
  pressBack,
  publicApi,
  test,
} from '../journey.ts';

const booking = `${publicApi}/oilgreaseFinish`;
const summary = (page: Page) => page.getByRole('button', { name: 'QUANTITY' });

/**
 * Confirm appears only after a storage has been chosen.
 */
async function chooseStorage(page: Page, storage: string) {
  await button(page, 'Transaksi baru').click();
  await expect(button(page, 'Confirm')).toBeHidden();
  await choose(page, 'STORAGE', storage);
  await button(page, 'Confirm').click();
}

/**
 * The HM button asks for the unit's last reading and gives way to a text box that holds it. The
 * unit must therefore be chosen first.
 */
async function loadReading(page: Page, unit: string, reading: string) {
  await choose(page, 'Code Number', unit);
  await button(page, 'HM').click();
  await expect(page.getByRole('textbox', { name: 'HM' })).toHaveValue(reading);
}

async function fillIn(page: Page, lubricant: string, quantity: string) {
  await choose(page, 'Lubrican Type', lubricant);
  await summary(page).dblclick(); // keys come under the finger, and afterwards other fields
  // The quantity is entered on the form's own keypad, one button per character: "12.5" takes four.
  for (const key of quantity) await button(page, key).click();
  await button(page, 'Enter').dblclick();
  await choose(page, 'Component', 'Engine');
  await choose(page, 'Status', 'Top Up');
  await choose(page, 'Location', 'Pit Stop 2');
}

/**
 * Ends with the confirmation and leaves the answer to the caller, so a test can look at the form
 * while the booking is under way.
 */
async function book(page: Page, text: string) {
  await button(page, 'Simpan & Kirim').click();
  const question = page.getByRole('alertdialog', { name: 'Confirmation' });
  await expect(question.getByText('Apakah')).toHaveText(`Apakah pengisian sudah benar ?      ${text}`, {
    useInnerText: false,
  });
  await question.getByRole('button', { name: 'Confirm' }).click();
}

/** Books 3 litres of hydraulic oil from the history on, and doesn't wait for the answer. */
async function bookOne(page: Page) {
  await openPage(page, 'LubHistory');
  await chooseStorage(page, 'LT6001');
  await loadReading(page, 'DT4007', '14003.1');
  await choose(page, 'Position', 'LH');
  await fillIn(page, 'Hydraulic Oil 10W', '3');
  await book(page, 'CN:DT4007  HM:14003.1  Volume:3 Liter');
}

test.beforeEach(({ open }) => open({ nrp: '52066' }));

test('a crew books one lubricant after the other', async ({ page, sandbox }) => {
  await openPage(page, 'LubHistory');
  await expect(page.getByRole('row').nth(1)).toHaveText('02/03DT400714002.612.0Engine Oil 15W-40');
  await chooseStorage(page, 'LT6001');
  const form = page.getByRole('main').last();
  await expect(form).toContainText('Oil & GreaseTransactionsJoko SusiloMekanik PelumasanSTORAGE : LT6001');
  await expect(page.getByRole('row').last()).toBeVisible();
  // Without a unit this must do nothing: the button has to be there still for loadReading.
  await button(page, 'HM').click(); // no unit yet
  await loadReading(page, 'DT4007', '14003.1');

  await fillIn(page, 'Engine Oil 15W-40', '12.5');
  await expect(summary(page)).toHaveText('QUANTITY :12.5 Liter');
  await book(page, 'CN:DT4007  HM:14003.1  Volume:12.5 Liter');
  // The form asks its question even when the position is missing, and complains only after the
  // confirmation. What was filled in stays, so choosing the position is enough to book.
  await confirmAlert(page, 'Oops!', 'Input tidak lengkap /invalid HM !'); // where at the unit?
  await choose(page, 'Position', 'LH');

  // Held back so that the disabled button and the progress bar can be seen before the answer
  // arrives.
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${booking}`, handler);
  await book(page, 'CN:DT4007  HM:14003.1  Volume:12.5 Liter');
  await expect(button(page, 'Simpan & Kirim')).toBeDisabled();
  await expect(form.getByRole('progressbar', { name: 'Memuat' })).toBeVisible();
  release();
  await confirmAlert(page, 'Success', 'Transaksi tersimpan');

  // After a booking the unit and its reading stay for the next lubricant, while the quantity is
  // cleared.
  await expect(page.getByRole('textbox', { name: 'HM' })).toHaveValue('14003.1');
  await expect(summary(page)).toBeHidden();
  // The upper limit is 10 above the last reading: 14003.1 + 10 = 14013.1. A missing decimal point
  // puts 140045 far beyond it.
  await page.getByRole('textbox', { name: 'HM' }).fill('140045');
  await expect(page.getByRole('alert')).toHaveText('HM: 14003.1 – 14013.1');
  // A trailing comma is dropped, so this is booked as 14004.
  await page.getByRole('textbox', { name: 'HM' }).fill('14004,');
  await fillIn(page, 'Hydraulic Oil 10W', '3');
  await book(page, 'CN:DT4007  HM:14004  Volume:3 Liter');
  await confirmAlert(page, 'Success');
  await pressBack(page);
  await expect(page.getByRole('row').nth(1)).toHaveText('02/03DT4007140043.0Hydraulic Oil 10W');

  // The bodies are compared as text, so the order of the keys counts, and so do the two spaces
  // after the storage's name. A loaded reading is sent as a number, 14003.1, and a typed one as a
  // string, "14004".
  const common = '"storage":"LT6001  ","unit":"DT4007","loc":43';
  const rest = '"component":61,"position":"LH","status":"T"}';
  expect(sandbox.received.filter(({ url }) => url === booking).map(({ body }) => body)).toEqual([
    `{"nrp":"52066","hm":14003.1,"qty":"12.5",${common},"type":301,${rest}`,
    `{"nrp":"52066","hm":"14004","qty":"3",${common},"type":302,${rest}`,
  ]);
  const masterData = 'https://masterdata.tvo-vuk.alt/master-oil/detail-oil-by-unit/LT6001';
  expect(sandbox.received.map(({ url }) => url)).toContain(masterData);
});

test('an issue that arrives late stands among the own ones, though the form was opened anew before', async ({
  page,
  sandbox,
}) => {
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${booking}`, handler);
  await bookOne(page);
  await pressBack(page);
  await button(page, 'Transaksi baru').click();
  await button(page, 'Confirm').click(); // the same storage
  // The form opened last is the last main area, so rows of pages beneath it are not counted.
  const own = page.getByRole('main').last().getByRole('row');
  // Waits for the list first. Otherwise the next check would pass simply because nothing had
  // loaded yet.
  await expect(own.nth(1)).toBeVisible();
  await expect(own.getByText('14003.1')).toBeHidden();
  release();
  await confirmAlert(page, 'Success', 'Transaksi tersimpan');
  await expect(own.getByText('14003.1')).toBeVisible();
});

test('another unit has another reading, and stays chosen when its list has moved', async ({ page, sandbox }) => {
  const lastHm = `GET ${publicApi}/lastHm`;
  const late = heldBack();
  await openPage(page, 'LubHistory');
  await chooseStorage(page, 'TANK WORKSHOP');
  sandbox.reply(lastHm, late.handler);
  await choose(page, 'Code Number', 'DT4007');
  await button(page, 'HM').click();
  await choose(page, 'Code Number', 'EX2038');
  // The reading asked for DT4007 arrives when EX2038 is already chosen. It must be ignored, so the
  // HM button stays instead of a box with the wrong value.
  const arrived = page.waitForResponse('**/lastHm?cn=DT4007');
  late.release();
  await arrived;
  await expect(button(page, 'HM')).toBeVisible();

  sandbox.reply(lastHm, (c) => c.json({ message: 'HM tidak ada' }, 500));
  await button(page, 'HM').click();
  await confirmAlert(page, 'HM tidak ada');
  // The reading comes as a string here and is still accepted.
  sandbox.reply(lastHm, (c) => c.json({ last_hm: '500' }));
  await button(page, 'Retry').click(); // brings the issues back, which have given way to the failure
  await expect(page.getByRole('columnheader', { name: 'Qty' })).toBeVisible();
  await button(page, 'HM').click();
  await expect(page.getByRole('textbox', { name: 'HM' })).toHaveValue('500');

  await choose(page, 'Position', 'RH');
  await fillIn(page, 'Engine Oil 15W-40', '1');
  const form = `${publicApi}/oilgreaseForm/52066`;
  const lists = { storage: [], location: [], component: [], status: [] };
  // Set just before the booking, after which the form's lists are loaded again. EX2038 now stands
  // second, behind AA1, so a choice remembered by its place could point to another unit. The
  // position RH is no longer offered.
  sandbox.reply(`GET ${form}`, (c) =>
    c.json({ ...lists, unit: [{ code_number: 'AA1' }, { code_number: 'EX2038' }], position: [{ position: 'LH' }] }),
  );
  await book(page, 'CN:EX2038  HM:500  Volume:1 Liter');
  await confirmAlert(page, 'Success');
  await expect(button(page, 'Position')).toBeVisible();
  await expect(button(page, 'Code Number, EX2038')).toBeVisible();
});

test('a crew can book without the master data, and loses nothing by a failure', async ({ page, sandbox }) => {
  sandbox.reply('GET https://masterdata.tvo-vuk.alt/master-oil/detail-oil-by-unit/LT6001', (c) => c.json({}));
  sandbox.reply(`POST ${booking}`, (c) => c.json({ message: 'Stok habis' }, 400));
  const form = `GET ${publicApi}/oilgreaseForm/52066`;
  // Each request takes the next entry: false answers 503, true lets it pass. Once the list is used
  // up, shift gives undefined and every further request passes.
  const hasSignal = [false, true, false, false]; // for the storages twice, the form, and its lubricants
  sandbox.reply(form, (c, next) => (hasSignal.shift() === false ? c.body(null, 503) : next()));
  // Listens before the page opens, because the first failure is reported only on the console.
  const warning = page.waitForEvent('console', (message) => message.text().includes('load the storages'));
  await openPage(page, 'LubHistory');
  await warning;
  await expect(page.getByRole('row').nth(1)).toBeVisible();

  const history = `GET ${publicApi}/oilgreaseHistorical/52066`;
  // An outdated history whose unit EX1 must never appear; it is released only after newer data is
  // shown.
  const late = heldBack((c) => c.json({ data: [{ unit: 'EX1' }] }));
  sandbox.reply(history, late.handler);
  // Playwright turns the HTTP cache off while a route is set, so two requests for the same address
  // can be under way together.
  await page.route('**/oilgreaseHistorical/*', (route) => route.fallback()); // or the browser asks only one at a time
  await chooseStorage(page, 'LT6001');
  // Retry may be pressed only after all the planned failures have been used up, or it would meet
  // one of them.
  await expect.poll(() => hasSignal).toEqual([]);
  await button(page, 'Retry').click();
  await loadReading(page, 'DT4007', '14003.1');
  await choose(page, 'Position', 'Center');
  await fillIn(page, 'Grease EP2', '2');
  await book(page, 'CN:DT4007  HM:14003.1  Volume:2 Kg');
  await confirmAlert(page, 'Error', 'Stok habis');
  await expect(summary(page)).toHaveText('QUANTITY :2 Kg');
  // An empty 204 counts as a successful booking.
  sandbox.reply(`POST ${booking}`, (c) => c.body(null, 204));
  // After the booking the form's data comes back incomplete, while the history is answered
  // normally. The issues must appear all the same.
  sandbox.reply(form, (c) => c.json({ storage: [] }));
  sandbox.reply(history, (_, next) => next());
  await book(page, 'CN:DT4007  HM:14003.1  Volume:2 Kg');
  await confirmAlert(page, 'Success');
  await expect(page.getByRole('columnheader', { name: 'Qty' })).toBeVisible();
  const arrived = page.waitForResponse('**/oilgreaseHistorical/*');
  late.release();
  await arrived;
  // With complete data again, Retry restores the form, and DT4007 is still chosen.
  sandbox.reply(form, (_, next) => next());
  await button(page, 'Retry').click();
  await expect(button(page, 'Code Number, DT4007')).toBeVisible();
  await expect(page.getByRole('cell', { name: 'EX1' })).toBeHidden();
});

test('whoever has gone home hears of the booking alone', async ({ page, sandbox }) => {
  const { handler, release } = heldBack();
  sandbox.reply(`POST ${booking}`, handler);
  await bookOne(page);
  await button(page, 'Kembali').click();
  await expectPage(page, 'HomeTab');
  // Set before the release, because a finished booking loads the history again. That this fails
  // must not trouble someone who has left the page.
  sandbox.reply(`GET ${publicApi}/oilgreaseHistorical/52066`, (c) => c.json({ message: 'Server sibuk' }, 500));
  release();
  // Nothing is awaited between the release and this line, so the response can't slip by unnoticed.
  const failed = page.waitForResponse('**/oilgreaseHistorical/52066');
  await confirmAlert(page, 'Success');
  // Waits until the whole answer has arrived, so that a message about the failure would have had
  // its cause before the check.
  await (await failed).finished();
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('the history tells what has gone wrong, and none is told from an empty one', async ({ page, sandbox }) => {
  const history = `GET ${publicApi}/oilgreaseHistorical/52066`;
  sandbox.reply(history, (c) => c.json({ message: 'Server sibuk' }, 500));
  await openPage(page, 'LubHistory');
  await confirmAlert(page, 'Server sibuk');
  // An answer without a list shows "No Data"; an empty list below shows the header alone. A single
  // string there also demands that exactly one row exists.
  sandbox.reply(history, (c) => c.json({}));
  await button(page, 'Retry').click();
  await expect(page.getByText('No Data')).toBeVisible();
  await button(page, 'Kembali').click();
  sandbox.reply(history, (c) => c.json({ data: [] }));
  await openPage(page, 'LubHistory');
  await expect(page.getByRole('row')).toHaveText('DateCNHMVolumeJenis Pelumas');
});
