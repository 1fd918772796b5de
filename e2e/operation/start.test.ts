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
import { answer, check, fillIn, pickUnit, reading } from './startUnit.ts';

const masterData = 'https://units.tvo-vuk.alt/v1/master/abcByUnit';

test.beforeEach(async ({ page, sandbox, open }) => {
  sandbox.site.checkIn('12345');
  await open({ nrp: '12345' });
  await openPage(page, 'StartOpr');
});

test('a start goes out with its check, which carries the record of that very operation', async ({ page, sandbox }) => {
  const sent = (path: string) => sandbox.received.filter(({ url }) => url === `${publicApi}/${path}`);
  await fillIn(page);
  const rows = check(page).getByRole('group');
  await expect(rows).toHaveCount(30);
  await rows.first().getByRole('checkbox', { name: 'Terjadi Kerusakan' }).click();
  await button(page, 'Ok').click();
  await expect(page.getByText('Pilih remark terlebih dahulu')).toBeVisible();
  await button(page, 'NA').click();
  await expect(rows.first()).toContainText('Not Availlable');
  await rows.first().getByRole('checkbox', { name: 'Normal' }).click(); // a damaged row becomes normal
  await rows.nth(1).getByRole('checkbox', { name: 'Terjadi Kerusakan' }).click();
  await pressBack(page);
  await expect(page.getByRole('dialog', { name: 'Remark' })).toBeHidden();
  await rows.first().getByRole('checkbox', { name: 'Normal' }).click();

  await answer(page);
  await rows.nth(2).getByRole('checkbox', { name: 'Normal' }).click(); // takes the answer back
  await button(page, 'Kirim P2H').click();
  await confirmAlert(page, 'Lengkapi isian!');
  expect(sent('startOpr')).toEqual([]);
  await rows.nth(2).getByRole('checkbox', { name: 'Terjadi Kerusakan' }).click();
  await button(page, 'Kurang').click();

  const home = heldBack();
  sandbox.reply(`GET ${publicApi}/homeScreen`, home.handler);
  await button(page, 'Kirim P2H').evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect.poll(() => sent('startOpr')).toHaveLength(1);
  await pressBack(page);
  await expect(page.getByRole('dialog', { name: 'Loading...' })).toBeVisible();
  expect(sent('p2h')).toEqual([]);
  home.release();
  await confirmAlert(page, 'P2H berhasil disimpan !', 'Menunggu persetujuan GL');
  await expectPage(page, 'HomeTab');
  await expect(button(page, 'Change Activity')).toBeVisible();

  expect(sent('startOpr').map(({ body }) => body.replace(/"token":"[^"]*"/, '"token"'))).toEqual([
    '{"token","unit":"DT4003","activity":"LH11","hmStart":"12700.5"}',
  ]);
  const { response, ...p2h } = JSON.parse(sent('p2h')[0]?.body ?? '');
  expect(JSON.stringify(p2h)).toBe(
    `{"id_hm":${sandbox.site.runningOf('12345')?.id},"shift":"D","type":"HD 785-7","nrp":"12345","cn":"DT4003",` +
      '"doc":"P2H-DT-03","remark":"Siap","opr_status":"2","hazard":"L","gl":"20455"}',
  );
  const answers = JSON.parse(response);
  expect(answers).toHaveLength(30);
  expect(JSON.stringify(answers.slice(1, 3))).toBe(
    '[{"id":502,"kategori":"Rem","isDamage":false,"remark":""},{"id":503,"kategori":"Rem","isDamage":true,"remark":"Kurang"}]',
  );
});

