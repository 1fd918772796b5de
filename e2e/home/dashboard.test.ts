/*
 * Covers three parts of the home page that depend on the user or on server data: the picture
 * banner, the targets of a supervisor and the hourly production of an excavator operator. Each
 * test opens the page as the fitting user and, where needed, replaces the answer behind that part.
 */
import { expect, heldBack, publicApi, test } from '../journey.ts';

test('the banner keeps its room, takes twelve pictures, and goes on by itself', async ({ page, open, sandbox }) => {
  const url = `${publicApi}/jumbotron/rest.png`;
  // Fourteen pictures are offered so that the limit of twelve shows in the names. The answer is
  // held until the card's position has been measured, and the card must not move when the pictures
  // come.
  const { handler, release } = heldBack((c) => c.json({ data: Array.from({ length: 14 }, () => ({ url })) }));
  sandbox.reply(`GET ${publicApi}/jumbotron/square`, handler);
  await open({ nrp: '12345', isPublicNetwork: false });
  const card = page.getByRole('button', { name: 'Absen Masuk' });
  await expect(card).toBeEnabled();
  const place = await card.boundingBox();
  release();

  const picture = (position: number) => page.getByRole('img', { name: `Pengumuman ${position} dari 12` });
  await expect(picture(1)).toBeInViewport();
  expect(await card.boundingBox()).toEqual(place);
  // Nothing is pressed here: the second picture has to slide into view by itself within seven
  // seconds.
  await expect(picture(2)).toBeInViewport({ ratio: 0.9, timeout: 7000 });
  await expect(picture(12)).toBeAttached();
});

test('a supervisor sees the targets of a period, and opens their history', async ({ page, open }) => {
  await open({ nrp: '20871' });
  await expect(page.getByRole('button', { name: 'Inspeksi' })).toBeVisible();
  await page.getByRole('radio', { name: 'Bulan ini' }).click();
  await expect(page.getByRole('button', { name: 'Inspeksi' })).toBeHidden();
  // The percentage is rounded, 97.5 of 100 giving 98%.
  await page.getByRole('button', { name: 'ATR: 97.5 / 100, 98%' }).click();
  await expect(page.getByRole('heading', { name: 'Catatan Kehadiran' })).toBeVisible();
});

test('an excavator operator sees the hours of today, or a title alone', async ({ page, open, sandbox }) => {
  const call = `GET ${publicApi}/prodByHourly/2026-03-02/12345`;
  // The last hour arrives as text: '120,9' is cut to 120 at the comma, and '160 BCM' loses its
  // unit. An hour with no production is still listed.
  sandbox.reply(call, (c) =>
    c.json({
      data: [
        { time: '06.00', prod: 135, plan: 100 },
        { time: '07.00', prod: 0, plan: 100 },
        { time: '08.00', prod: '120,9', plan: '160 BCM' },
      ],
    }),
  );
  await open({ nrp: '12345' });
  await expect(page.getByText('135 / 100')).toBeVisible();
  await expect(page.getByText('135%')).toBeVisible();
  await expect(page.getByText('0 / 100', { exact: true })).toBeVisible();
  await expect(page.getByText('120 / 160')).toBeVisible();

  sandbox.reply(call, (c) => c.json({ message: 'Belum ada data' }));
  // Resetting the navigation builds the home page again, so that it asks for the hours and meets
  // the answer without data.
  await page.evaluate('navigation.reset({ index: 0, routes: [{ name: "Home" }] })');
  await expect(page.getByText('Met Target')).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Hourly Production' })).toBeVisible();
});
