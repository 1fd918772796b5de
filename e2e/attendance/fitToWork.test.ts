/*
 * Takes an operator from the home page through the fit-to-work statement to the check-in, and
 * checks what reaches the site. One press sends the statement and then, if that went well, the
 * check-in; the tests break, refuse or delay either step. They also cover leaving before the
 * reply, a change of user meanwhile, and form data that come late or incomplete. The helpers build
 * on each other: a place of work is chosen first, and only then are the questions there to be
 * answered.
 */
import type { Page } from '@playwright/test';
import { people, tokenOf } from '../../sandbox/people.ts';
import {
  askedOf,
  confirmAlert,
  expect,
  expectPage,
  heldBack,
  localApi,
  openPage,
  pickMoment,
  test,
} from '../journey.ts';

const form = `GET ${localApi}/ftwFormV4/12345`;
const checkIn = `POST ${localApi}/ckIn`;

const operator = { nrp: '12345', isPublicNetwork: false };

const send = (page: Page) => page.getByRole('button', { name: 'SETUJU & KIRIM' });

/**
 * Part of the question is enough to find its group, but the answer must match in full, or a short
 * one such as "Ya" could fit a longer label too.
 */
async function answer(page: Page, question: string, text: string) {
  const group = page.getByRole('radiogroup', { name: question });
  await group.getByRole('radio', { name: text, exact: true }).click();
}

async function openStatement(page: Page) {
  await page.getByRole('button', { name: 'Absen Masuk' }).click();
  await page.getByRole('dialog', { name: 'Pilih Lokasi Kerja' }).getByRole('button', { name: 'Pit Selatan' }).click();
}

/** As somebody who is fit, from the home page on. */
async function fillIn(page: Page) {
  await openStatement(page);
  for (const question of ['merasa segar', 'masalah', 'alkohol']) await answer(page, question, 'Ya');
  await answer(page, '24 jam terakhir', 'lebih 6 jam');
  await answer(page, 'Kondisi kesehatan', 'Sehat');
  await answer(page, 'obat-obatan', 'Tidak');
}

/** What the statement and the check-in have brought to the site, in order. */
const sentBy = ({ received }: { received: { method: string; url: string; body: string }[] }) =>
  received.filter(({ method, url }) => method === 'POST' && /ftwV4|ckIn/.test(url));

/**
 * Leaves the path alone, so that the order of requests can be compared at a glance.
 */
const pathsOf = (requests: { url: string }[]) => requests.map(({ url }) => url.replace(localApi, ''));

