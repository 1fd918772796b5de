import { test } from '@playwright/test';

const BrowserDate = Date;

/** Where a browser finds no date, a phone counts on: the 13th month is the next January. */
function parse(text: string) {
  const moment = BrowserDate.parse(text);
  if (!Number.isNaN(moment) || !/^\d+-/.test(text)) return moment;
  const [year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0] = text.split(/\D+/).map(Number);
  return new BrowserDate(year, month - 1, day, hour, minute, second).getTime();
}

const PhoneDate = new Proxy(BrowserDate, {
  construct: (date, values) =>
    Reflect.construct(
      date,
      values.map((value) => (typeof value === 'string' ? parse(value) : value)),
    ),
  get: (date, name) => (name === 'parse' ? parse : Reflect.get(date, name)),
});

/** Lets the tests of a file read dates as phones do. */
export function readDatesAsPhones() {
  test.beforeEach(() => {
    globalThis.Date = PhoneDate;
  });
  test.afterEach(() => {
    globalThis.Date = BrowserDate;
  });
}
