/*
 * Checks the list of adjustments and the form that adds one, with the sandbox answering for the
 * service. The list is only asked for on a press of 'Reload', so the first test can count requests
 * exactly and let an old answer come in after a newer one. The second takes the form through a
 * missing choice, a refusal and two successes, then goes back to the list to see what was kept.
 */
import { settings } from '../../src/config/settings.ts';
import {
  button,
  choose,
  confirmAlert,
  expect,
  expectPage,
  heldBack,
  openPage,
  pickMoment,
  pressBack,
  test,
} from '../journey.ts';

const service = settings.accountAdjustmentsRoot;
const list = `GET ${service}/sap-adjustment/get`;

test('adjustments are listed for the days that were asked for last, and only then', async ({ page, open, sandbox }) => {
  const asked = () => sandbox.received.filter(({ url }) => url.startsWith(service)).map(({ url }) => url);
  const reply = (accountName: string) => ({ data: [{ id: 7, accountName, originalAmount: 0 }] });
  await open({ nrp: '12345' });
  await openPage(page, 'Fin');
  await expect(button(page, 'Start date, 2/3/2026')).toBeVisible();

  // This answer is kept until a later one is on the page, to see whether 'Solar' would then
  // replace 'Pelumas'.
  const slow = heldBack((c) => c.json(reply('Solar')));
  sandbox.reply(list, slow.handler);
  await button(page, 'Reload').click();
  // Exactly one address also shows that opening the page asked for nothing. The wait is needed
  // before the reply is replaced below, or the first request might get the new one.
  await expect.poll(asked).toEqual([`${service}/sap-adjustment/get?startDate=2026-03-02&endDate=2026-03-02`]);

  sandbox.reply(list, (c) => c.json(reply('Pelumas')));
  await pickMoment(page, 'Start date', '2026-03-09'); // sent as picked, though it comes after the end
  await button(page, 'Reload').click();
  await expect(page.getByText('Pelumas')).toBeVisible();
  expect(asked()[1]).toContain('?startDate=2026-03-09&endDate=2026-03-02');
  const late = page.waitForResponse('**/get?startDate=2026-03-02*');
  slow.release();
  await late;

  // A failure leaves the last list standing, while the answer without `data` further down empties
  // it.
  sandbox.reply(list, (c) => c.json({}, 500));
  const failed = page.waitForResponse((response) => response.status() === 500);
  await button(page, 'Reload').click();
  await failed;
  await expect(page.getByText('Pelumas')).toBeVisible();
  await expect(page.getByText('Solar')).toBeHidden();

  sandbox.reply(list, (c) => c.json({}));
  await button(page, 'Reload').click();
  await expect(page.getByText('Pelumas')).toBeHidden();
});

/**
 * The keys are the labels of the fields. The amounts stay text all the way: '-250000,5' is sent
 * with its comma.
 */
const texts = {
  'Chart Account': '610200',
  'Account Name': 'Ban',
  'Original Amount': '1500000',
  Adjustment: '-250000,5',
  'User Id': '88',
  'Cost Center': '4100',
  Ref: 'BA-17',
};

test('an adjustment goes up once a press, with the names that were chosen, and a failure is told', async ({
  page,
  open,
  sandbox,
}) => {
  const sent = () => sandbox.received.filter(({ url }) => url === `${service}/sap-adjustment/create`);
  const call = `POST ${service}/sap-adjustment/create`;
  await open({ nrp: '12345' });
  await openPage(page, 'Fin');
  await button(page, 'Tambah').click();
  await expectPage(page, 'FinAct');

  for (const [label, text] of Object.entries(texts)) await page.getByRole('textbox', { name: label }).fill(text);
  await choose(page, 'Company', 'PT Tarvo Logistik');
  await choose(page, 'Site', 'VUK');
  // The division hasn't been chosen yet, so the press must end in the alert and send nothing.
  await button(page, 'Simpan').click();
  await confirmAlert(page, 'lengkapi data');
  expect(sent()).toHaveLength(0);

  await choose(page, 'Division', 'Plant');
  await pickMoment(page, 'Period', '2026-02-01');
  // Held back so that the second press of the double click falls while the first is still on its
  // way.
  const refusal = heldBack((c) => c.json({ message: 'Periode ditutup' }, 400));
  sandbox.reply(call, refusal.handler);
  await button(page, 'Simpan').dblclick();
  refusal.release();
  await confirmAlert(page, 'Oops!', 'Periode ditutup');
  expect(sent()).toHaveLength(1);

  sandbox.reply(call, (_, next) => next());
  // Counts on from the refused request, which was the first. Each round waits for the button to
  // come back, as a press during sending would be lost.
  for (const count of [2, 3]) {
    await button(page, 'Simpan').click();
    await expect.poll(() => sent().length).toBe(count);
    await expect(button(page, 'Simpan')).toBeEnabled();
  }
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expectPage(page, 'FinAct');
  await expect(button(page, 'Division, Plant')).toBeVisible();
  // Compares the text and not an object, so the order of the keys matters too. `period` is the day
  // that was picked, `dateInpt` the day on which the form is sent.
  expect(sent()[2]?.body).toBe(
    JSON.stringify({
      company: 'PT Tarvo Logistik',
      site: 'VUK',
      division: 'Plant',
      chartAccount: '610200',
      period: '2026-02-01',
      accountName: 'Ban',
      originalAmount: '1500000',
      adjustment: '-250000,5',
      userId: '88',
      costCenter: '4100',
      dateInpt: '2026-03-02',
      ref: 'BA-17',
      nrp: '12345',
    }),
  );
  expect(sent()[2]?.headers).not.toHaveProperty('authorization');

  await pressBack(page);
  await button(page, 'Reload').click();
  // Three were sent but the first was refused, which leaves two.
  await expect(page.getByText('BA-17')).toHaveCount(2);
});
