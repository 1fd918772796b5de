/*
 * Steps shared by the start tests, from picking a unit to answering its whole check. They are
 * meant to run in that order: the check appears only after a unit, a reading and both activities
 * are set, and only then can it be answered.
 */
import type { Page } from '@playwright/test';
import { button, choose, expect } from '../journey.ts';

export const reading = (page: Page) => page.getByRole('textbox', { name: 'HM/KM Start' });
export const check = (page: Page) => page.getByRole('region', { name: 'Pre Use Check' });

export async function pickUnit(page: Page, code: string) {
  // The button goes by either label, so a unit can be picked for the first time or changed.
  await page.getByRole('button', { name: /^(Pilih Alat|Code Number)/ }).click();
  const dialog = page.getByRole('dialog', { name: 'Pilih Alat' });
  const change = dialog.getByRole('button', { name: 'CHANGE' });
  const search = dialog.getByRole('searchbox');
  // The dialog opens on the present choice or on the search. isVisible does not wait, so one of
  // them must be there before it is asked.
  await change.or(search).first().waitFor();
  if (await change.isVisible()) await change.click();
  await search.fill(code.toLowerCase());
  await dialog.getByRole('button', { name: code }).click();
}

/** Up to the check, which appears for this unit. */
export async function fillIn(page: Page, { unit = 'DT4003', hm = '12700.5' } = {}) {
  await pickUnit(page, unit);
  await button(page, 'Confirm').click();
  await reading(page).fill(hm);
  await choose(page, 'Activity', 'LOAD & HAUL');
  await choose(page, 'Sub Activity', 'Hauling OB');
  await expect(check(page)).toContainText(unit);
}

export async function answer(page: Page) {
  await expect(check(page).getByRole('group')).toHaveCount(30);
  // A click on a row already normal takes its answer back, so the rows must not be normal
  // beforehand. all() does not wait either, hence the count above.
  for (const row of await check(page).getByRole('checkbox', { name: 'Normal' }).all()) await row.click();
  await choose(page, 'Pilih Group Leader', 'SLAMET RIYADI');
  await choose(page, 'Kode Bahaya', 'L: OK');
  await choose(page, 'Status Operasional', 'Siap operasi bersyarat');
  await page.getByRole('textbox', { name: 'Catatan operator' }).fill('Siap');
}
