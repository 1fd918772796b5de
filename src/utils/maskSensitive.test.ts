/*
 * Checks what may be shown of objects, addresses and whole bodies. `maskBody` parses text and
 * hands the value to `maskSensitive`, which sends the strings inside it through `maskUrl`.
 */
import { expect, test } from '@playwright/test';
import { maskBody, maskSensitive, maskUrl } from './maskSensitive';

test('masks sensitive keys at any depth and changes nothing else', () => {
  const body = { nrp: '12345', list: [{ new_password: 'x', Password: 'kept' }], token: null, deep: { fcmToken: 1 } };
  expect(maskSensitive(body)).toEqual({
    nrp: '12345',
    list: [{ new_password: '***', Password: 'kept' }],
    token: '***',
    deep: { fcmToken: '***' },
  });
  // Masking builds new objects at each depth, so the body passed in keeps its values.
  expect(body.deep.fcmToken).toBe(1);
});

// A key has to follow "?" or "&", so `#token=1` stays. It can't hold a blank either, so the lone
// "?" after `/x` doesn't swallow the real query behind it.
for (const [url, masked] of [
  ['/homeScreen?token=abc', '/homeScreen?token=***'],
  ['https://host/hm2?nrp=1&token=a%2Fb&x=2#token=1', 'https://host/hm2?nrp=1&token=***&x=2#token=1'],
  ['Cannot GET /x? or /homeScreen?token=abc here', 'Cannot GET /x? or /homeScreen?token=*** here'],
  ['/status/12345', '/status/12345'],
] as const)
  test(`${url} is logged as ${masked}`, () => expect(maskUrl(url)).toBe(masked));

// A `FormData` is an object but not a plain one, so it gets the same placeholder as text that
// `JSON.parse` refuses.
for (const [body, shown] of [
  ['{"nrp":"1","password":"x"}', { nrp: '1', password: '***' }],
  ['<pre>{"password":"x"}</pre>', '[unparseable body]'],
  [new FormData(), '[unparseable body]'],
  ['', undefined],
] as const)
  test(`the body ${body} is logged as ${JSON.stringify(shown)}`, () => expect(maskBody(body)).toEqual(shown));
