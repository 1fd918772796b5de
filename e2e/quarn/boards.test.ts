/*
 * Compares how two boards, EquipActivity and UnitStatus, show the same trucks, and what they do
 * when their data fail. The first test changes the sandbox's site before opening a board, so both
 * read one state; the second replaces the answers themselves. Every test starts from the session
 * that beforeEach opens.
 */
import { button, expect, openPage, pressBack, test } from '../journey.ts';

const activities = 'GET https://units.tvo-vuk.alt/v1/report/today/unit-all';
const readiness = 'GET https://device-data.tvo-qo.alt/hpr/v1/fleet/unit-status';

test.beforeEach(({ open }) => open({ nrp: '20871' }));

test('a truck without its check and a broken one show so on both boards', async ({ page, sandbox }) => {
  const truck = sandbox.site.unitOf('DT4030');
  // The truck is started with no P2H recorded in this test, which one board shows as NOT OK and
  // the other as No P2H.
  if (truck) sandbox.site.startUnit('18230', truck, 'LH11', truck.hm);
  sandbox.site.breakDown('DT4031', 'Pit Utara', 'Ban pecah');

  await openPage(page, 'EquipActivity');
  await expect(page.getByText('SITE VUK')).toBeVisible();
  await expect(button(page, /^DT4031, breakdown/)).toHaveText('D4031');
  await button(page, /^DT4030/).click();
  const card = page.getByRole('dialog', { name: 'EQUIPMENT STATUS' });
  await expect(card).toContainText('CODE NUMBER:DT4030Activity ID:OB02P2H:NOT OKSTATUS:Operator:');
  await pressBack(page);
  // The card is still open after the back press, since its own CLOSE button is what is clicked
  // next.
  await card.getByRole('button', { name: 'CLOSE' }).click();
  await expect(card).toBeHidden();

  await page.evaluate("navigation.navigate('UnitStatus')");
  await expect(page.getByRole('listitem', { name: 'DT4030, No P2H' })).toBeVisible();
  await expect(page.getByRole('listitem', { name: 'DT4031, Breakdown' })).toBeVisible();
  await button(page, 'Kembali').last().click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('boards say nothing of a failure, and that of readiness takes a list whatever its status', async ({
  page,
  sandbox,
}) => {
  // Collected from before the first board opens, because the console is the one place where this
  // failure shows: no alert comes up.
  const lines: string[] = [];
  page.on('console', (line) => lines.push(line.text()));
  sandbox.reply(activities, (c) => c.json({ message: 'Gangguan' }, 500));
  sandbox.reply(readiness, (c) => c.text('Gangguan', 500));
  await openPage(page, 'EquipActivity');
  await expect(page.getByLabel('Memuat')).toBeHidden();
  await expect(page.getByRole('heading')).toHaveText(['Equipment Activity']);

  await page.evaluate("navigation.navigate('UnitStatus')");
  await expect.poll(() => lines.join()).toContain('what is wrong');
  // This word is on the board even though no list has arrived, so seeing it does not mean that a
  // unit is down.
  await expect(page.getByText('Breakdown')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await button(page, 'Kembali').last().click();

  // Sent with status 500, yet the list inside is used. The unit appears under its code, with Null
  // for the status 'ready'.
  sandbox.reply(readiness, (c) => c.json({ data: [{ codenumber: 'EX1203', statusUnit: 'ready' }] }, 500));
  await openPage(page, 'UnitStatus');
  await expect(page.getByRole('listitem')).toHaveAccessibleName('EX1203, Null');
});
