/*
 * Covers the start of an operation together with the check that goes out with it. Sending posts
 * the start, reloads the home screen for the record of the new operation, and then posts the check
 * with that record's id. The tests hold back or fail single requests to see that the order holds,
 * that answers survive failures, and that late replies for another unit or activity are ignored.
 * Each test begins on the start page with an operator who is already checked in.
 */
import type { Locator, Page } from '@playwright/test';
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
  settle,
  test,
} from '../journey.ts';
import { answer, check, fillIn, pickUnit, reading } from './startUnit.ts';

const masterData = 'https://units.tvo-vuk.alt/v1/master/abcByUnit';

test.beforeEach(async ({ page, sandbox, open }) => {
  // The check-in is made on the sandbox's site before the app opens, so the app finds it there
  // from its first request.
  sandbox.site.checkIn('12345');
  await open({ nrp: '12345' });
  await openPage(page, 'StartOpr');
});

test('a start goes out with its check, which carries the record of that very operation', async ({ page, sandbox }) => {
  // The list is filtered anew at each call, so the same helper shows what has been sent up to that
  // moment.
  const sent = (path: string) => sandbox.received.filter(({ url }) => url === `${publicApi}/${path}`);
  await fillIn(page);
  const rows = check(page).getByRole('group');
  await expect(rows).toHaveCount(30);
  await rows.first().getByRole('checkbox', { name: 'Terjadi Kerusakan' }).click();
  // 'Ok' without a remark is refused, and the dialog stays open for one to be picked.
  await button(page, 'Ok').click();
  await expect(page.getByText('Pilih remark terlebih dahulu')).toBeVisible();
  await button(page, 'NA').click();
  await expect(rows.first()).toContainText('Not Availlable');
  await rows.first().getByRole('checkbox', { name: 'Normal' }).click(); // a damaged row becomes normal
  await rows.nth(1).getByRole('checkbox', { name: 'Terjadi Kerusakan' }).click();
  // Back closes the remark dialog and leaves this row without an answer.
  await pressBack(page);
  await expect(page.getByRole('dialog', { name: 'Remark' })).toBeHidden();
  // This takes the first row's answer back. The helper below clicks 'Normal' once in every row, so
  // a row already normal would end up blank.
  await rows.first().getByRole('checkbox', { name: 'Normal' }).click();

  await answer(page);
  await rows.nth(2).getByRole('checkbox', { name: 'Normal' }).click(); // takes the answer back
  await button(page, 'Kirim P2H').click();
  await confirmAlert(page, 'Lengkapi isian!');
  expect(sent('startOpr')).toEqual([]);
  await expect(rows.nth(2)).toContainText('Belum dijawab');
  await expect(rows.nth(2)).toBeInViewport({ ratio: 1 });
  await rows.nth(2).getByRole('checkbox', { name: 'Terjadi Kerusakan' }).click();
  await button(page, 'Kurang').click();

  // The handler replaces itself when it answers: the first home screen request fails and the
  // repeated one succeeds. Holding it opens a gap between the start and the check in which the
  // test can look at both.
  const home = heldBack((c) => {
    sandbox.reply(`GET ${publicApi}/homeScreen`, (_, next) => next()); // asked for once more, they come
    return c.text('oops', 500);
  });
  sandbox.reply(`GET ${publicApi}/homeScreen`, home.handler);
  // Both clicks happen in one go inside the page, before it can react to the first from outside.
  // Still only one start may be sent.
  await button(page, 'Kirim P2H').evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect.poll(() => sent('startOpr')).toHaveLength(1);
  // While the sending runs, back must not close the loading dialog.
  await pressBack(page);
  await expect(page.getByRole('dialog', { name: 'Loading...' })).toBeVisible();
  // The check has to wait, as the id of the new operation is not known until the home screen has
  // come.
  expect(sent('p2h')).toEqual([]);
  home.release();
  await confirmAlert(page, 'P2H berhasil disimpan !', 'Menunggu persetujuan GL');
  await expectPage(page, 'HomeTab');
  await expect(button(page, 'Change Activity')).toBeVisible();

  // The token is cut out because it varies. Comparing the whole text also fixes the order of the
  // fields, and the array shows that there was exactly one start.
  expect(sent('startOpr').map(({ body }) => body.replace(/"token":"[^"]*"/, '"token"'))).toEqual([
    '{"token","unit":"DT4003","activity":"LH11","hmStart":"12700.5"}',
  ]);
  // The answers are a JSON string of their own and are parsed separately. If no check was sent,
  // the empty fallback makes the parsing fail here.
  const { response, ...p2h } = JSON.parse(sent('p2h')[0]?.body ?? '');
  // id_hm must equal the id of the operation now running on the sandbox's site, which ties the
  // check to this very start.
  expect(JSON.stringify(p2h)).toBe(
    `{"id_hm":${sandbox.site.runningOf('12345')?.id},"shift":"D","type":"HD 785-7","nrp":"12345","cn":"DT4003",` +
      '"doc":"P2H-DT-03","remark":"Siap","opr_status":"2","hazard":"L","gl":"20455"}',
  );
  const answers = JSON.parse(response);
  expect(answers).toHaveLength(30);
  // The second and third rows: one left normal with an empty remark, the other marked damaged with
  // 'Kurang' after its answer was taken back.
  expect(JSON.stringify(answers.slice(1, 3))).toBe(
    '[{"id":502,"kategori":"Rem","isDamage":false,"remark":""},{"id":503,"kategori":"Rem","isDamage":true,"remark":"Kurang"}]',
  );
});

