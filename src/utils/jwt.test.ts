/*
 * Checks reading and expiry on tokens built here, so that the claims are in plain sight.
 */
import { expect, test } from '@playwright/test';
import { decodeJWT, decodeJWTPayload, isJWTExpired } from './jwt';

/**
 * The last part can be a bare "x" because it is handed on without being decoded.
 */
const tokenWith = (claims: object) =>
  ['{"alg":"HS256"}', JSON.stringify(claims), 'x'].map((part) => Buffer.from(part).toString('base64url')).join('.');

test('reads the claims of a token', () => {
  // This unit puts a "_" into the encoded text, which has to become "/" before `atob` can read it.
  expect(decodeJWTPayload(tokenWith({ level: 'GL', unit: '??>>' }))).toEqual({ level: 'GL', unit: '??>>' });
  expect(decodeJWT(tokenWith({})).header).toEqual({ alg: 'HS256' });
});

test('tells why a token can not be read', () => {
  expect(() => decodeJWTPayload('one.dot')).toThrow('Failed to decode JWT payload: Error: Invalid JWT token format');
  // Three parts pass the count, so it is `JSON.parse` that fails; only the start of its message is
  // compared, as engines word the rest differently.
  expect(() => decodeJWT('bm9wZQ.bm9wZQ.x')).toThrow(/^Failed to decode JWT: SyntaxError: /);
});

for (const [what, token, isExpired] of [
  ['a past end', tokenWith({ exp: 1 }), true],
  ['an end to come', tokenWith({ exp: 99_999_999_999 }), false],
  ['no end', tokenWith({}), false],
  ['no sense', 'nonsense', true],
] as const)
  test(`a token with ${what} is ${isExpired ? '' : 'not '}expired`, () => expect(isJWTExpired(token)).toBe(isExpired));
