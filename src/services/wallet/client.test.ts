/*
 * Checks how the end of a payment is judged, without a network. A made-up adapter plays the ways
 * in which a request can end, the real HTTP client turns each into a reply or a failure, and
 * `settle` decides on it. Each case must come out as the transaction's id, as refused or as
 * unanswered.
 */
import { expect, test } from '@playwright/test';
import { type AxiosAdapter, AxiosError } from 'axios';
import { createHttpClient, isInDoubt } from '../http';
import { settle } from './client';

process.env.EXPO_PUBLIC_GATEWAY = 'http://localhost/sandbox'; // whole: there is no page whose address it could take

const PAGE = '<!DOCTYPE html><title>Wi-Fi</title>';

/** How far a payment has gone out, and what has come back: a status with its body, or the way in which nothing did. */
const answering =
  (loaded: number, answer: number | string, data?: unknown): AxiosAdapter =>
  async (config) => {
    // With 60 of 100 the body is only partly out, so a cut line means refused; with 100 the same
    // error leaves the outcome open.
    config.onUploadProgress?.({ loaded, total: 100 } as never);
    if (typeof answer === 'string') throw new AxiosError(answer, answer, config);
    const response = { config, data, status: answer, statusText: '', headers: {} };
    // Axios leaves it to the adapter to judge the status, so this one has to throw by itself from
    // 300 on.
    if (answer < 300) return response;
    throw new AxiosError('', AxiosError.ERR_BAD_RESPONSE, config, undefined, response);
  };

// A 504 stays in doubt even with a message, as `settle` looks at that status first. So does a 201
// without an id, as `read` finds nothing in it.
for (const [what, service, outcome] of [
  ['a line cut before all was sent', answering(60, 'ERR_NETWORK'), 'refused'],
  ['a line cut afterwards', answering(100, 'ERR_NETWORK'), 'unanswered'],
  ['silence', answering(100, 'ECONNABORTED'), 'unanswered'],
  ['the page of a hotspot', answering(100, 200, PAGE), 'unanswered'],
  ['a web page with a 403', answering(100, 403, PAGE), 'unanswered'],
  ['a web page with a 500', answering(100, 500, PAGE), 'unanswered'],
  ['a 502', answering(100, 502, 'Bad Gateway'), 'unanswered'],
  ['a 503 without a message', answering(100, 503, { message: '' }), 'unanswered'],
  ['a 503 of the service', answering(100, 503, { message: 'Sedang dirawat' }), 'refused'],
  ['a 504 with a message', answering(100, 504, { message: 'Endpoint request timed out' }), 'unanswered'],
  ['a 500', answering(100, 500, ''), 'refused'],
  ['a 400', answering(100, 400, { message: 'Saldo tidak cukup' }), 'refused'],
  ['a success without an id', answering(100, 201, {}), 'unanswered'],
  ['a success', answering(100, 201, { id: 'trx-7' }), 'trx-7'],
] as const)
  test(`a purchase that meets ${what} is ${outcome}`, async () => {
    const sending = createHttpClient({ adapter: service }).post('https://wallet.example/transactions', {});
    const result = settle(
      sending.then(({ data }) => data),
      ({ id }) => id,
    ).catch((failure) => (isInDoubt(failure) ? 'unanswered' : 'refused'));
    expect(await result).toBe(outcome);
  });
