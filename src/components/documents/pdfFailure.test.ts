import { expect, test } from '@playwright/test';
import { explainPdfFailure } from './pdfFailure';

for (const [failure, kind, text] of [
  [
    new Error('DownloadFailed:https://a.example/b?token=abc'),
    'Error message:',
    'DownloadFailed:https://a.example/b?token=***',
  ],
  ['Password required', 'Unknown error:', 'Password required'],
  [404, 'Unknown error:', '404'],
  [{ message: 'No space left' }, 'Error object:', 'No space left'],
  [{ code: 7 }, 'Error object:', '{"code":7}'],
] as const)
  test(`what a viewer fails with reads "${text}"`, () => expect(explainPdfFailure(failure)).toEqual([kind, text]));
