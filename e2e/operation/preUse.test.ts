/*
 * Covers the check of a unit that is already running, and the older start page that leads to a
 * check. The first test takes the form through its states in order: refused, empty, partly
 * answered, complete, failed on sending and finally sent. It never fills the form in again after
 * the failure, so the second sending proves that the answers were kept. The older start is tested
 * only as far as its request and the alert after it.
 */
import { choose, confirmAlert, expect, expectPage, openPage, pressBack, publicApi, test } from '../journey.ts';

test('the check of a running unit goes out by itself, and stays as it is when that fails', async ({
  page,
  sandbox,
  open,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const form = `GET ${publicApi}/p2hForm/DT4021/18230`;
  await open({ nrp: '18230' });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // The unit is put straight into the app's state, since the form's address contains it.
  await page.evaluate("app.getState().setActivityData('DT4021', '', '')");
  // Without form_data the reply counts as a refusal and raises the alert. With an empty form_data,
  // as in the next reply, the page opens and says 'No data'.
  sandbox.reply(form, (c) => c.json({ item_check: [] }));
  await openPage(page, 'PreUse');
  await confirmAlert(page, 'Anda harus memiliki SIMPER dan pastikan sudah melakukan checkin unit !');
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await pressBack(page); // there is nothing to lose yet
  await expectPage(page, 'HomeTab');
  sandbox.reply(form, (c) => c.json({ item_check: [], form_data: {} }));
  await openPage(page, 'PreUse');
  await expect(page.getByText('No data')).toBeVisible();
  await pressBack(page);
  await expectPage(page, 'HomeTab');

  sandbox.reply(form, (_, next) => next());
  await openPage(page, 'PreUse');
  // One answer is enough to block the back button.
  await page.getByRole('checkbox', { name: 'Normal' }).first().click();
  await pressBack(page);
  await expect(page.getByText('Back button not allowed !')).toBeVisible();
  await button('Kirim P2H').click();
  await expect(page.getByText('Lengkapi isian!')).toBeVisible();
  await expect(page.getByRole('group').nth(1)).toContainText('Belum dijawab');
  // The second group is the first one unanswered, and the page must scroll until all of it is in
  // view.
  await expect(page.getByRole('group').nth(1)).toBeInViewport({ ratio: 1 });

  // all() does not wait for rows to appear, so the full count has to be there first.
  await expect(page.getByRole('group')).toHaveCount(30);
  // The first row was ticked above and is left out, as a second click could undo it.
  const [, ...others] = await page.getByRole('checkbox', { name: 'Normal' }).all();
  for (const row of others) await row.click();
  const damaged = page.getByRole('group', { name: 'Klakson' });
  await damaged.getByRole('checkbox', { name: 'Terjadi Kerusakan' }).click();
  await page.getByRole('textbox', { name: 'Lainnya' }).fill('Suara lemah');
  await button('Ok').click();
  await expect(damaged).toContainText('Klakson [Suara lemah]');
  await choose(page, 'Kode Bahaya', 'S: Perbaiki dalam 24 jam');
  await choose(page, 'Status Operasional', 'Siap operasi bersyarat');
  await button('Pilih GL').click();
  await page.getByRole('searchbox').fill('tand');
  await page.getByRole('button', { name: 'YOHANES TANDI 21102' }).click();
  await expect(page.getByRole('dialog', { name: 'Pilih GL' })).toBeHidden();
  // A single space is sent as it is, untrimmed, as the request below shows.
  await page.getByRole('textbox', { name: 'Catatan operator' }).fill(' ');

  sandbox.reply(`POST ${publicApi}/p2h`, (c) => c.json({ message: 'Form sudah ditutup' }, 400));
  await button('Kirim P2H').click();
  await confirmAlert(page, 'errorForm sudah ditutup');
  sandbox.reply(`POST ${publicApi}/p2h`, (_, next) => next());
  await button('Kirim P2H').click();
  await confirmAlert(page, 'P2H berhasil disimpan !');
  await expectPage(page, 'HomeTab');
  const sent = sandbox.received.filter(({ url }) => /startOpr|p2h$/.test(url)).map(({ body }) => JSON.parse(body));
  // Both entries are checks, the failed one and the repeated one. The filter would also catch a
  // startOpr, so the count shows that none was sent for a unit already running.
  expect(sent).toHaveLength(2);
  // Only the letter before the colon goes out for the hazard: 'S: Perbaiki dalam 24 jam' becomes
  // 'S'. The group leader goes out as a number.
  expect(sent[1]).toMatchObject({ id_hm: 90411, cn: 'DT4021', remark: ' ', hazard: 'S', opr_status: '2', gl: '21102' });
  // The answers are a JSON string inside the JSON body, so they are searched as text.
  expect(sent[1].response).toContain('"isDamage":true,"remark":"Suara lemah"');
});

test('the older start takes the general activities, and leads to the check', async ({ page, sandbox }) => {
  await page.goto(`${sandbox.address}/kit/olderstart`);
  await choose(page, 'Pilih Alat', 'EX2031');
  await page.getByRole('textbox', { name: 'HM/KM Start' }).fill('12041');
  await choose(page, 'Activity', 'LOAD & HAUL');
  await page.getByRole('button', { name: 'Sub Activity' }).click();
  await expect(page.getByRole('dialog', { name: 'Sub Activity' }).getByRole('searchbox')).toHaveCount(0);
  await page.getByRole('button', { name: 'Loading OB' }).click();
  await page.getByRole('button', { name: 'KIRIM' }).click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'HM/KM Start' })).toBeVisible(); // for whoever comes back
  await confirmAlert(page, 'Data aktivitas tersimpan , silakan melakukan P2H !', 'Start operasi tersimpan');
  // The token before this part varies and is not compared. The closing brace makes hmStart the
  // last field.
  expect(sandbox.received.find(({ url }) => url === `${publicApi}/startOpr`)?.body).toContain(
    '"unit":"EX2031","activity":"LH01","hmStart":"12041"}',
  );
});