test('a start or a check that has failed is told as such, and the check begins anew', async ({ page, sandbox }) => {
  const requests = () =>
    sandbox.received.map(({ url }) => url.replace(`${publicApi}/`, '')).filter((url) => /^(startOpr|p2h)$/.test(url));
  await fillIn(page);
  await answer(page);
  sandbox.reply(`POST ${publicApi}/startOpr`, (c) => c.json({ message: 'Unit sedang dioperasikan' }, 400));
  await button(page, 'Kirim P2H').click();
  await expect(button(page, 'Kirim P2H')).toBeHidden();
  await expect(check(page).getByRole('checkbox', { checked: true })).toHaveCount(0);
  await expect(reading(page)).toHaveValue('12700.5');

  sandbox.reply(`POST ${publicApi}/startOpr`, (_, next) => next());
  sandbox.reply(`POST ${publicApi}/p2h`, (c) => c.json({ message: 'Form sudah ditutup' }, 400));
  await answer(page);
  await button(page, 'Kirim P2H').click();
  await confirmAlert(page, 'errorForm sudah ditutup');
  sandbox.reply(`POST ${publicApi}/p2h`, (_, next) => next());
  await answer(page);
  await button(page, 'Kirim P2H').click();
  await confirmAlert(page, 'P2H berhasil disimpan !');
  expect(requests()).toEqual(['startOpr', 'startOpr', 'p2h', 'startOpr', 'p2h']);
  expect(sandbox.site.operations.filter(({ nrp }) => nrp === '12345')).toHaveLength(1);
});

test('the activities show for a reading within reach of the last one', async ({ page, sandbox }) => {
  sandbox.reply(`GET ${publicApi}/lastHm`, (c) => c.json({ last_hm: '1012.3' }));
  await pickUnit(page, 'DT4003');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Pit Stop 2')).toBeVisible();
  for (const [typed, isOpen] of [
    ['1012,3', true],
    ['1212.3', true],
    ['1012.2', false],
    ['1212.4', false],
    ['', false],
  ] as const) {
    await reading(page).fill(typed);
    await expect(page.getByRole('button', { name: 'Activity' })).toHaveCount(isOpen ? 2 : 0);
  }
  await reading(page).fill('1020');
  await choose(page, 'Activity', 'LOAD & HAUL');
  await choose(page, 'Sub Activity', 'Hauling OB');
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
  sandbox.reply(`GET ${masterData}`, (c, next) => (c.req.query('cn') === 'DT4001' ? truck.handler(c, next) : next()));
  await pickUnit(page, 'DT4001');
  await pressBack(page); // before the unit has arrived
  truck.release();
  await reading(page).fill('12041.5'); // its place and reading have come all the same

  sandbox.reply(`GET ${publicApi}/lastHm`, (c) => c.text('oops', 500));
  sandbox.reply(`POST ${publicApi}/parkingLastLocation`, (c) => c.json({}));
  await pickUnit(page, 'DT4003');
  await button(page, 'Confirm').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  sandbox.reply(`GET ${publicApi}/lastHm`, (_, next) => next());
  sandbox.reply(`POST ${publicApi}/parkingLastLocation`, (_, next) => next());
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(reading(page)).toHaveValue('');
  await reading(page).fill('12041.5');
  await expect(page.getByRole('alert')).toHaveText('HM/KM Start: 12694.7 – 12894.7');
  await expect(page.getByRole('button', { name: 'Activity' })).toHaveCount(0);
});

test('a sub-activity belongs to the chosen activity, however late its list comes', async ({ page, sandbox }) => {
  const call = `GET ${masterData}/actvitiy`;
  const late = heldBack();
  sandbox.reply(call, (c, next) => (c.req.query('activity') === 'LOAD & HAUL' ? late.handler(c, next) : next()));
  await pickUnit(page, 'DT4003');
  await button(page, 'Confirm').click();
  await reading(page).fill('12700');
  await choose(page, 'Activity', 'LOAD & HAUL');
  await choose(page, 'Activity', 'COAL HAULING');
  late.release();
  await choose(page, 'Sub Activity', 'Hauling Coal ROM');
  sandbox.reply(call, (c) => c.text('oops', 500));
  await choose(page, 'Activity', 'LOAD & HAUL');
  await expect(check(page)).toBeHidden();
  await page.getByRole('button', { name: /^Sub Activity/ }).click();
  await expect(page.getByRole('dialog', { name: 'Sub Activity' })).toContainText('No Option');
  await pressBack(page);
  sandbox.reply(call, (_, next) => next());
  await choose(page, 'Activity', 'LOAD & HAUL');
  await choose(page, 'Sub Activity', 'Hauling OB');

  await expect(check(page).getByRole('checkbox').first()).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await pressBack(page);
  await expect(page.getByRole('status').filter({ hasText: 'Back button not allowed !' })).toBeVisible();
  await page.getByRole('button', { name: 'Kembali' }).click();
  await expectPage(page, 'HomeTab');
});
