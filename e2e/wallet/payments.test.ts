/*
 * Checks that money leaves the wallet once and from the right place, for transfers and for
 * top-ups. A test opens the payment page, presses the button, answers the question and then
 * compares the bodies of the requests that were sent with what should have left. Held and
 * exchanged answers create the cases between success and failure, in which the payment may be
 * recorded although nobody was told. Others change the organisation or the user while an answer is
 * still out.
 */
import type { Page } from '@playwright/test';
import type { startSandbox } from '../../sandbox/server.ts';
import { balanceOf } from '../../sandbox/wallet/walletBook.ts';
import { button, confirmAlert, expect, expectPage, heldBack, test } from '../journey.ts';
import { openWallet, walletApi } from './openWallet.ts';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/**
 * The key under which `sandbox.reply` exchanges the answer to a transfer.
 */
const transfer = `POST ${walletApi}/employee-wallet/transfer`;
const IN_DOUBT = 'Permintaan ini mungkin sudah tercatat. Periksa riwayat sebelum mengirim lagi.';
/**
 * Parameters as strings, the way a scanned code hands them over; the page shows '25000' as
 * '25.000' and sends the number 25000.
 */
const lunch = { scannedNrp: '18230', scannedAmount: '25000' };

/** What has been sent, each payment by its body. */
const paymentsIn = ({ received }: Sandbox) =>
  received
    .filter(({ method, url }) => method === 'POST' && /\/(transfer|employee-topups)$/.test(url))
    .map(({ body }) => JSON.parse(body));

/**
 * Undefined where the sandbox knows no wallet for this `nrp`.
 */
const balanceIn = ({ site }: Sandbox, nrp: string) => {
  const wallet = site.wallet.walletOf(nrp);
  return wallet && balanceOf(wallet);
};

/** Answers the question that comes before money leaves. */
async function answer(page: Page, text: string, choice: string) {
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText(text);
  // Taps twice wherever a question is answered, so the lists of payments in the tests also prove
  // that the second tap sent nothing. Exact, so that a longer name does not match.
  await question.getByRole('button', { name: choice, exact: true }).dblclick();
}

async function sendTransfer(page: Page) {
  // Two taps on the button must lead to one question, as the dialog is looked up by its role alone
  // and two would be ambiguous.
  await button(page, 'Kirim Transfer').dblclick();
  await answer(page, 'Konfirmasi TransferKirim Rp25.000 ke Agus Wijaya?', 'Kirim');
}

test.beforeEach(({ open }) => open({ nrp: '12345' }));

test('what a code asks for is paid once, however often one taps', async ({ page, sandbox }) => {
  const before = balanceIn(sandbox, '18230') ?? 0;
  // A first code with another recipient and amount. The one that follows has to replace both on
  // the page that is already open.
  await openWallet(page, 'PPOBTransfer', { scannedNrp: '17052', scannedAmount: '90000' });
  const amount = page.getByRole('textbox', { name: 'Nominal Transfer' });
  await expect(amount).toHaveValue('90.000');
  await page.evaluate(`navigation.navigate('PPOBTransfer', ${JSON.stringify(lunch)})`);
  await expect(amount).toHaveValue('25.000');
  // An amount that came with a code can't be altered by hand.
  await expect(amount).not.toBeEditable();

  await button(page, 'Kirim Transfer').dblclick();
  // Declining sends nothing, which the single payment in the list below confirms.
  await answer(page, 'Agus Wijaya?', 'Batal');
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await sendTransfer(page);
  await confirmAlert(page, 'Berhasil', 'Transfer berhasil dikirim');
  await expectPage(page, 'Murvex');
  expect(paymentsIn(sandbox)).toEqual([{ recipientUserId: 'user-18230', amount: 25_000 }]);
  // The sandbox has credited the recipient with 25,000 once; a payment sent twice would give
  // 50,000.
  expect(balanceIn(sandbox, '18230')).toBe(before + 25_000);
});

