/*
 * Follows a repair request from the dialog to the history of the unit: the limits on its input,
 * the single request it sends, and what becomes of the draft. Replies are failed, altered or held
 * back, so that closing the dialog, leaving the page or changing units can happen while a request
 * is under way. The sandbox's list of received requests shows what the site was really asked, and
 * how often.
 */
import type { Page } from '@playwright/test';
import { confirmAlert, expect, heldBack, openPage, publicApi, test } from '../journey.ts';

const reporting = `${publicApi}/breakdownReporting`;

const dialog = (page: Page) => page.getByRole('dialog', { name: 'Repair Request for' });
const press = (page: Page, name: string) => dialog(page).getByRole('button', { name, exact: true }).click();
/**
 * Returns the button without pressing it, since the tests also look at whether it is enabled.
 */
const confirm = (page: Page) => dialog(page).getByRole('button', { name: 'Confirm' });
const field = (page: Page, name: string) => dialog(page).getByRole('textbox', { name, exact: true });
const openDialog = (page: Page) => page.getByRole('button', { name: 'Minta Perbaikan' }).click();

/**
 * Leaves a complete draft that has not been sent; 18255,5 lies within the limits of this unit.
 */
async function report(page: Page) {
  await openDialog(page);
  await press(page, 'Hauling KM 12');
  await field(page, 'Deskripsi kerusakan').fill('Rem blong');
  await field(page, 'HM Breakdown').fill('18255,5');
}

