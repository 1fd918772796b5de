/*
 * Axe's rule for scrollable regions is run on four pages, one after the other, in a window small
 * enough to make them scroll. The route passed to `expect` tells which page failed.
 */
import { AxeBuilder } from '@axe-core/playwright';
import { expect, openPage, test } from '../journey.ts';

test('the keyboard reaches what scrolls, even where nothing can be pressed', async ({ page, open }) => {
  await page.setViewportSize({ width: 320, height: 480 });
  await open({ nrp: '12345' });
  for (const route of ['AttendanceRecordDetail', 'MyIdentity', 'FamilyInfo', 'Absensi']) {
    await openPage(page, route);
    await page.waitForLoadState('networkidle');
    const { violations } = await new AxeBuilder({ page }).withRules('scrollable-region-focusable').analyze();
    expect(violations, route).toEqual([]);
    await page.evaluate('navigation.goBack()');
  }
});
