/*
 * Keys a volume into the demo card on a 320 by 568 screen and reads the result from the card's
 * text. The summary button unfolds the card, the keys build the number, and Enter folds it again
 * with value and unit in the heading.
 */
import { expect, test } from '../journey.ts';

test('litres are keyed as fast as fingers go, and enter folds the card', async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto(`${sandbox.address}/kit/keypad`);
  const card = page.getByRole('region', { name: 'Volume in an AutoResizeCard' });
  const key = (name: string) => card.getByRole('button', { name, exact: true });
  const summary = card.getByRole('button', { name: 'QUANTITY' });

  await summary.tap();
  await expect(card).toContainText('VolumeLiter');
  await expect(key('Enter')).toBeInViewport({ ratio: 1 });
  for (const name of ['7', 'C', '.', '00']) {
    // A key without a box counts as 0 by 0, so it fails the size check below.
    const { width, height } = (await key(name).boundingBox()) ?? { width: 0, height: 0 };
    expect(Math.min(width, height)).toBeGreaterThan(50);
  }
  for (const name of ['0', '1', '.', '5']) await key(name).tap();
  await expect(card).toContainText('01.5Liter');
  await key('C').tap();
  await expect(card).toContainText('VolumeLiter');

  // Taps that a busy phone hands over all at once.
  await key('2').evaluate((two: HTMLElement) => {
    // Both clicks come from one script, with no pause to render between them. A keypad that
    // appended to the digits it last drew could end at 2 instead of 22.
    two.click();
    two.click();
  });
  await expect(card).toContainText('22Liter');
  await card.getByRole('button', { name: 'Ganti satuan' }).click();
  await expect(card).toContainText('22Kg');

  await key('Enter').tap();
  await expect(summary).toHaveText('QUANTITY :22 Kg');
  await summary.tap();
  await key('C').tap();
  await key('Enter').tap();
  // An emptied value takes the colon and the unit out of the heading too.
  await expect(summary).toHaveText('QUANTITY ');
});
