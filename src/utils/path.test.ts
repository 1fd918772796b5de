/*
 * Checks that a slash or blank in a value is encoded, and that one or two dots alone are refused
 * in the path but not in the query.
 */
import { expect, test } from '@playwright/test';
import { path } from './path';

for (const [value, address] of [
  ['PB/GCU 1', '/unit/PB%2FGCU%201/last?q=PB%2FGCU%201'],
  ['1.5', '/unit/1.5/last?q=1.5'],
  ['.', undefined],
  ['..', undefined],
] as const)
  test(`"${value}" in a path ${address ? 'stays one part of it' : 'is refused'}`, () => {
    // Wrapped in a function, as toThrow has to make the call itself to catch the error.
    const build = () => path`/unit/${value}/last?q=${value}`;
    if (address) expect(build()).toBe(address);
    else expect(build).toThrow();
  });

test('a query takes any text', () => expect(path`/events?q=${'..'}`).toBe('/events?q=..'));
