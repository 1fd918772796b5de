/*
 * Tries out the chat messages on their kit page: folding, copying by a long press and opening
 * links.
 */
import { askedOf, expect, test } from '../journey.ts';

test('a message folds from five lines on, is copied as written, and opens no address but a safe one', async ({
  page,
  sandbox,
}) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const copied = () => page.evaluate(() => navigator.clipboard.readText());
  const example = (title: string) => page.getByRole('region', { name: title, exact: true });
  await page.goto(`${sandbox.address}/kit/chatassistant`);

  await expect(example('UserMessage fourLines').getByRole('button')).toHaveCount(0);
  const long = example('UserMessage long');
  const text = long.getByText('Roster saya berubah');
  // The height of the element around the text, divided by 24 pixels a line: 96 gives 4.
  const lines = async () => ((await text.locator('..').boundingBox())?.height ?? 0) / 24;
  await expect.poll(lines).toBe(4);
  await text.click({ delay: 600 });
  // The sentence must come four times, so the folded message is copied whole.
  await expect.poll(copied).toMatch(/^(Roster saya berubah .* lambat\. ?){4}$/);
  await long.getByRole('button', { name: 'Tampilkan semua' }).click();
  await expect.poll(lines).toBeGreaterThan(8);
  await long.getByRole('button', { name: 'Ringkas' }).click();
  await expect.poll(lines).toBe(4);

  const answer = example('AiMessage');
  await answer.getByText('Setelah').click({ delay: 600 });
  await expect.poll(copied).toContain('Setelah **12 bulan** bekerja');
  await answer.getByText('Jangan dibuka').click();
  for (const name of ['panduan cuti', 'Alur persetujuan']) await answer.getByRole('link', { name }).click();
  // Three texts were tapped, but two links may reach the phone; "Jangan dibuka" must leave no
  // trace.
  expect(await askedOf(page)).toEqual(['link: https://hris.practice/cuti', 'link: https://hris.practice/alur.png']);
});
