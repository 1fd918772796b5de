/*
 * Checks the achievement page of a site: loading, a change of period, a late answer, a failure and
 * a result of zero. The period is part of the address, so each one can have its own reply in the
 * sandbox. New days take effect on 'Reload' and not when they are picked.
 */
import type { Page } from '@playwright/test';
import { button, expect, heldBack, localApi, openPage, pickMoment, publicApi, test } from '../journey.ts';

const route = (start: string, end = '2026-03-01') => `GET ${publicApi}/sapAchDept/${start}/${end}`;
/**
 * `actual` travels as text. The percentage is measured against a plan of 50: 29 gives 58.0% and 50
 * gives 100.0%.
 */
const done = (actual: number, ach = actual) => ({ achievement: [{ dept: 'PLT', ach, actual: `${actual}`, plan: 50 }] });

const site = (page: Page) => page.getByRole('heading', { name: 'VUK' });
const nothing = (page: Page) => page.getByText('No data available for the selected period.');

test('a site is shown as it was on the days that were asked for', async ({ page, sandbox, open }) => {
  sandbox.reply(route('2026-03-01'), (c) => c.json(done(29)));
  await open({ nrp: '20871' });
  await openPage(page, 'SapAchScreen');
  await expect(site(page)).toHaveText('VUK 58.0%');
  await expect(page.getByRole('listitem', { name: 'PLT: 58%' })).toBeVisible();

  await pickMoment(page, 'Dari, 2026-03-01', '2026-02-10');
  await expect(site(page)).toHaveText('VUK 58.0%');
  await expect(page.getByText('Data 2026-03-01')).toBeVisible();

  const { handler, release } = heldBack((c) => c.json(done(10)));
  sandbox.reply(route('2026-02-10'), handler);
  await button(page, 'Reload').click();
  await expect(page.getByText('Loading data...')).toBeVisible();
  await expect(site(page)).toBeHidden();

  sandbox.reply(route('2026-02-20'), (c) => c.json(done(50)));
  await pickMoment(page, 'Dari, 2026-02-10', '2026-02-20');
  await button(page, 'Reload').click();
  await expect(site(page)).toHaveText('VUK 100.0%');
  const late = page.waitForResponse(/2026-02-10/);
  release();
  await (await late).finished();
  // Gives the outdated answer, which would read 20.0%, time to show up; the heading is already
  // right beforehand.
  await page.waitForTimeout(200);
  await expect(site(page)).toHaveText('VUK 100.0%');
});

test('a site that fails has no data, and one that has achieved nothing no chart', async ({ page, sandbox, open }) => {
  // Off the public network the same path is asked of the local address.
  const call = route('2026-03-01').replace(publicApi, localApi);
  sandbox.reply(call, (c) => c.text('oops', 500));
  await open({ nrp: '20871', isPublicNetwork: false });
  await openPage(page, 'SapAchScreen');
  await expect(nothing(page)).toBeVisible();

  // `ach` is 0 although `actual` is 7, and that is enough to leave the site out. Since data did
  // come, the text for an empty period must not appear either.
  sandbox.reply(call, (c) => c.json(done(7, 0)));
  await button(page, 'Reload').click();
  await expect(nothing(page)).toBeHidden();
  await expect(page.getByText('Loading data...')).toBeHidden();
  await expect(site(page)).toBeHidden();
});
