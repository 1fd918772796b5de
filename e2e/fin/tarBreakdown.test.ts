/*
 * Checks the first step of a new report, where a breakdown is chosen, its unit loaded and the hour
 * meter entered. The first test has two units load in turn, one of them slowly, and tries readings
 * around the bounds. The second goes through a failed, an empty and a good answer for the same
 * choice. In both, the choice goes through `chooseBreakdown` or the same sheet by hand.
 */
import type { Page } from '@playwright/test';
import { settings } from '../../src/config/settings.ts';
import { button, confirmAlert, expect, expectPage, heldBack, openPage, test } from '../journey.ts';

const service = `https://${settings.siteHostLabels.technicalReports}.tvo-vuk.alt/reports`;
/**
 * `id` is only the place in the list; it is `originalId`, such as BD-1, that stands in the address
 * of the unit.
 */
const options = ['BD-1', 'BD-2'].map((originalId, id) => ({ id, originalId, formatted: `Rusak ${originalId}` }));
const unit = (cn: string) => ({ data: { cn, min_hm: 100, max_hm: 120.5, bd_parts: null } });

/**
 * Matched by its beginning, so the field is still found when more follows in its name.
 */
const field = (page: Page) => button(page, /^Cari ID Breakdown/);
async function chooseBreakdown(page: Page, id: string) {
  await field(page).click();
  await page.getByRole('dialog').getByRole('button', { name: id }).click();
}

test('only the unit of the chosen breakdown goes on, within the bounds of its meter', async ({
  page,
  open,
  sandbox,
}) => {
  const late = heldBack((c) => c.json(unit('EX2')));
  sandbox.reply(`GET ${service}/data-units`, (c) => c.json({ data: options }));
  sandbox.reply(`GET ${service}/data-unit/BD-1`, (c) => c.json(unit('EX1')));
  sandbox.reply(`GET ${service}/data-unit/BD-2`, late.handler);
  await open({ nrp: '52066' });
  await openPage(page, 'TarCreate');
  await chooseBreakdown(page, 'BD-1');

  const hourMeter = page.getByLabel('Hour Meter');
  const goOn = button(page, 'Lanjutkan');
  // One tenth below 100 and one above 120.5. The button can be pressed with such readings, but
  // answers with the bounds.
  for (const reading of ['99.9', '120.6']) {
    await hourMeter.fill(reading);
    await goOn.click();
    await confirmAlert(page, 'Hour meter diterima min 100 dan max 120.5');
  }
  await hourMeter.fill('');
  await expect(goOn).toBeHidden();
  // A comma does as the decimal sign; an empty field, just before, takes the button away.
  await hourMeter.fill('120,5');
  await expect(goOn).toBeVisible();

  await chooseBreakdown(page, 'BD-2');
  // The former unit stays in sight while the next one loads, but it can't be taken further, as it
  // no longer belongs to the choice.
  await expect(page.getByText('EX1', { exact: true })).toBeVisible();
  await expect(goOn).toBeHidden();
  await chooseBreakdown(page, 'BD-1');
  await expect(hourMeter).toHaveValue('0'); // it has come anew
  const answer = page.waitForResponse('**/data-unit/BD-2');
  late.release();
  // The answer for BD-2 is in before the reading is entered, so it has its chance to disturb the
  // unit chosen after it. 100 is the lower bound itself and is accepted.
  await answer;
  await hourMeter.fill('100');
  await goOn.click();
  await expect(page.getByRole('img', { name: 'Langkah 2 dari 2' })).toBeVisible();
  await button(page, 'Kembali').click();
  await expectPage(page, 'TechnicalAnalysisReport');
});

test('a unit that could not be loaded is asked for again by the same choice', async ({ page, open, sandbox }) => {
  sandbox.reply(`GET ${service}/data-units`, (c) => c.json({ data: options }));
  sandbox.reply(`GET ${service}/data-unit/BD-1`, (c) => c.json({ message: 'Server sibuk' }, 500));
  await open({ nrp: '52066' });
  await openPage(page, 'TarCreate');
  await field(page).click();
  await page.getByRole('dialog').getByRole('searchbox').fill('BD');
  await page.mouse.click(180, 40); // beside the sheet: only a choice or the back button closes it
  await page.getByRole('dialog').getByRole('button', { name: 'BD-1' }).click();
  await confirmAlert(page, 'Server sibuk');
  // The first request has no query and the second carries the search, so the press beside the
  // sheet has loaded nothing more.
  expect(sandbox.received.filter(({ url }) => url.includes('data-units')).map(({ url }) => url.split('?')[1])).toEqual([
    undefined,
    'search=BD',
  ]);

  // A good status without a unit is told as a failure too. After it, the same breakdown must be
  // asked for once more, though the choice hasn't changed.
  sandbox.reply(`GET ${service}/data-unit/BD-1`, (c) => c.json({ data: null }));
  await chooseBreakdown(page, 'BD-1');
  await confirmAlert(page, 'Jawaban server tidak lengkap');
  sandbox.reply(`GET ${service}/data-unit/BD-1`, (c) => c.json(unit('EX1')));
  await chooseBreakdown(page, 'BD-1');
  await expect(page.getByText('EX1', { exact: true })).toBeVisible();
  await button(page, 'Batal').click();
  await expect(page.getByText('EX1', { exact: true })).toBeHidden();
  await expect(field(page)).toHaveText('Search...');
});