test('the morning: from the home page through the statement to the check-in', async ({ page, open, sandbox }) => {
  await open(operator);
  await fillIn(page);
  const badge = page.getByRole('status');
  await expect(badge).toContainText('siap bekerja dan benar kondisi saya');
  await expect(page.getByText('Perhatian: Saya bersedia menerima sanksi')).toBeInViewport();
  // Medicine turns the verdict round, and sending is barred until the details below are given.
  await answer(page, 'obat-obatan', 'Ya');
  await expect(badge).toContainText('segera melapor kepada atasan');
  await expect(send(page)).toBeDisabled();

  await page.getByRole('button', { name: 'Jenis obat' }).click();
  await page.getByPlaceholder('Cari jenis obat...').fill('lain');
  await expect(page.getByText('1 jenis obat tersedia')).toBeVisible();
  await page.getByRole('button', { name: 'Lainnya' }).click();
  await page.getByPlaceholder('Deskripsi Obat').fill('Jamu');
  await pickMoment(page, 'Jam bangun', '04:05');
  await expect(page.getByRole('button', { name: 'Jam bangun' })).toContainText('04:05');
  await send(page).click();

  await expect(page.getByRole('dialog', { name: 'Absen masuk berhasil. Selamat bekerja!' })).toBeVisible();
  await expect(send(page)).toBeDisabled();
  // The order matters: the statement has to arrive before the check-in.
  const [statement, clock] = sentBy(sandbox);
  // Reads the multipart body by hand: a field's name, an empty line, then its value up to the end
  // of that line.
  const parts = [...(statement?.body ?? '').matchAll(/name="(\w+)"\r\n\r\n(.*)\r\n/g)];
  expect(parts.map(([, name, text]) => [name, text])).toEqual([
    ['nrp', '12345'],
    ['jam_bangun', '04:05'],
    ['istirahat_min_satu', '6'],
    ['istirahat_min_dua', '7'],
    ['lokasi_id', '12'],
    ['kondisi', '1'],
    ['obat', '1'],
    ['jam_istirahat', '6'],
    ['jenis_obat', 'Lainnya'],
    ['jenis_obat_text', 'Jamu'],
    ['dialog', expect.stringMatching(/^\[{"id":0,"question":"Apakah Anda merasa segar[^"]*","answer":"true"},/)],
  ]);
  // The check-in must carry the very token that the page has stored, so it is read from there.
  const token = await page.evaluate(() => localStorage.getItem('userToken'));
  expect(clock).toMatchObject({
    url: `${localApi}/ckIn`,
    body: JSON.stringify({ token, deviceid: 'practice-phone' }),
  });
  // The first success belongs to the verdict on the form, the last to the check-in.
  expect((await askedOf(page)).filter((asked) => asked.startsWith('haptic'))).toEqual([
    'haptic: notificationSuccess',
    'haptic: impactMedium',
    'haptic: notificationSuccess',
  ]);

  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Absen Keluar' })).toBeEnabled();
});

test('whoever has checked in can check out, though the home data fail to load', async ({ page, open, sandbox }) => {
  await open(operator);
  await fillIn(page);
  // Replaced after the form is filled, so the home page has loaded once and it is the loading
  // after the check-in that fails.
  sandbox.reply(`GET ${localApi}/homeScreen`, (c) => c.text('oops', 502));
  await send(page).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await confirmAlert(page, 'Error');
  // The button follows from the check-in itself and does not wait for fresh home data.
  await expect(page.getByRole('button', { name: 'Absen Keluar' })).toBeEnabled();
});

test('after a failure the answers stay, and a second press sends both again', async ({ page, open, sandbox }) => {
  sandbox.reply(`POST ${localApi}/ftwV4`, (c) => c.text('oops', 500));
  sandbox.reply(checkIn, (c) => c.text('oops', 502));
  await open(operator);
  await fillIn(page);
  await send(page).click();
  await confirmAlert(page, 'Terjadi kesalahan !');
  // A failed statement ends the attempt, and no check-in follows.
  expect(pathsOf(sentBy(sandbox))).toEqual(['/ftwV4']);

  sandbox.reply(`POST ${localApi}/ftwV4`, (_, next) => next());
  await send(page).click();
  await confirmAlert(page, 'Oops!', 'Terjadi kesalahan pada check-in.');
  sandbox.reply(checkIn, async (c, next) => {
    // The sandbox does check the operator in; then the status alone is turned into a failure.
    await next();
    c.res = new Response(c.res.body, { status: 500 }); // the body alone tells how it went
  });
  await send(page).click();
  await expect(page.getByRole('dialog', { name: 'Absen masuk berhasil' })).toBeVisible();
  // Three presses: the first stops at the statement, the next two send both. An accepted statement
  // is sent again with the check-in.
  expect(pathsOf(sentBy(sandbox))).toEqual(['/ftwV4', '/ftwV4', '/ckIn', '/ftwV4', '/ckIn']);
});

test('a refusal is no success, and the home page still offers the check-in', async ({ page, open }) => {
  await open(operator);
  await fillIn(page);
  // Too little sleep changes the verdict but does not bar sending; the refusal comes from the
  // server.
  await answer(page, '24 jam terakhir', 'kurang 5 jam');
  await expect(page.getByRole('status')).toContainText('Segera saya akan melapor');
  await send(page).click();
  await expect(page.getByRole('dialog', { name: 'Anda dinyatakan UNFIT' })).toBeVisible();
  expect((await askedOf(page)).findLast((asked) => asked.startsWith('haptic'))).toBe('haptic: notificationError');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Absen Masuk' })).toBeEnabled();
});

// Both cases leave while the check-in is held. They differ in who is signed in when the reply
// comes, and so in the haptics played and the button offered.
for (const [user, nrp, haptics, label] of [
  ['is checked in all the same', '12345', 2, 'Absen Keluar'],
  ['tells the next user nothing of it', '17052', 1, 'Absen Masuk'],
] as const)
  test(`who leaves before the reply ${user}`, async ({ page, open, sandbox }) => {
    const { handler, release } = heldBack();
    sandbox.reply(checkIn, handler);
    await open(operator);
    await fillIn(page);
    await send(page).click();
    // Leaving any earlier could come before the check-in was sent at all.
    await expect.poll(() => pathsOf(sentBy(sandbox))).toEqual(['/ftwV4', '/ckIn']);
    await page.getByRole('button', { name: 'Kembali' }).click();
    await page.getByRole('button', { name: 'Absen Masuk' }).click();
    // Looked for among hidden elements too, as the choice of the place of work lies over the form.
    const sendAgain = page.getByRole('button', { name: 'SETUJU & KIRIM', includeHidden: true });
    await expect(sendAgain).toHaveAttribute('aria-busy', 'true');
    const person = people.find((someone) => someone.nrp === nrp);
    // Swaps token and user in the middle of the request; in the first case both remain those of
    // the operator.
    await page.evaluate(`localStorage.userToken = '${person && tokenOf(person)}'`);
    await page.evaluate(`app.setState({ userData: { nrp: '${nrp}' } })`);
    const reply = page.waitForResponse(/ckIn/);
    release();
    await (await reply).finished();
    await page.waitForTimeout(300);
    // The reply closes the form for the person it concerns, and leaves another person's form open.
    await expectPage(page, nrp === operator.nrp ? 'HomeTab' : 'FitToWork'); // there is nothing left to send
    await page.evaluate('navigation.navigate("Home")');
    await expect(page.getByRole('button', { name: label })).toBeEnabled();
    const played = (await askedOf(page)).filter((asked) => asked === 'haptic: notificationSuccess');
    expect(played).toHaveLength(haptics); // the first is the badge's
  });

test('the form waits for its data, and nothing that comes later takes the answers away', async ({
  page,
  open,
  sandbox,
}) => {
  // Arrives with a good status but without questions or places, which must lead to Retry and not
  // to an empty form.
  const { handler, release } = heldBack((c) => c.json({ dialog: [], lokasi: null }));
  sandbox.reply(form, handler);
  await open(operator);
  await openPage(page, 'FitToWork');
  await expect(page.getByRole('progressbar', { name: 'Memuat' })).toBeVisible();
  release();
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  sandbox.reply(form, (_, next) => next());
  await retry.click();
  await page.getByRole('button', { name: 'Pit Selatan' }).click();
  // Overwrites the app's shared form data under the open form; the questions and the chosen place
  // must both still be there.
  await page.evaluate("app.setState({ ftwData: '' })");
  await answer(page, 'merasa segar', 'Ya');
  await expect(page.getByRole('button', { name: 'Lokasi kerja' })).toContainText('Pit Selatan');
});