async function answerOneDamaged(page: Page) {
  await answer(page);
  await check(page).getByRole('checkbox', { name: 'Terjadi Kerusakan' }).first().click();
  await button(page, 'Kurang').click();
  // The remark dialog must be gone before the caller clicks on the page behind it.
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

async function expectAnswers(page: Page) {
  // Thirty marks for thirty rows, so a row that lost its answer shows up in the count. The damaged
  // first row keeps its remark as well.
  await expect(check(page).getByRole('checkbox', { checked: true })).toHaveCount(30);
  await expect(check(page).getByRole('group').first()).toContainText('Kurang');
  for (const choice of ['SLAMET RIYADI', 'L: OK', 'Siap operasi bersyarat'])
    await expect(check(page).getByRole('button', { name: choice })).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Catatan operator' })).toHaveValue('Siap');
}

test('the answers of a check outlast each request that fails', async ({ page, sandbox }) => {
  const refuse = (call: string, message: string) => sandbox.reply(call, (c) => c.json({ message }, 503));
  const serve = (call: string) => sandbox.reply(call, (_, next) => next());
  const [form, start, p2h] = [
    `GET ${publicApi}/p2hForm/DT4003/12345`,
    `POST ${publicApi}/startOpr`,
    `POST ${publicApi}/p2h`,
  ];
  await fillIn(page);
  await answerOneDamaged(page);

  // Start and form fail together. The form is loaded again after the failed start, and its alert
  // is the one that shows.
  refuse(start, 'Unit sedang dioperasikan');
  refuse(form, 'Server sibuk');
  await button(page, 'Kirim P2H').click();
  await confirmAlert(page, 'Anda harus memiliki SIMPER dan pastikan sudah melakukan checkin unit !'); // of the start, nothing
  serve(form);
  // The form arrives a second time here, and the earlier answers must be laid over it.
  await button(page, 'Retry').click();
  await expectAnswers(page);

  // Now the start is accepted and only the check is refused, so the next sending repeats a start
  // that the site already has.
  serve(start);
  refuse(p2h, 'Form sudah ditutup');
  await button(page, 'Kirim P2H').click();
  await confirmAlert(page, 'errorForm sudah ditutup');
  await expectAnswers(page);

  serve(p2h);
  await button(page, 'Kirim P2H').click();
  await confirmAlert(page, 'P2H berhasil disimpan !');
  const sent = sandbox.received.map(({ url }) => url.replace(`${publicApi}/`, ''));
  // Three sendings: the first start is refused, the second is taken but its check is refused, and
  // the third goes through with both.
  expect(sent.filter((path) => /^(startOpr|p2h)$/.test(path)).join()).toBe('startOpr,startOpr,p2h,startOpr,p2h');
  // The start was accepted twice, yet the site holds a single operation for this operator.
  expect(sandbox.site.operations.filter(({ nrp }) => nrp === '12345')).toHaveLength(1);
});

test('what fails beside the check waits while that is sent, and takes no answer away', async ({ page, sandbox }) => {
  // The page opened before each test has its list already, so it is left and opened again to meet
  // the failing reply.
  await page.getByRole('button', { name: 'Kembali' }).click();
  sandbox.reply(`GET ${publicApi}/parkingListUnit`, (c) => c.text('oops', 500));
  await openPage(page, 'StartOpr');
  await button(page, 'Retry').click(); // nothing needs that list
  await fillIn(page);
  await answerOneDamaged(page);

  // Two separate holds let the test decide which request fails first.
  const place = heldBack((c) => c.text('oops', 500));
  const start = heldBack((c) => c.text('oops', 500));
  sandbox.reply(`POST ${publicApi}/parkingLastLocation`, place.handler);
  sandbox.reply(`POST ${publicApi}/startOpr`, start.handler);
  await page.getByRole('button', { name: 'Code Number' }).click();
  await button(page, 'Confirm').click();
  await button(page, 'Kirim P2H').click();
  // The wait is set up before the release, or the answer could pass unnoticed.
  const answered = page.waitForResponse(/parkingLastLocation/);
  place.release();
  await answered;
  // The failed place request has been answered, but the start is still held, so loading goes on
  // and the answers stay.
  await expect(page.getByRole('dialog', { name: 'Loading...' })).toBeVisible();
  await expectAnswers(page);
  start.release();
  await button(page, 'Retry').click();
  // Choosing the same activity and sub-activity again must not clear the check.
  await choose(page, 'Activity', 'LOAD & HAUL');
  await choose(page, 'Sub Activity', 'Hauling OB');
  await expectAnswers(page);

  // Another form begins blank, and so does one that the user's own change has taken away.
  sandbox.reply(`GET ${publicApi}/p2hForm/DT4003/12345`, (c) =>
    c.json({ item_check: [{ component_name: 'Rem servis' }], form_data: {} }),
  );
  // This sending brings in the new form: thirty answered rows give way to a single one, which must
  // not inherit a tick.
  await button(page, 'Kirim P2H').click();
  const tick = check(page).getByRole('checkbox', { name: 'Normal' });
  await expect(tick).toHaveCount(1);
  await expect(tick).not.toBeChecked();
  await tick.click();
  // Emptying the reading takes the check away, and typing another brings it back blank.
  await reading(page).fill('');
  await reading(page).fill('12701');
  await expect(tick).not.toBeChecked();
});

test('the second of two taps on a mark, a remark or "OK" does nothing', async ({ page }) => {
  await fillIn(page);
  const rows = check(page).getByRole('group');
  await expect(rows).toHaveCount(30);
  await choose(page, 'Pilih Group Leader', 'SLAMET RIYADI');
  // The page's clock can only be paused at a later time, so each call takes the next minute. Nine
  // calls run from 05:31 to 05:39.
  let minute = 30;
  async function tapTwice(target: Locator, gap: number, place?: { x: number; y: number }) {
    // The clicks below go to bare coordinates, so the target must be in view and at rest before it
    // is measured.
    await target.scrollIntoViewIfNeeded();
    await settle(page);
    const { x, y } = place ?? (await target.boundingBox()) ?? { x: 0, y: 0 };
    await page.clock.pauseAt(new Date(`2026-03-02T05:${++minute}:00+07:00`)); // a busy machine must not stretch the gap
    // Clicking by coordinates lets the second tap hit whatever lies there by then, as a finger
    // would. A locator would look for its own target again.
    await page.mouse.click(x + 24, y + 24);
    // With the clock paused, the page sees exactly this many milliseconds between the taps.
    await page.clock.runFor(gap);
    await page.mouse.click(x + 24, y + 24);
    await page.clock.resume();
    // Real time for a wrongly accepted second tap to show its effect.
    await page.waitForTimeout(200);
  }
  for (const [turn, gap] of [0, 120, 250].entries()) {
    // Rows 12, 20 and 28, counted from zero, well away from the first three that are ticked below.
    const row = rows.nth(12 + 8 * turn);
    await row.getByRole('checkbox', { name: 'Terjadi Kerusakan' }).click();
    const remark = button(page, 'Rusak');
    const { y: top = 0 } = (await remark.boundingBox()) ?? {};
    const marks = await check(page)
      .getByRole('checkbox')
      .evaluateAll((marks) => marks.map((mark) => mark.getBoundingClientRect().toJSON() as DOMRect));
    // The first mark lying lower than the top of the remark. Tapping there hits the dialog first
    // and, once it closes, could hit the mark behind it.
    const markBehind = marks.find(({ y }) => y > top);
    await tapTwice(remark, gap, markBehind);
    // The taps are aimed at the mark behind, so either remark may be the one under them.
    await expect(row).toContainText(/Rusak|Kurang/);
    await expect(remark).toBeHidden();

    // If the second tap counted, it would take the answer back.
    await tapTwice(rows.nth(turn).getByRole('checkbox', { name: 'Normal' }), gap);
    await button(page, 'Kirim P2H').click();
    // The check is incomplete, so sending raises an alert. The second tap on its button must not
    // reach the page beneath.
    await tapTwice(page.getByRole('alertdialog').getByRole('button'), gap);
    await expect(page.locator('[aria-modal=true]')).toHaveCount(0);
    // Each turn adds one damaged and one normal row, so 2, 4 and 6 marks are expected.
    await expect(check(page).getByRole('checkbox', { checked: true })).toHaveCount(2 * turn + 2);
  }
});

test('the activities show for a reading within reach of the last one', async ({ page, sandbox }) => {
  sandbox.reply(`GET ${publicApi}/lastHm`, (c) => c.json({ last_hm: '1012.3' }));
  await pickUnit(page, 'DT4003');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Pit Stop 2')).toBeVisible();
  // The reading may run from the last one up to 200 more, both ends included: 1012.3 and 1212.3
  // pass, 1012.2 and 1212.4 do not. A comma counts as a point, and an empty field shows nothing.
  for (const [typed, isOpen] of [
    ['1012,3', true],
    ['1212.3', true],
    ['1012.2', false],
    ['1212.4', false],
    ['', false],
  ] as const) {
    await reading(page).fill(typed);
    // The name matches as a part, so 'Sub Activity' counts too: both buttons show, or neither.
    await expect(page.getByRole('button', { name: 'Activity' })).toHaveCount(isOpen ? 2 : 0);
  }
  await reading(page).fill('1020');
  await choose(page, 'Activity', 'LOAD & HAUL');
  await choose(page, 'Sub Activity', 'Hauling OB');
  // Far beyond 1212.3, but typed after the activities were chosen. The check stays and can be
  // answered; it is the sending that refuses the reading, before any start goes out.
  await reading(page).fill('1500');
  await answer(page);
  await button(page, 'Kirim P2H').click();
  await confirmAlert(page, 'Oops!', 'Invalid Input !');
  await page.getByRole('button', { name: 'Code Number' }).click();
  await button(page, 'Confirm').click(); // the same unit
  await expect(check(page).getByRole('checkbox', { checked: true })).toHaveCount(30);
  expect(sandbox.received.some(({ url }) => url.endsWith('/startOpr'))).toBe(false);
});

test('nothing of a unit is taken for that of another', async ({ page, sandbox }) => {
  const truck = heldBack((c) => c.json({ data: { activity: [{ activity: 'LOAD & HAUL' }] } }));
  // Only the request for DT4001 is held; those for other units pass on.
  sandbox.reply(`GET ${masterData}`, (c, next) => (c.req.query('cn') === 'DT4001' ? truck.handler(c, next) : next()));
  await pickUnit(page, 'DT4001');
  await pressBack(page); // before the unit has arrived
  truck.release();
  await reading(page).fill('12041.5'); // its place and reading have come all the same

  // The next unit gets neither a last reading nor a place, so anything shown for it could only be
  // left over from DT4001.
  sandbox.reply(`GET ${publicApi}/lastHm`, (c) => c.text('oops', 500));
  sandbox.reply(`POST ${publicApi}/parkingLastLocation`, (c) => c.json({}));
  await pickUnit(page, 'DT4003');
  await button(page, 'Confirm').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  sandbox.reply(`GET ${publicApi}/lastHm`, (_, next) => next());
  sandbox.reply(`POST ${publicApi}/parkingLastLocation`, (_, next) => next());
  await page.getByRole('button', { name: 'Retry' }).click();
  await page.getByRole('button', { name: 'Code Number' }).click(); // any unit can be picked now
  await button(page, 'Confirm').click();
  // The 12041.5 typed for DT4001 must not remain in the field.
  await expect(reading(page)).toHaveValue('');
  await reading(page).fill('12041.5');
  // The range is that of DT4003, from its last reading to 200 above it. 12041.5 lies below and is
  // refused, though it was accepted for the unit before.
  await expect(page.getByRole('alert')).toHaveText('HM/KM Start: 12694.7 – 12894.7');
  await expect(page.getByRole('button', { name: 'Activity' })).toHaveCount(0);
});

test('a sub-activity belongs to the chosen activity, however late its list comes', async ({ page, sandbox }) => {
  const call = `GET ${masterData}/actvitiy`;
  const late = heldBack();
  // Only the list for LOAD & HAUL is held. The one for COAL HAULING can overtake it.
  sandbox.reply(call, (c, next) => (c.req.query('activity') === 'LOAD & HAUL' ? late.handler(c, next) : next()));
  await pickUnit(page, 'DT4003');
  await button(page, 'Confirm').click();
  await reading(page).fill('12700');
  await choose(page, 'Activity', 'LOAD & HAUL');
  await choose(page, 'Activity', 'COAL HAULING');
  late.release();
  // The older list has been released by now and must not replace the one for the activity chosen
  // last.
  await choose(page, 'Sub Activity', 'Hauling Coal ROM - Crusher');
  sandbox.reply(call, (c) => c.text('oops', 500));
  await choose(page, 'Activity', 'LOAD & HAUL');
  // Without a sub-activity there is no check, so the one chosen under the other activity must be
  // gone.
  await expect(check(page)).toBeHidden();
  await page.getByRole('button', { name: /^Sub Activity/ }).click();
  await expect(page.getByRole('dialog', { name: 'Sub Activity' })).toContainText('No Option');
  await pressBack(page);
  sandbox.reply(call, (_, next) => next());
  await choose(page, 'Activity', 'LOAD & HAUL');
  await choose(page, 'Sub Activity', 'Hauling OB');

  await expect(check(page).getByRole('checkbox').first()).toBeVisible();
  // No dialog may be open, or back would close that instead of meeting the check.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await pressBack(page);
  await expect(page.getByRole('status').filter({ hasText: 'Back button not allowed !' })).toBeVisible();
  // Navigates from inside the app, so the start page stays beneath and can be returned to.
  await page.evaluate("navigation.navigate('ChatbotSupport')");
  await expectPage(page, 'ChatbotSupport');
  await pressBack(page); // holds for the check alone
  await expectPage(page, 'StartOpr');
  // The page's own button still leaves, although the back button is held.
  await page.getByRole('button', { name: 'Kembali' }).click();
  await expectPage(page, 'HomeTab');
});
