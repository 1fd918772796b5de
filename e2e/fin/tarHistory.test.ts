/*
 * Checks the list of technical reports: its count against the month's target, the state on each
 * card, the ways to a report and to the form for a new one, and the refresh by pulling. The
 * refresh test swaps the reply of the report service before each pull, because the pull is what
 * sends the request.
 */
import type { Page } from '@playwright/test';
import { settings } from '../../src/config/settings.ts';
import { button, expect, expectPage, heldBack, openPage, pressBack, settle, test } from '../journey.ts';

const call = `GET https://${settings.siteHostLabels.technicalReports}.tvo-vuk.alt/reports`;
const cards = (page: Page) => button(page, /^No : /);

/**
 * Drags the mouse 200 pixels down the page. Raw mouse moves do not wait for an element to be
 * stable, so the page has to settle first.
 */
async function pull(page: Page) {
  await settle(page);
  await page.mouse.move(195, 450);
  await page.mouse.down();
  await page.mouse.move(195, 650);
  await page.mouse.up();
}

test("an employee sees how many of the month's reports are written, and how far each is", async ({ page, open }) => {
  await open({ nrp: '52066' });
  await openPage(page, 'TechnicalAnalysisReport');
  await expect(page.getByText('Anda melaporkan 2 dari 4 TAR.')).toBeVisible();
  await expect(cards(page).first()).toHaveText(/^No : TAR-071-03-2026ID : BD-.+DT4021No Unit4021.+WAITING GL$/);
  await expect(cards(page).nth(1)).toHaveText(/^No : TAR-070-03-2026.+WAITING SH$/);
  await cards(page).nth(1).click();
  await expectPage(page, 'TarDetail');
  await expect(page.getByRole('heading', { name: 'TAR-070-03-2026' })).toBeVisible();
  // The label and its value are siblings, so the text is read from their parent element.
  await expect(page.getByText('Code Unit').locator('..')).toContainText('DZ1104');
  await pressBack(page);
  await button(page, 'Tambah TAR').click();
  await expectPage(page, 'TarCreate');
});

test('a failed pull empties the list, and the next one fills it again', async ({ page, open, sandbox }) => {
  await open({ nrp: '52066' });
  await openPage(page, 'TechnicalAnalysisReport');
  const count = page.getByText('Anda melaporkan');
  await expect(count).toHaveText('Anda melaporkan 2 dari 4 TAR.');
  // Holding the refusal back gives time to see that the old cards stay while the request is under
  // way; without it they might be gone before the check.
  const refusal = heldBack((c) => c.json({ message: 'Server sibuk' }, 500));
  sandbox.reply(call, refusal.handler);
  await pull(page);
  await expect(cards(page).first()).toBeVisible(); // until the answer has come
  refusal.release();
  await expect(cards(page)).toHaveCount(0);
  await expect(count).toHaveText('Anda melaporkan 0 dari 4 TAR.');
  await expect(page.getByRole('alertdialog')).toBeHidden();

  // Five entries share one id and must still give five cards. The count may also exceed the
  // target: 5 of 4.
  sandbox.reply(call, (c) => c.json({ data: Array(5).fill({ id: 1, noSurat: 'TAR-1-03-2026' }) }));
  await pull(page);
  await expect(count).toHaveText('Anda melaporkan 5 dari 4 TAR.');
  await expect(cards(page)).toHaveCount(5);
});
