/*
 * Fills in the fit-to-work form and follows what comes after it. The first group starts from the
 * component kit with a prepared user, and its tests share helpers that choose answers and read the
 * parts of the submitted form. A fit employee's statement is followed by a check-in and a report
 * to the hris address; an unfit one ends on an empty form without that report. The last test opens
 * the page that loads the form and holds back one of its two answers to fix the order of the
 * failures.
 */
import type { Page } from '@playwright/test';
import { settings } from '../../src/config/settings.ts';
import { choose, confirmAlert, expect, heldBack, openPage, publicApi, test } from '../journey.ts';

const hris = `${settings.hris.root}/external/attendance/check-in`;

/**
 * Answers are chosen one at a time in the order of the object's keys, because each choice has to
 * finish before the next list is opened.
 */
const pick = async (page: Page, answers: Record<string, string>) => {
  for (const [field, option] of Object.entries(answers)) await choose(page, field, option);
};
/** The parts of a form, in their order. */
const partsOf = (body = '') =>
  [...body.matchAll(/name="(\w+)"\r\n\r\n(.*)\r\n/g)].map(([, name, value]) => `${name}=${value}`);

test.describe('the older fit-to-work statement', () => {
  test.beforeEach(async ({ page, open, sandbox }) => {
    await open({ nrp: '18230' });
    await page.goto(`${sandbox.address}/kit`);
    await page.getByRole('button', { name: 'OlderFitToWork' }).click();
    // The same organization id must turn up in the report to hris at the end of the first test.
    await page.evaluate("app.setState({ userInfo: { organizationId: 'org-18' } })");
    await page.evaluate('app.getState().setLoading(true)'); // somebody else's load locks no form
  });

  test('is sent, answered, followed by the check-in, and reported', async ({ page, sandbox }) => {
    const send = page.getByRole('button', { name: 'Setuju & Kirim' });
    await pick(page, {
      'Lokasi kerja': 'ROM Stockpile',
      'Durasi waktu istirahat/tidur': '6 jam',
      'Kondisi kesehatan': 'Sehat',
      'Konsumsi obat': 'Ya',
    });
    await expect(page.getByText('OBSERVASI')).toBeVisible();
    // Answering Ya to medicine is not complete by itself: the send button appears only after the
    // kind and the description are given.
    await expect(send).toBeHidden();
    await pick(page, { 'Jenis obat': 'Obat flu' });
    await page.getByPlaceholder('Deskripsi Obat').fill('Dua tablet');
    await expect(send).toBeVisible();
    // An open keyboard, here 300 high, hides the send button even on a complete form; height 0
    // brings it back.
    await page.evaluate('phone.showKeyboard(300)');
    await expect(send).toBeHidden();
    await page.evaluate('phone.showKeyboard(0)');
    await pick(page, { 'Konsumsi obat': 'Tidak' });
    await expect(page.getByText('FIT', { exact: true })).toBeVisible();

    // The failed attempt must leave the answers in place, since the next press sends the form
    // without filling it in again.
    sandbox.reply(`POST ${publicApi}/ftw`, (c) => c.text('oops', 502));
    await send.click();
    await confirmAlert(page, 'Terjadi kesalahan !');
    sandbox.reply(`POST ${publicApi}/ftw`, (_, next) => next());
    await send.click();
    await expect(page.getByRole('alertdialog', { name: 'Sukses' })).toContainText('Pernyataan Fit to Work tersimpan');
    // The form is already emptied while the success alert is still open.
    await expect(page.getByText('FIT', { exact: true })).toBeHidden();
    // Bodies come in the order received, refused ones included, so index 1 at /ftw is the attempt
    // after the 502.
    const sent = (url: string) => sandbox.received.filter((request) => request.url === url).map(({ body }) => body);
    // The medicine stays in the statement, whatever the employee has answered since.
    expect(partsOf(sent(`${publicApi}/ftw`)[1])).toEqual([
      'nrp=18230',
      'lokasi_id=13',
      'kondisi=1',
      'obat=2',
      'jam_istirahat=3',
      'jenis_obat=Obat flu',
      'jenis_obat_input_text=Dua tablet',
    ]);
    // The check-in waits for the alert to be confirmed. Checked any later, this would no longer
    // show that order.
    expect(sent(`${publicApi}/ckIn`)).toEqual([]);

    await confirmAlert(page, 'Sukses');
    await expect(page.getByRole('heading', { name: 'Component kit' })).toBeVisible();
    expect(sent(`${publicApi}/ckIn`)).toEqual([expect.stringContaining('"deviceid":"practice-phone"')]);
    // Nothing on the page tells when the report has gone out, so the received requests are polled.
    await expect
      .poll(() => sent(hris))
      .toEqual(['{"nrp":"18230","organizationId":"org-18","checkInTime":"2026-03-01T22:30:00.000Z"}']);
  });

  test('leaves whom the site refuses on the empty form', async ({ page, sandbox }) => {
    await pick(page, {
      'Lokasi kerja': 'Office',
      'Durasi waktu istirahat/tidur': 'Kurang dari 5 jam',
      'Kondisi kesehatan': 'Sehat',
      'Konsumsi obat': 'Tidak',
    });
    // Less than five hours of sleep is enough for UNFIT, although health and medicine are answered
    // well.
    await expect(page.getByText('UNFIT')).toBeVisible();
    await page.getByRole('button', { name: 'Setuju & Kirim' }).click();
    await confirmAlert(page, 'Sukses');
    const statement = sandbox.received.find(({ url }) => url === `${publicApi}/ftw`);
    // The first four parts are nrp, lokasi_id, kondisi and obat. With no medicine chosen,
    // jenis_obat is left out altogether, while its description is still sent as an empty value.
    expect(partsOf(statement?.body).slice(4)).toEqual(['jam_istirahat=1', 'jenis_obat_input_text=']);
    await confirmAlert(page, 'Anda dinyatakan UNFIT. Segera melapor kepada atasan Anda.');
    await expect(page.getByRole('button', { name: 'Lokasi kerja', exact: true })).toBeVisible();
    expect(sandbox.received.filter(({ url }) => url === hris)).toEqual([]);
  });
});

test('the page that only loads the form needs the form, not the kinds of medicine', async ({ page, open, sandbox }) => {
  // Both requests fail, but the form's answer is held until the medicine alert has been confirmed.
  // Without that the two alerts could come in either order.
  const { handler, release } = heldBack((c) => c.json({ message: 'Formulir belum ada' }, 500));
  sandbox.reply(`GET ${publicApi}/jenisObat/1`, (c) => c.json({ message: 'Obat belum ada' }, 500));
  sandbox.reply(`GET ${publicApi}/ftwForm/18230`, handler);
  await open({ nrp: '18230' });
  await openPage(page, 'Calculator');
  await confirmAlert(page, 'Terjadi kesalahan ftw: Obat belum ada');
  await expect(page.getByText('Something went wrong!')).toBeVisible();
  release();
  await confirmAlert(page, 'Terjadi kesalahan ftw: Formulir belum ada');

  // The medicine list still fails on Retry, because only the form's reply is replaced. Once the
  // form arrives, its heading must appear all the same.
  const second = heldBack();
  sandbox.reply(`GET ${publicApi}/ftwForm/18230`, second.handler);
  await page.getByRole('button', { name: 'Retry' }).click();
  await confirmAlert(page, 'Terjadi kesalahan ftw: Obat belum ada');
  second.release();
  await expect(page.getByRole('heading', { name: 'Fit to Work Statement' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