test.describe('an operator with a unit', () => {
  test.beforeEach(({ open }) => open({ nrp: '18230' }));

  test('asks once for a repair, and finds it in the history', async ({ page, sandbox }) => {
    await openPage(page, 'Breakdown');
    await expect(page.getByRole('main')).toContainText('DT4021 at Hauling KM 12Ban kiri depan aus');
    await openDialog(page);
    // Typing narrows the locations, and lower case will do.
    await dialog(page).getByPlaceholder('Breakdown Location').fill('pit');
    await press(page, 'Pit Selatan');
    await field(page, 'Deskripsi kerusakan').fill('Rem blong');
    // Both limits belong to the range: 18250.4 and 18264.4 pass, while a tenth beyond either
    // fails. Empty input fails as well, and a comma serves as a point.
    for (const [reading, isEnabled] of [
      ['18250.3', false],
      ['18250.4', true],
      ['18264.4', true],
      ['18264.5', false],
      ['', false],
      ['18255,5', true],
    ] as const) {
      await field(page, 'HM Breakdown').fill(reading);
      await expect(confirm(page), reading).toBeEnabled({ enabled: isEnabled });
    }

    const limits = dialog(page).getByRole('alert');
    const reading = field(page, 'HM Breakdown');
    await reading.fill('18');
    // 18 is how a valid reading begins, so the complaint holds off at first. count() looks at this
    // very moment, whereas the next line waits for the complaint to appear.
    expect(await limits.count(), 'while it may still become right').toBe(0);
    await expect(limits).toHaveText('HM Breakdown: 18250.4 – 18264.4');
    await reading.fill('18255');
    await expect(limits).toBeHidden();
    // More digits before the point than the upper limit has: nothing typed after this could put it
    // right, so the complaint comes without delay.
    await reading.fill('182555');
    expect(await limits.count(), 'once it is too long').toBe(1);
    // 1825 could still grow into 18255, but leaving the field ends the wait.
    await reading.fill('1825');
    await reading.blur();
    expect(await limits.count(), 'once it is left').toBe(1);
    await reading.fill('18255,5');

    // Changing the location clears that alone: the request below still has the description and the
    // reading typed before.
    await press(page, 'CHANGE');
    await expect(confirm(page)).toBeDisabled();
    await expect(dialog(page).getByPlaceholder('Breakdown Location')).toHaveValue('');
    await press(page, 'Workshop');
    const { handler, release } = heldBack();
    sandbox.reply(`POST ${reporting}`, handler);
    // The second click must not send another request, and the held-back answer leaves time to see
    // the button busy. The list of bodies further down has one entry.
    await confirm(page).dblclick();
    await expect(dialog(page).getByRole('button', { name: 'Memuat' })).toBeDisabled();
    release();

    await confirmAlert(page, 'Permintaan perbaikan terkirim', 'Permintaan perbaikan terkirimPermintaan');
    await expect(dialog(page)).toBeHidden();
    await expect(page.getByText('DT4021 at Workshop')).toBeVisible();
    // The location goes as a number, 17 for Workshop, an empty detail becomes null, and the
    // reading has a point.
    expect(sandbox.received.filter(({ url }) => url === reporting).map(({ body }) => body)).toEqual([
      '{"unit":"DT4021","lokasi":17,"detail_lokasi":null,"remark":"Rem blong","hmbd":"18255.5","nrp":"18230"}',
    ]);
    await openDialog(page);
    await press(page, 'Workshop');
    // After a success the draft is gone, so the next request starts empty.
    await expect(field(page, 'Deskripsi kerusakan')).toHaveValue('');
    await press(page, 'Back');
    await page.getByRole('button', { name: 'Kembali' }).click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  });

  test('loses nothing by a failure, nor by closing the dialog', async ({ page, sandbox }) => {
    sandbox.reply(`GET ${publicApi}/lastHm`, (c) => c.json({ message: 'HM tidak ada' }, 500));
    sandbox.reply(`POST ${reporting}`, (c) => c.json({ message: 'Bengkel tutup' }, 500));
    await openPage(page, 'Breakdown');
    await confirmAlert(page, 'HM tidak ada');
    await report(page);
    await field(page, 'HM Breakdown').fill('5'); // no bounds without the last reading
    await field(page, 'Detail Lokasi').fill('Tikungan');
    await confirm(page).click();
    await confirmAlert(page, 'Bengkel tutup');
    // next() lets the sandbox handle the request, and then its reply is replaced by a 504. The
    // request has been recorded, though the app is told of a failure.
    sandbox.reply(`POST ${reporting}`, async (c, next) => {
      await next();
      c.res = new Response(null, { status: 504 });
    });
    await confirm(page).click();
    // After such an answer the app can't know whether the request counted, so it points to the
    // history.
    await confirmAlert(page, 'Permintaan ini mungkin sudah tercatat. Periksa riwayat');
    await press(page, 'Cancel');
    // The history has been read again despite the failure, and shows the recorded request.
    await expect(page.getByRole('main')).toContainText('Rem blong');
    await openDialog(page);
    sandbox.reply(`POST ${reporting}`, (c) => c.json({}));
    // Sent without filling anything in, since the draft has outlived two failures and a Cancel.
    await confirm(page).click();
    await expect(dialog(page)).toBeHidden();
    await expect(page.getByRole('alertdialog')).toBeHidden();
    const request = '"lokasi":14,"detail_lokasi":"Tikungan","remark":"Rem blong","hmbd":"5"';
    const sent = sandbox.received.filter(({ url }) => url === reporting);
    // Three attempts, each with the same location, detail, description and reading.
    expect(sent.map(({ body }) => body.includes(request))).toEqual([true, true, true]);
  });

  test('finds a request that arrives late in the history, though that was opened before', async ({ page, sandbox }) => {
    const late = heldBack();
    await openPage(page, 'Breakdown');
    await report(page);
    sandbox.reply(`POST ${reporting}`, late.handler);
    await confirm(page).click();
    await page.evaluate('navigation.goBack()');
    await openPage(page, 'Breakdown');
    // Wait for the old history before the answer is let go. Otherwise the page might load the new
    // entry by itself, and the test would not show that a late answer refreshes it.
    await expect(page.getByRole('main')).toContainText('Ban kiri depan aus');
    late.release();
    await confirmAlert(page, 'Permintaan perbaikan terkirim');
    await expect(page.getByRole('main')).toContainText('Rem blong');
  });

  test('who has taken another unit meanwhile sees and sends what belongs to that one', async ({ page, sandbox }) => {
    const late = heldBack();
    // Builds a script for the page: JSON.stringify puts quotes round a name and writes null bare,
    // so both are valid code there.
    const change = (unit: string | null) =>
      page.evaluate(`app.getState().setOprData({ ...app.getState().oprData, unit: ${JSON.stringify(unit)} }, null)`);
    await openPage(page, 'Breakdown');
    await report(page);
    sandbox.reply(`POST ${reporting}`, late.handler);
    await confirm(page).click();
    await change('EX 2031/B');
    // The dialog stays open through the change and takes the name of the new unit.
    await expect(dialog(page)).toHaveAccessibleName('Repair Request for EX 2031/B');
    await press(page, 'Workshop');
    // The draft belongs to the unit it was written for, so the new one starts without it.
    await expect(field(page, 'Deskripsi kerusakan')).toHaveValue('');
    late.release();
    await confirmAlert(page, 'Permintaan perbaikan terkirim');
    // The late answer concerns DT4021: it is announced, but must not close the dialog of the other
    // unit.
    await expect(dialog(page)).toBeVisible();
    // The name has a space and a slash; unencoded, the slash would split it into two parts of the
    // path.
    expect(sandbox.received.map(({ url }) => url)).toContain(`${publicApi}/breakdown/EX%202031%2FB`);

    // Without a unit there is nothing to repair: the dialog closes and the old history goes with
    // it.
    await change(null);
    await expect(dialog(page)).toBeHidden();
    await expect(page.getByText('No Breakdown History')).toBeVisible();
    await expect(page.getByText('DT4021')).toBeHidden();
  });

  test('types above the keyboard of a small phone', async ({ page }) => {
    await page.setViewportSize({ width: 360, height: 640 });
    await openPage(page, 'Breakdown');
    await report(page);
    // 144 characters, to see that a long description does not push the button out of view.
    await field(page, 'Deskripsi kerusakan').fill('Rem blong, angin bocor. '.repeat(6));
    for (const name of ['HM Breakdown', 'Deskripsi kerusakan', 'Detail Lokasi']) {
      await field(page, name).focus();
      await page.evaluate('phone.showKeyboard(300)');
      await expect(field(page, name)).toBeInViewport();
      await expect(confirm(page)).toBeInViewport({ ratio: 1 });
      const box = await confirm(page).boundingBox();
      // The lower edge of the button has to stay above 340, where the keyboard begins. Without a
      // box the sum is 640 and the check fails.
      expect((box?.y ?? 640) + (box?.height ?? 0)).toBeLessThan(640 - 300);
      // The button for another location gives up its room while the keyboard is open. Pressing the
      // location itself, below, brings it back.
      await expect(dialog(page).getByRole('button', { name: 'CHANGE' })).toBeHidden();
    }
    await press(page, 'Breakdown Location Hauling KM 12');
    await expect(dialog(page).getByRole('button', { name: 'CHANGE' })).toBeVisible();
  });

  test('tells what the site has of the unit', async ({ page, sandbox }) => {
    const history = `GET ${publicApi}/breakdown/DT4021`;
    sandbox.reply(history, (c) => c.json({ message: 'Server sibuk' }, 500));
    await openPage(page, 'Breakdown');
    await confirmAlert(page, 'Server sibuk');
    // From now on the site answers null, which the page has to treat as an empty history and not
    // as a failure.
    sandbox.reply(history, (c) => c.json(null));
    await page.getByRole('button', { name: 'Retry' }).click();
    await expect(page.getByText('No Breakdown History')).toBeVisible();
  });
});

test('without a unit there is nothing to ask', async ({ page, open, sandbox }) => {
  await open({ nrp: '12345' });
  await openPage(page, 'Breakdown');
  await expect(page.getByText('No Breakdown History')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Minta Perbaikan' })).toBeHidden();
  // The page must not even ask for a history or a last reading, as there is no unit to ask about.
  expect(sandbox.received.filter(({ url }) => /breakdown|lastHm/.test(url))).toEqual([]);
});
