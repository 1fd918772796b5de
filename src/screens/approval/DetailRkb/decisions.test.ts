/*
 * Checks the decision rules without drawing a screen. The table yields one test per pair of level
 * and status; the last test then follows a list of decisions through a chain of changes, where
 * each step works on the result of the one before.
 */
import { expect, test } from '@playwright/test';
import type { RkbItem } from '@/services/approval/goodsRequests';
import { choicesOf, decide, firstDecisions } from './decisions';

/**
 * Choices are compared as one text joined by spaces, so their order counts too.
 */
const everyChoice = 'Pending Approved Rejected';

// The constant assertion keeps each row a tuple; without it, level could be null by its type and
// choicesOf would not take it.
for (const [level, status, choices] of [
  ['SH', 'Waiting Approval SH', everyChoice],
  ['SH', 'Pending SH', 'Approved Rejected'],
  ['SH', 'Waiting Approval SM', ''],
  ['SH', 'Pending SM', ''],
  ['SH', 'waiting approval sh', ''],
  ['SM', 'Waiting Approval SM', everyChoice],
  ['SM', 'Pending SM', 'Approved Rejected'],
  ['SM', 'Pending SH', ''],
  ['DVH', 'Waiting Approval DVH', everyChoice],
  ['DVH', 'Pending DVH', ''],
  ['DH', 'Waiting Approval DH', everyChoice],
  ['DH', 'Waiting Approval DVH', ''],
  ['DH', 'Pending DH', ''],
  ['GL', 'Waiting Approval GL', ''],
  ['', null, ''],
] as const)
  test(`as "${level}" an item in "${status}" leaves the choices "${choices}"`, () =>
    expect(choicesOf(level, status).join(' ')).toBe(choices));

test('each item has one decision, which takes choices and reasons as they come', () => {
  const items: RkbItem[] = [
    { id: 1, kuantitas: 4 },
    { id: 2, kuantitas: 6 },
  ];
  const other: RkbItem[] = [{ id: '1', kuantitas: 9 }]; // of a second request, with a text as its id
  // Leaves out the decision's own id, which is random and cannot be compared with a fixed value.
  const read = (all: ReturnType<typeof firstDecisions>) =>
    all.map(({ id_item, kuantitas, alasan, status }) => [id_item, kuantitas, alasan, status]);

  const first = firstDecisions(items);
  expect(new Set(first.map(({ id }) => id)).size).toBe(2);
  expect(read(first)).toEqual([
    [1, 4, '-', 'Pending'],
    [2, 6, '-', 'Pending'],
  ]);

  // Item 2 is answered before item 1, yet the places stay. The later empty reason replaces "-" and
  // leaves "Rejected" alone.
  let decisions = decide(first, items, 2, { status: 'Rejected' });
  decisions = decide(decisions, items, 1, { alasan: ' perlu ' });
  decisions = decide(decisions, items, 2, { alasan: '' });
  // The text "1" is not the number 1, so a third decision is added, with the quantity 9 from the
  // other request and no status yet.
  decisions = decide(decisions, other, '1', { alasan: 'stok ada' });
  expect(read(decisions)).toEqual([
    [1, 4, ' perlu ', 'Pending'],
    [2, 6, '', 'Rejected'],
    ['1', 9, 'stok ada', ''],
  ]);
  expect(read(decide(decisions, other, '1', { status: 'Approved' }))[2]).toEqual(['1', 9, 'stok ada', 'Approved']);
  // Begun by a choice, a new decision has an empty reason; only those from firstDecisions start
  // with "-".
  expect(read(decide(first, other, '1', { status: 'Approved' }))[2]).toEqual(['1', 9, '', 'Approved']);
});
