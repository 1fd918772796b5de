/*
 * Builds the whole state of the practice site in memory, by spreading what the separate books
 * return into one flat object. Route groups read and change that object, so it is what they share.
 * Attendance and units come first because other books need them. In a flat object a later book
 * replaces an equal name from an earlier one, so names have to differ between books.
 */
import { goodsRequestBook } from './approval/goodsRequestBook.ts';
import { linkedApprovalBook } from './approval/linkedApprovalBook.ts';
import { requestBook } from './approval/requestBook.ts';
import { attendanceBook, dateText } from './attendance/book.ts';
import { documentBook } from './document/book.ts';
import { libraryBook } from './document/libraryBook.ts';
import { claimBook } from './ess/claimBook.ts';
import { eventBook } from './ess/eventBook.ts';
import { reimbursementBook } from './ess/reimbursementBook.ts';
import { tripBook } from './ess/tripBook.ts';
import { adjustmentBook } from './fin/adjustmentBook.ts';
import { technicalReportBook } from './fin/technicalReportBook.ts';
import { ticketBook } from './helpCenter/ticketBook.ts';
import { hazardBook } from './hse/hazardBook.ts';
import { incidentBook } from './hse/incidentBook.ts';
import { inductionBook } from './hse/inductionBook.ts';
import { safetyReportBook } from './hse/reportBook.ts';
import { unitBook } from './operation/book.ts';
import { lubricationBook } from './operation/lubricantBook.ts';
import { reportBook } from './operation/reportBook.ts';
import { type Person, PRACTICE_PASSWORD, people, tokenOf } from './people.ts';
import { mineBook } from './quarn/mineBook.ts';
import { walletsInUse } from './wallet/past.ts';

/**
 * Derived from the function, so whatever a new book adds to the returned object is in the type at
 * once.
 */
export type Site = ReturnType<typeof createSite>;

/** What the phone of somebody who has signed in remembers. */
export const sessionOf = (person: Person, isPublicNetwork = true) => ({
  userToken: tokenOf(person),
  deviceId: 'practice-phone',
  siteId: '18',
  isPublicNetwork: String(isPublicNetwork),
});

/** The state of the practice site. All of it takes the time from `now`. */
export function createSite(now: () => Date) {
  // The unit book gets the same attendance object that is spread below. A second one would let the
  // two drift apart.
  const attendance = attendanceBook(now);
  // Kept in a variable because the technical reports also need its unitOf.
  const units = unitBook(now, attendance);
  // Asks the clock at each call, so the date moves on with it. Day 0 is today and -1 is yesterday.
  const date = (daysAway = 0) => dateText(now(), daysAway);
  return {
    now,
    people,
    /** Of everybody who has an account. */
    passwords: new Map(people.filter(({ hasAccount }) => hasAccount).map(({ nrp }) => [nrp, PRACTICE_PASSWORD])),
    date,
    // Compares the token with the one worked out for each person. No match gives undefined, which
    // the home screen answers with a 401.
    personOf: (token: unknown) => people.find((person) => tokenOf(person) === token),
    ...attendance,
    ...units,
    ...reportBook(date),
    ...lubricationBook(date),
    ...safetyReportBook(date, people),
    ...incidentBook(),
    ...inductionBook(date),
    ...hazardBook(date),
    ...requestBook(date),
    ...technicalReportBook(now, units.unitOf),
    ...documentBook(date, people),
    ...libraryBook(now, people),
    ...goodsRequestBook(date),
    ...linkedApprovalBook(date),
    ...claimBook(date),
    ...reimbursementBook(now),
    ...eventBook(now, date),
    ...tripBook(date),
    ...mineBook(now),
    ...adjustmentBook(date),
    ...ticketBook(now),
    wallet: walletsInUse(now, people),
    /** As they were sent. */
    healthDeclarations: [] as Record<string, string>[],
  };
}