test('while a payment waits for its answer no other leaves, and the answer finds the user where he is', async ({
  page,
  sandbox,
}) => {
  const { handler, release } = heldBack();
  sandbox.reply(transfer, handler);
  await openWallet(page, 'PPOBTransfer', lunch);
  await sendTransfer(page);
  await expect(button(page, 'Kirim Transfer')).toBeDisabled();
  await button(page, 'Kembali').last().click();

  // A newly opened page knows nothing of the button that was disabled on the old one, so the hold
  // has to reach beyond the page.
  await page.evaluate(`navigation.navigate('PPOBTransfer', ${JSON.stringify(lunch)})`);
  await button(page, 'Kirim Transfer').click();
  await confirmAlert(page, 'Pembayaran sebelumnya masih diproses');
  await button(page, 'Kembali').last().click();
  // The hold covers the other kind of payment as well: a top-up waits for the transfer.
  await page.evaluate("navigation.navigate('PPOBTopup')");
  await page.getByRole('textbox', { name: 'Nominal Topup' }).fill('50000');
  await button(page, 'Ajukan Topup').click();
  await confirmAlert(page, 'Pembayaran sebelumnya masih diproses');

  release();
  // The success is told on the top-up page, where the user is by now, and leaves that page open
  // with its amount.
  await confirmAlert(page, 'Berhasil', 'Transfer berhasil dikirim');
  await button(page, 'Ajukan Topup').click();
  await answer(page, 'Konfirmasi TopupAjukan topup Rp50.000 via Paylater?', 'Ajukan');
  await confirmAlert(page, 'Berhasil', 'Permintaan topup Paylater berhasil dibuat');
  await expectPage(page, 'Murvex');
  // The two attempts that were turned down sent no request.
  expect(paymentsIn(sandbox)).toEqual([
    { recipientUserId: 'user-18230', amount: 25_000 },
    { amount: 50_000, paymentMethod: 'PAYLATER' },
  ]);
});

