/*
 * Tests the pickers of the kit, with long, short and empty lists, and the headers that lead back.
 * A choice is reported in the status line as an id, a value or a position, depending on the
 * picker. The test for double taps stops the clock, as its outcome depends on how long the list
 * has been open.
 */
import { choose, expect, shieldOf, test } from '../journey.ts';

test.beforeEach(async ({ page, sandbox }) => {
  await page.goto(`${sandbox.address}/kit/pickers`);
});

test('one of 2,000 options is found by its name and told by its id', async ({ page }) => {
  const boxes = page.getByRole('region', { name: 'InputBox' });
  const card = page.getByRole('dialog', { name: 'Code Number' });
  const search = card.getByPlaceholder('Search Code Number');
  await boxes.getByRole('button', { name: 'Code Number' }).click();
  await expect(card.getByRole('button', { name: 'Excavator PC 1', exact: true })).toBeVisible();
  // The list holds 2,000 options but draws just part of them at a time. The option awaited above
  // has to be there first, since count() does not wait.
  expect(await card.getByRole('button').count()).toBeLessThan(100);
  // Case makes no difference to the search, and part of a name is enough.
  await search.fill('DOZER d 199');
  await card.getByRole('button', { name: 'Dozer D 1998' }).click();
  // The id runs one behind the number in the name: Dozer D 1998 has 1997.
  await expect(page.getByRole('status')).toHaveText('unit 1997');

  // The box now carries the choice in its name, and the search starts empty again.
  await boxes.getByRole('button', { name: 'Code Number, Dozer D 1998' }).click();
  await expect(search).toHaveValue('');
  await search.fill('grader');
  await expect(card).toContainText('No data');
  await page.evaluate('phone.showKeyboard(300)');
  // On a screen 844 high the keyboard leaves 544, and the card has to shrink to less than that.
  await expect.poll(async () => (await card.boundingBox())?.height).toBeLessThan(844 - 300);
});

test('a short list is told by value or by position', async ({ page }) => {
  const pills = page.getByRole('region', { name: 'InputOption' });
  await choose(page, 'Kode Bahaya', 'Medium');
  // This pill shows the value, M for Medium, whereas the next one shows the label and reports a
  // position.
  await expect(pills.getByRole('button', { name: 'Kode Bahaya, M' })).toBeVisible();
  await choose(page, 'Reason', 'Close');
  await expect(pills.getByRole('button', { name: 'Reason, Close' })).toBeVisible();
  await expect(page.getByRole('status')).toHaveText('reason 1');
});

test('the second tap of a double tap neither closes the list nor chooses from it', async ({ page }) => {
  await page.removeLocatorHandler(shieldOf(page)); // the single taps are to meet it, too
  await page.clock.install({ time: 0 });
  // From here on time stands still unless runFor moves it. The reload lets the page start under
  // this clock.
  await page.clock.pauseAt(1000);
  await page.reload();
  const unit = page.getByRole('region', { name: 'InputOption' }).getByRole('button', { name: 'Code Number' });
  // The second click falls where the list has just opened, and must neither close it nor choose
  // from it.
  await unit.dblclick();
  await page.clock.runFor(100);
  const place = await page.getByRole('button', { name: 'Excavator PC 4', exact: true }).boundingBox();
  // Clicks by coordinates, because a locator's click would first wait until nothing covers the
  // option. The 10 pixels put the tap inside the row.
  const tap = () => page.mouse.click(195, (place?.y ?? 0) + 10);
  await tap();
  // The tap 100 ms after opening was ignored; 300 ms later the same tap counts, and Excavator PC 4
  // is told as unit 3.
  await page.clock.runFor(300);
  await expect(page.getByRole('status')).toBeHidden();
  await tap();
  await expect(page.getByRole('status')).toHaveText('unit 3');
});

test('what is no choice can not be chosen', async ({ page }) => {
  const boxes = page.getByRole('region', { name: 'InputBox' });
  await boxes.getByRole('button', { name: 'Status' }).click();
  await expect(page.getByRole('button', { name: 'No Data' })).toBeDisabled();
  await page.getByRole('button', { name: 'Open' }).hover(); // the card has faded in
  await page.mouse.click(195, 30); // beside it
  await expect(page.getByRole('dialog', { name: 'Status' })).toBeHidden();
  await boxes.getByRole('button', { name: 'Lokasi' }).click();
  const card = page.getByRole('dialog', { name: 'Lokasi' });
  // The whole text is compared, so title and hint run together without a space, and nothing else
  // may be in the card.
  await expect(card).toHaveText('No OptionOption choices empty');
  await expect(card.getByRole('button')).toHaveCount(0);
});

test('the older headers lead back', async ({ page, sandbox }) => {
  // Starts at the kit's front page so that there is something to go back to. The first header
  // merely reports its key, while the second really returns.
  await page.goto(`${sandbox.address}/kit`);
  await page.getByRole('button', { name: 'OlderViews' }).click();
  await page.getByRole('region', { name: 'BackArrow' }).getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('status')).toHaveText('onKeyPress Home');
  await page.getByRole('region', { name: 'BackChevron' }).getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'Component kit' })).toBeVisible();
});
