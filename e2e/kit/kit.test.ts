/*
 * Checks the basic pieces of the component kit on their demo pages: selection sheets, fields, a
 * menu and a page that yields to the keyboard. The demo pages write the name of the callback that
 * ran, with its argument, into a status line, and the tests read it there. Movement is judged by
 * the top edge of a piece, polled until it comes to rest.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../journey.ts';

const told = (page: Page) => page.getByRole('status');
/**
 * Whole pixels make positions comparable. A piece without a box gives -1, which matches none of
 * the places expected below.
 */
const topOf = async (piece: Locator) => Math.round((await piece.boundingBox())?.y ?? -1);

test.describe('a selection sheet', () => {
  test.beforeEach(async ({ page, sandbox }) => {
    await page.goto(`${sandbox.address}/kit/sheets`);
    await page.getByRole('button', { name: '2.000 lokasi' }).click();
  });

  test('narrows by search, and tells the place in the whole list', async ({ page }) => {
    const sheet = page.getByRole('dialog', { name: 'Pilih Lokasi Kerja' });
    await expect(sheet).toContainText('2000 lokasi tersedia');
    const search = sheet.getByRole('searchbox', { name: 'Cari lokasi...' });
    await expect.poll(() => topOf(sheet)).toBe(127); // it has slid in
    // Measured after the slide, or the comparison further down would start from a place in
    // mid-movement.
    const place = await topOf(search);
    // Spaces alone count as no search, so the full number stays.
    await search.fill('  ');
    await expect(sheet).toContainText('2000 lokasi tersedia');
    await search.fill('site-1999');
    await expect(sheet).toContainText('1 lokasi tersedia');
    // One row is left of 2000, yet the sheet keeps its height and the field does not jump while
    // someone types.
    expect(await topOf(search)).toBe(place);
    await sheet.getByRole('button', { name: 'Energi Nusantara Pit 1999' }).click();
    // The number is the zero-based place in the unfiltered list: Pit 1999 gives 1998. Its place
    // among the search results would have been 0.
    await expect(told(page)).toHaveText('onSelect Energi Nusantara Pit 1999 1998');
    await expect(sheet).toBeHidden();
  });

  test('opens anew with the whole list, however it was closed', async ({ page }) => {
    const sheet = page.getByRole('dialog', { name: 'Pilih Lokasi Kerja' });
    const search = sheet.getByRole('searchbox');
    // The last way clicks at height 20, above the sheet, whose top rests at 127.
    const ways = [
      () => page.keyboard.press('Escape'),
      () => sheet.getByRole('button', { name: 'Tutup' }).click(),
      () => page.mouse.click(195, 20),
    ];
    for (const close of ways) {
      // A search without hits makes any leftover visible: after reopening, both the field and the
      // list would show it.
      await search.fill('tidak ada');
      await expect(sheet).toContainText('Data tidak ditemukan');
      // Clicking plain text takes the focus off the search field, so Escape has to work from
      // elsewhere in the sheet as well.
      await sheet.getByText('Coba kata kunci lain').click();
      await close();
      await expect(sheet).toBeHidden();
      await page.getByRole('button', { name: '2.000 lokasi' }).click();
      await expect(search).toHaveValue('');
      await expect(sheet).toContainText('Bara Jaya Pit 1');
    }
  });
});

test('a sheet that can be dragged closes by a long pull, and its list scrolls as ever', async ({ page, sandbox }) => {
  await page.goto(`${sandbox.address}/kit/sheets`);
  await page.getByRole('button', { name: 'Tarik ke bawah' }).click();
  const sheet = page.getByRole('dialog', { name: 'Lokasi' });
  const first = sheet.getByText('Bara Jaya Pit 1', { exact: true });
  await expect.poll(() => topOf(sheet)).toBe(127);

  // Playwright's own touchscreen can tap but not drag, so the touches go through the DevTools
  // protocol, which ties this test to Chromium.
  const devTools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints: heights.map((y) => ({ x: 195, y })) });
  async function drag(from: number, to: number) {
    await touch('touchStart', from);
    for (let step = 1; step <= 8; step++) {
      // Eight even steps: from 700 to 300 the finger moves 50 pixels at a time, by way of 650, 600
      // and so on.
      await touch('touchMove', from + ((to - from) * step) / 8);
      await page.waitForTimeout(30); // or it would be a fling
    }
    await touch('touchEnd');
  }
  await first.hover(); // the sheet takes touches now
  await drag(700, 300);
  await expect(first).not.toBeInViewport();
  // A pull downwards that starts in a scrolled list brings the list back and must leave the sheet
  // open.
  await drag(300, 800);
  await expect(first).toBeInViewport();
  // Height 140 is 13 pixels below the top of the sheet, so this grips its upper edge. A pull of 60
  // pixels springs back to 127, while the 200 pixels below close it.
  await drag(140, 200);
  await expect.poll(() => topOf(sheet)).toBe(127);
  await drag(140, 340);
  await expect(sheet).toBeHidden();
});

test('fields are typed into, or open a choice', async ({ page, sandbox }) => {
  await page.goto(`${sandbox.address}/kit/controls`);
  await page.getByRole('textbox', { name: 'Nama' }).fill('Budi');
  await expect(page.getByRole('textbox', { name: 'Nama' })).toHaveValue('Budi');
  await expect(page.getByRole('alert')).toHaveText('Tidak valid!');
  await page.getByRole('button', { name: 'Alasan Pilih' }).click();
  await expect(told(page)).toHaveText('onPress Alasan');
  await page.getByRole('button', { name: 'Tanggal masuk' }).click(); // disabled as well: its caller decides
  await expect(told(page)).toHaveText('onPress Tanggal masuk');
  await page.getByRole('radio', { name: 'Tidak Membawa Keluarga' }).click();
  await expect(told(page)).toHaveText('onValueChange 1');
  await expect(page.getByRole('radio', { name: 'Tidak Membawa Keluarga' })).toBeChecked();
  await page.getByRole('button', { name: 'LOGIN' }).click();
  await expect(told(page)).toHaveText('onPress while loading');
});

test('a menu shows what is to be shown, and leaves a press to the list when it asks for it', async ({
  page,
  sandbox,
}) => {
  await page.goto(`${sandbox.address}/kit/page`);
  const entries = page.getByRole('button', { name: /Fit To Work|Catatan|Peduli|show|Tersembunyi/ });
  await expect(entries).toHaveCount(6);
  // The second entry brings its own handler, which runs by itself; the fifth has none, so the
  // list's handler is called and told which entry it was.
  await entries.nth(1).click();
  await expect(told(page)).toHaveText('own onPress');
  await entries.nth(4).click();
  await expect(told(page)).toHaveText('onItemPress Catatan Kehadiran');
});

test('a page makes room for the keyboard', async ({ page, sandbox }) => {
  await page.goto(`${sandbox.address}/kit/page`);
  const button = page.getByRole('button', { name: 'AJUKAN CUTI' });
  const top = () => topOf(button);
  const before = await top();
  await page.evaluate('phone.showKeyboard(300)');
  // The button has to rise by exactly the height of the keyboard, and come back to its first place
  // once that height is 0.
  await expect.poll(top).toBe(before - 300);
  await page.evaluate('phone.showKeyboard(0)');
  await expect.poll(top).toBe(before);
});
