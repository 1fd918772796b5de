/*
 * Checks which step an operator is offered for each mix of check-in, operation and network.
 */
import { expect, test } from '@playwright/test';
import type { OprData } from '@/context';
import { nextStepOf } from './nextStep';

// Operating wins even on a public network, and an unknown network (null) leaves the step enabled,
// as the last row shows.
for (const [isCheckedIn, isOperatingUnit, isPublicNetwork, label, route, isDisabled] of [
  [1, 1, true, 'Change Activity', 'ChangeAct', false],
  [1, 0, true, 'Checkout', '', true],
  [1, null, false, 'Checkout', '', false],
  [0, 0, true, 'Checkin', 'FitToWork', true],
  [null, null, null, 'Checkin', 'FitToWork', false],
] as const)
  test(`checked in ${isCheckedIn}, operating ${isOperatingUnit}, public ${isPublicNetwork}: ${label}`, () => {
    const oprData = { isCheckedIn, isOperatingUnit } as OprData;
    expect(nextStepOf(oprData, isPublicNetwork)).toEqual({ label, route, isDisabled });
  });
