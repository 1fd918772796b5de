/*
 * Checks the page on which a long press sets what a loader is doing on the day shown. The choice
 * is marked at once and sent as a PUT, whose answer is told in an alert wherever the user has gone
 * by then. The tests look at the bodies sent, since these show the day and the loader a change was
 * booked on, and hold back answers to let them arrive late.
 */
import type { Page } from '@playwright/test';
import {
  askedOf,
  button,
  confirmAlert,
  expect,
  expectPage,
  heldBack,
  openPage,
  pickMoment,
  pressBack,
  publicApi,
  test,
} from '../journey.ts';

const units = `GET ${publicApi}/unitDaily`;
const changes = `PUT ${publicApi}/unitDaily`;

/**
 * The loaders offer the same activities, so a radio is looked up within the group that bears its
 * loader's code.
 */
const activityOf = (page: Page, cn: string, name: string) =>
  page.getByRole('radiogroup', { name: cn }).getByRole('radio', { name });

/** The codes that have gone up, each with its loader and its day. */
const sentBy = (received: { method: string; url: string; body: string }[]) =>
  received.filter(({ method, url }) => method === 'PUT' && url.endsWith('/unitDaily')).map(({ body }) => body);

test.beforeEach(({ open }) => open({ nrp: '20871' }));

test('a long press switches a loader, and "Home" alone leads out', async ({ page, sandbox }) => {
  await openPage(page, 'LoaderActivity');
  await expect(activityOf(page, 'EX2041', 'OB Loading')).toBeChecked();
  const coal = activityOf(page, 'EX2041', 'Coal Loading');
  // A short click must do nothing. Had it counted, sentBy would hold two bodies below instead of
  // the one from the 700 ms press.
  await coal.click();
  await coal.click({ delay: 700 });
  await confirmAlert(page, 'Activity berhasil diupdate !', 'EX2041: COAL GETTING, Coal Loading');
  await expect(coal).toBeChecked();
  await expect(activityOf(page, 'EX2041', 'OB Loading')).not.toBeChecked();
  expect(await askedOf(page)).toContain('vibration: 30 ms');
  expect(sentBy(sandbox.received)).toEqual(['{"tanggal":"2026-03-02","cn":"EX2041","abc":"CG01"}']);

  await pressBack(page);
  await expect(page.getByText('Back button not allowed !')).toBeVisible();
  await expectPage(page, 'LoaderActivity');
  await button(page, 'Home').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // Another page is opened to show that the back button works again: the block on it ends when
  // LoaderActivity is left.
  await openPage(page, 'Absensi');
  await pressBack(page);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a refused change is told, also to whoever has left', async ({ page, sandbox }) => {
  const { handler, release } = heldBack((c) => c.json({ message: 'Unit terkunci' }, 422));
  sandbox.reply(changes, handler);
  await openPage(page, 'LoaderActivity');
  await activityOf(page, 'EX2041', 'Waywork').click({ delay: 700 });
  // The new activity is marked while its request is still held back, before the refusal is known.
  await expect(activityOf(page, 'EX2041', 'Waywork')).toBeChecked();
  await button(page, 'Home').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  release();
  // The alert's title is the word error with the server's message joined to it, without a space.
  await confirmAlert(page, 'errorUnit terkunci');
});

test('a change belongs to the day that is shown', async ({ page, sandbox }) => {
  sandbox.site.changeActivity('2026-02-27', 'EX2041', 'DW77');
  await page.route(/unitDaily/, (route) => route.continue()); // without it the browser asks one after the other
  const { handler, release } = heldBack();
  // Holds back just the list of 2 March, the day the page opens on; other days are answered as
  // usual.
  sandbox.reply(units, (c, next) => (c.req.query('tanggal') === '2026-03-02' ? handler(c, next) : next()));
  await openPage(page, 'LoaderActivity');
  await pickMoment(page, 'Tanggal, 2026-03-02', '2026-02-27');
  await expect(activityOf(page, 'EX2041', 'Waywork')).toBeChecked();
  const late = page.waitForResponse(/tanggal=2026-03-02/);
  release();
  // Waits until the late list has fully arrived, then gives the page 200 ms in which it could
  // wrongly replace the day now shown.
  await (await late).finished();
  await page.waitForTimeout(200);
  await expect(activityOf(page, 'EX2041', 'Waywork')).toBeChecked();

  // The status is a good one, but the body is an object instead of a list, and the page reports
  // that as missing access.
  sandbox.reply(units, (c) => c.json({ message: 'Tidak dikenal' }));
  await pickMoment(page, 'Tanggal, 2026-02-27', '2026-02-26');
  await confirmAlert(page, 'ANDA TIDAK MEMILIKI AKSES !');
  sandbox.reply(units, (_, next) => next());
  await button(page, 'Retry').click();
  // Retry does not repeat the day that failed but returns to 2 March, and the change made next
  // must carry that date.
  await expect(button(page, 'Tanggal, 2026-03-02')).toBeVisible();
  await activityOf(page, 'EX2041', 'OB General').click({ delay: 700 });
  await confirmAlert(page, 'Activity berhasil diupdate !');
  expect(sentBy(sandbox.received)).toEqual(['{"tanggal":"2026-03-02","cn":"EX2041","abc":"OB11"}']);
});