test('whoever gets no answer reads that his money may have left, and finds the balance that it has left', async ({
  page,
  sandbox,
}) => {
  sandbox.reply(transfer, async (c, next) => {
    // The transfer is carried out and its answer is lost, so the balance really falls while the
    // caller reads of a failure.
    await next();
    c.res = undefined;
    c.res = c.text('Bad Gateway', 502);
  });
  await openWallet(page, 'PPOBTransfer', lunch);
  // The spaces around the words are left out of what is sent, but stay in the field after the
  // failure.
  await page.getByRole('textbox', { name: 'Catatan' }).fill(' Makan siang ');
  await expect(page.getByRole('main').getByText('Rp300.000')).toBeVisible();
  await sendTransfer(page);
  const failure = page.getByRole('alertdialog', { name: 'Gagal' });
  await expect(failure).toContainText(`Gagal melakukan transfer\n\n${IN_DOUBT}`);
  await failure.getByRole('button', { name: 'Tutup' }).click();
  // 300,000 less the 25,000 that left: after a failure in doubt the balance is loaded again and
  // not assumed to be unchanged.
  await expect(page.getByRole('main').getByText('Rp275.000')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Catatan' })).toHaveValue(' Makan siang ');
  expect(paymentsIn(sandbox)).toEqual([{ recipientUserId: 'user-18230', amount: 25_000, notes: 'Makan siang' }]);

  // This time the sandbox doesn't carry out the transfer, and the answer is a page of HTML that
  // can't be read as JSON.
  const { handler, release } = heldBack((c) => c.html('<html><title>504 Gateway Timeout</title></html>', 504));
  sandbox.reply(transfer, handler);
  await sendTransfer(page);
  // The user has left the page before the failure comes. It is still told, and offers the way to
  // the history.
  await button(page, 'Kembali').last().click();
  release();
  await failure.getByRole('button', { name: 'Lihat Riwayat' }).click();
  await expectPage(page, 'PPOBWallet');
  expect(paymentsIn(sandbox)).toHaveLength(2);
});

test('a payment leaves from the wallet for which it was asked, and stands in its history', async ({
  page,
  sandbox,
}) => {
  const { handler, release } = heldBack((c) => c.text('Bad Gateway', 502));
  sandbox.reply(transfer, handler);
  await openWallet(page, 'PPOBTransfer', lunch);
  // The organisation named by the latest request to an address with this ending; the query is cut
  // off first.
  const askedOf = (end: string) =>
    sandbox.received.findLast(({ url }) => url.split('?')[0]?.endsWith(end))?.headers['x-organization-id'];

  // From here on the service names 'org-ho' alone, and the stored choice is changed to match while
  // the transfer page is open.
  sandbox.reply(`GET ${walletApi}/me/organizations`, (c) => c.json({ data: { organizations: [{ id: 'org-ho' }] } }));
  await page.evaluate(() => {
    localStorage.setItem('ppob_selected_org:12345', 'org-ho');
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await sendTransfer(page);
  // The transfer keeps the organisation of the wallet in which it was begun, whatever is stored by
  // now.
  await expect.poll(() => askedOf('/transfer')).toBe('org-vuk');
  await button(page, 'Kembali').last().click();
  await expect.poll(() => askedOf('/terms/current')).toBe('org-ho'); // not before the wallet's home is in view
  release();
  await button(page, 'Lihat Riwayat').click();
  // The home page has turned to 'org-ho' meanwhile, yet the history opened from the failure is
  // that of the payment's own wallet.
  await expect.poll(() => askedOf('/ledger')).toBe('org-vuk');
});

test('the next user of the phone hears nothing of a payment, and is not held back by it', async ({ page, sandbox }) => {
  const { handler, release } = heldBack();
  sandbox.reply(transfer, handler);
  await openWallet(page, 'PPOBTransfer', lunch);
  await sendTransfer(page);
  await page.evaluate("navigation.navigate('PPOBTopup')");
  await page.getByRole('textbox', { name: 'Nominal Topup' }).fill('50000');
  // Another user takes over while the transfer of the first is unanswered and the top-up page
  // stays open.
  await page.evaluate("app.setState({ userData: { nrp: '17052' } })");
  await button(page, 'Ajukan Topup').click();
  // The question appears instead of the notice that an earlier payment is still being processed:
  // the hold belongs to the user who paid.
  await expect(page.getByRole('alertdialog', { name: 'Konfirmasi Topup' })).toBeVisible();
  await answer(page, 'Rp50.000', 'Batal');
  // Set up before the release, so that the response can't come and go before anybody listens.
  const reply = page.waitForResponse('**/transfer');
  release();
  await reply;
  // The answer has arrived; the pause gives a wrong message time to show before its absence is
  // checked.
  await page.waitForTimeout(100);
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('a colleague is found by name, and gets no more than there is', async ({ page, sandbox }) => {
  const wallet = `GET ${walletApi}/employee-wallet`;
  await openWallet(page);
  // Set after the home page has loaded, so that it is the transfer page that finds no balance.
  sandbox.reply(wallet, (c) => c.text('oops', 500));
  await page.evaluate("navigation.navigate('PPOBTransfer', { scannedNrp: '99999' })");
  await confirmAlert(
    page,
    'Penerima Tidak Ditemukan',
    'NRP 99999 tidak terdaftar sebagai rekan kerja di organisasi Anda.',
  );
  await button(page, 'Pilih penerima').click();
  await page.getByRole('searchbox').fill('wijaya');
  const sheet = page.getByRole('dialog', { name: 'Pilih Penerima' });
  await expect(sheet).toContainText('1 rekan kerja tersedia');
  await sheet.getByRole('button', { name: 'Agus Wijaya' }).click();
  // One more than the 300,000 in the wallet, entered while the page can't know that.
  await page.getByRole('textbox', { name: 'Nominal Transfer' }).fill('300001');
  await expect(button(page, 'Kirim Transfer')).toBeDisabled();
  // An unknown balance must not be shown as zero.
  await expect(page.getByRole('main').getByText('Rp0')).toBeHidden();

  sandbox.reply(wallet, (_, next) => next());
  await button(page, 'Coba lagi').click();
  await button(page, 'Kirim Transfer').click();
  // With the balance loaded the button can be pressed, but 300,001 is turned down before any
  // question is asked.
  await confirmAlert(page, 'Error', 'Saldo tidak cukup');
  // The whole balance may be sent: the limit itself is allowed.
  await page.getByRole('textbox', { name: 'Nominal Transfer' }).fill('300000');
  // A 400 with a reason is a plain refusal, so its own words are shown and the form can be used
  // again at once.
  sandbox.reply(transfer, (c) => c.json({ message: 'Dompet penerima ditutup.' }, 400));
  await button(page, 'Kirim Transfer').click();
  await answer(page, 'Kirim Rp300.000 ke Agus Wijaya?', 'Kirim');
  await confirmAlert(page, 'Gagal', 'Dompet penerima ditutup.');
  await expect(button(page, 'Kirim Transfer')).toBeEnabled();
});

test('a top-up may reach the limit of the month, and not pass it', async ({ page, sandbox }) => {
  await openWallet(page, 'PPOBTopup');
  await expect(page.getByText('Maks. Topup Sekarang')).toBeVisible();
  const amount = page.getByRole('textbox', { name: 'Nominal Topup' });
  // One above the limit of 500,000. The page warns beside the field, and pressing the button
  // brings a message instead of the question.
  await amount.fill('500001');
  await expect(page.getByRole('alert')).toContainText('Melebihi maks. topup Rp500.000');
  await button(page, 'Ajukan Topup').click();
  await confirmAlert(page, 'Melampaui Limit Bulanan');
  // Exactly the limit: the warning goes and the request may be sent.
  await amount.fill('500000');
  await expect(page.getByRole('alert')).toBeHidden();

  const topups = `POST ${walletApi}/employee-topups`;
  // The page lets the amount pass, but the service refuses it. The code in `error` gives the
  // message its own title, while the text is the service's.
  sandbox.reply(topups, (c) => c.json({ message: 'Kuota organisasi habis.', error: 'LIMIT_EXCEEDED' }, 400));
  await button(page, 'Ajukan Topup').click();
  await answer(page, 'Rp500.000', 'Ajukan');
  await confirmAlert(page, 'Limit Terlampaui', 'Kuota organisasi habis.');
  // The refusal has used nothing up: the same amount goes through from the same form.
  sandbox.reply(topups, (_, next) => next());
  await button(page, 'Ajukan Topup').click();
  await answer(page, 'Rp500.000', 'Ajukan');
  await confirmAlert(page, 'Berhasil');
  await expectPage(page, 'Murvex');
});
