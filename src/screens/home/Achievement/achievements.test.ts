/*
 * Checks the arithmetic, the colours and the choice of targets behind the achievement panel,
 * without drawing anything. Tables of cases are looped over, so that each row becomes a test of
 * its own with its values in the title. One set of figures serves all users; the cases differ in
 * role, site and period.
 */
import { expect, test } from '@playwright/test';
import type { UserData } from '@/context/record';
import { calculatePercentage, getProgressColor, getTargets } from './achievements';

// Also covers a result past the plan, a number given as text, a text that is no number, and a plan
// of 0, which must not be divided by.
for (const [actual, plan, percentage] of [
  [17, 20, 85],
  [30, 20, 150],
  [23, 40, 58], // half a percent counts as one
  ['97.5', 100, 98],
  ['-', 100, 0],
  [5, 0, 0],
] as const)
  test(`${actual} of ${plan} are ${percentage}%`, () => expect(calculatePercentage(actual, plan)).toBe(percentage));

test('the colour changes at 80 and at 100 percent', () =>
  expect([79, 80, 99, 100].map(getProgressColor)).toEqual(['#F44336', '#FF9800', '#FF9800', '#4CAF50']));

const operator = { nrp: '1', jabatan: 'OPERATOR', sub_empl: '7' };
const leader = { ...operator, jabatan: 'GROUP LEADER' };
const officer = { ...operator, sub_empl: '4' };
/**
 * The empty text and the list are both no number and must come out as 0. The cast gets the list
 * past the type check.
 */
const figures = { tta: '7.5', ttaPlan: '10', kta: '', ktaPlan: ['?'] as unknown as string };

/**
 * The year's safety figures are an empty object, not null, so its safety labels still appear.
 */
const targetsOf = (userData: UserData, siteId: number, period: 'week' | 'month' | 'year') =>
  getTargets({ sapWtd: figures, sapYtd: {}, atrMtd: '97.5', atrYtd: '', userData, siteId }, period);

// The labels are joined in the order they are returned, so a changed order fails as well as a
// missing label.
for (const [who, user, siteId, period, labels] of [
  ['an operator', operator, 18, 'week', 'TTA KTA'],
  ['an operator', operator, 18, 'month', 'ATR'],
  ['an operator', operator, 18, 'year', 'TTA KTA ATR'],
  ['a group leader', leader, 18, 'week', 'WU Call Meeting Inspeksi Observasi Counseling TTA P_Kritis KTA'],
  ['an officer of the head office', officer, 3, 'week', 'Meeting Inspeksi Observasi Counseling TTA KTA'],
] as const)
  test(`${who} has for the ${period}: ${labels}`, () =>
    expect(
      targetsOf(user, siteId, period)
        .map(({ label }) => label)
        .join(' '),
    ).toBe(labels));

test('figures are rounded, what is none is 0, and the attendance rate stays as it is', () => {
  expect(targetsOf(operator, 18, 'week')).toMatchObject([
    { actual: 8, plan: 10 },
    { actual: 0, plan: 0 },
  ]);
  // The rate must stay the text '97.5': neither rounded to 98 nor turned into a number.
  expect(targetsOf(operator, 18, 'month')).toMatchObject([{ actual: '97.5', plan: 100 }]);
});
