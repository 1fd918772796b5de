/*
 * Writes tickets as "id:status" and compares just the keys of the rows.
 */
import { expect, test } from '@playwright/test';
import type { UiTicket } from '@/services/helpCenter/tickets';
import { toRows } from './rows';

for (const [tickets, rows] of [
  ['', ''],
  ['1:completed', 'h-completed 1'],
  ['4:completed 3:active 2:completed 1:active', 'h-active 3 1 h-completed 4 2'],
  ['3:active 2:active 2:active 1:active', 'h-active 3 2 1'], // named by two pages
] as const)
  test(`tickets "${tickets}" are listed as "${rows}"`, () => {
    // The empty case still makes one ticket, with id "" and no status; it fits neither section, so
    // no heading appears.
    const list = tickets.split(' ').map((ticket) => {
      const [id, status] = ticket.split(':');
      return { id, status } as UiTicket;
    });
    expect(
      toRows(list)
        .map(({ key }) => key)
        .join(' '),
    ).toBe(rows);
  });
