/*
 * Checks the rules of `eventTexts` from tables, one test per row: what an employee can still do
 * with an event, how its places are counted, and how its hours are written. Rows override parts of
 * one shared event, and `now` is fixed, so no result hangs on the clock.
 */
import { expect, test } from '@playwright/test';
import type { AgendaEvent } from '@/services/ess/events';
import { readDatesAsPhones } from '@/utils/phoneDates';
import { isFull, participantsOf, percentOf, standingOf, timeRange } from './eventTexts';

readDatesAsPhones();

/**
 * Half an hour after the shared event begins and three hours before it ends.
 */
const now = new Date('2026-03-02T09:00');
const event: AgendaEvent = {
  id: 'event-1',
  title: 'Donor darah',
  description: '',
  status: 'PUBLISHED',
  startsAt: '2026-03-02T08:30',
  endsAt: '2026-03-02T12:00',
  location: '',
  joinedCount: 12,
  createdById: '20871',
  createdByName: '',
  qrCode: 'EVT-A1B2C3D4E5',
};
const joined = { status: 'JOINED', joinedAt: '2026-03-01T08:00', checkedInAt: '' };

// Without an end the start counts as the end: 08:30 lies before 09:00, so that event is closed.
for (const [what, changes, standing] of [
  ['under way', {}, 'open'],
  ['over', { endsAt: '2026-03-02T08:59' }, 'closed'],
  ['without an end, once it has begun', { endsAt: '' }, 'closed'],
  ['full', { capacity: 12 }, 'closed'],
  ['for nobody', { capacity: 0, joinedCount: 0 }, 'closed'],
  ['cancelled', { status: 'CANCELLED' }, 'closed'],
  ['of their own', { createdById: '12345' }, 'closed'],
  ['full, with a place for them', { capacity: 12, myParticipation: joined }, 'registered'],
  ['that they have come to', { myParticipation: { ...joined, checkedInAt: '2026-03-02T08:31' } }, 'checkedIn'],
  ['that they have left', { myParticipation: { ...joined, status: 'LEFT' } }, 'open'],
] as const)
  test(`an event ${what} is ${standing} to an employee`, () => {
    expect(standingOf({ ...event, ...changes }, '12345', now)).toBe(standing);
  });

// 1 of 8 is 12.5, rounded to 13; 45 of 40 is capped at 100. A capacity of 0 has no percentage, yet
// counts as full.
for (const [capacity, joinedCount, percent, full, text] of [
  [undefined, 12, undefined, false, '12 peserta'],
  [40, 12, 30, false, '12 / 40 peserta'],
  [8, 1, 13, false, '1 / 8 peserta'],
  [40, 45, 100, true, '45 / 40 peserta'],
  [0, 0, undefined, true, '0 / 0 peserta'],
] as const)
  test(`${joinedCount} of ${capacity} places fill ${percent} percent`, () => {
    const places = { capacity, joinedCount };
    expect([percentOf(places), isFull(places), participantsOf(places)]).toEqual([percent, full, text]);
  });

for (const [endsAt, range] of [
  ['', '08:30'],
  ['0000-00-00 00:00:00', '08:30'],
  ['2026-03-02T12:00', '08:30 – 12:00'],
  ['2026-05-06T12:00', '08:30 → 6 MEI 12:00'],
] as const)
  test(`an event from 08:30 until "${endsAt}" is on at ${range}`, () => {
    expect(timeRange({ ...event, endsAt })).toBe(range);
  });
