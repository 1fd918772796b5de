/*
 * Checks toFollowUp: the status goes up as its code, and one missing entry is enough to hold the
 * whole follow-up back.
 */
import { expect, test } from '@playwright/test';
import type { HazardFollowUpItem } from '@/services/approval/hazardFollowUps';
import { statuses, toFollowUp } from './followUp';

const report = { id: '8101', hazard_type: 'Jalan' } as HazardFollowUpItem;
const image = { uri: 'file:///a.png', name: 'a.png', type: 'image/png' };

test('a follow-up carries the code of its status, once nothing is missing', () => {
  const [progress, closed] = statuses;
  // A single space is enough of an action, since only the empty string counts as missing and the
  // text is not trimmed.
  const whole = { action: ' ', status: progress, image };
  expect(toFollowUp(report, whole)).toMatchObject({ p_perbaikan: ' ', p_status: 1 });
  expect(toFollowUp(report, { ...whole, status: closed })).toMatchObject({ p_status: 3 });
  for (const gap of [{ action: '' }, { status: undefined }, { image: undefined }])
    expect(toFollowUp(report, { ...whole, ...gap })).toBeUndefined();
});
