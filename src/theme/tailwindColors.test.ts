/*
 * Checks the merged colour table by sampling each way of naming a shade, and that building it
 * leaves the base colours as they were.
 */
import { expect, test } from '@playwright/test';
import { colors } from './colors';
import { tailwindColors } from './tailwindColors';

test('shades have flat names, scales have levels, and single colours keep their own', () => {
  const { red, red500, gray, grey, grey500, slate, lightGreen400, primary, transparent } = tailwindColors;
  expect({
    red,
    red500,
    gray: gray[500],
    grey,
    grey500,
    slate: slate[100],
    lightGreen400,
    primary,
    transparent,
  }).toEqual({
    red: '#f34334',
    red500: '#f05252',
    gray: '#6b7280',
    grey: '#bdbdbd',
    grey500: '#6b7280',
    slate: '#F1F5F7',
    lightGreen400: '#77D15E',
    primary: '#F6685E',
    transparent: 'rgba(255,255,255,0)',
  });
  // `primary` is overridden in the merged table only.
  expect(colors.primary).toBe('#E42E2B');
  expect(Object.keys(tailwindColors)).not.toContain('primaryDisabled');
  // The later families start at 100, so there is no level 50.
  expect(Object.keys(slate)).not.toContain('50');
});
