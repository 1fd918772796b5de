/*
 * Checks the colours and heights of the bars per loader, and what the legend says beside them.
 */
import { expect, test } from '@playwright/test';
import { legendOf, panelsOf } from './prodtyPanels';

/**
 * Ten records are needed because panels pick theirs by index, up to 9 for CAT6015.
 */
const siteOf = (prodty: number, plan: number) =>
  Array.from({ length: 10 }, (_, id) => ({ id, model: `model ${id}`, prodty, plan }));

/**
 * The first three sites straddle the colour limits: 450/500 is exactly 0.9, 449/500 just below it,
 * and 500/500 is 1. The others cover a missing plan, a missing result and an empty list.
 */
const panels = panelsOf({
  lovProdty: siteOf(450, 500),
  gweProdty: siteOf(449, 500),
  qrnProdty: siteOf(500, 500),
  xafProdty: siteOf(100, 500),
  vajProdty: siteOf(100, 0),
  rutProdty: siteOf(0, 500),
  qoProdty: [],
});

const [red, blue, green] = ['#ff5252', '#00a8ff', '#32ff7e'];

// Colours and heights follow the order of `siteNames`. For PC400, VAJ divides 100 by 0 and QO 0 by
// 0; neither result is below a limit, so both turn green.
for (const [loader, colors, actuals, plans] of [
  [
    'PC2000',
    [blue, red, green, green, green, green, green],
    [450, 449, 500, 100, 100, 1, 1],
    [500, 500, 500, 1, 1, 500, 1],
  ],
  [
    'PC400',
    [blue, red, green, green, green, red, green],
    [450, 449, 500, 100, 100, 1, 1],
    [500, 500, 500, 0.0001, 1, 500, 1],
  ],
  [
    'CAT6020',
    [blue, red, green, green, green, green, green],
    [450, 449, 500, 100, 100, 1, 1],
    [500, 500, 500, 500, 1, 1, 1],
  ],
  [
    'CAT6015',
    [green, green, green, green, green, red, green],
    [1, 1, 500, 1, 100, 1, 1],
    [500, 500, 500, 1, 1, 500, 1],
  ],
] as const)
  test(`the bars of ${loader}`, () => {
    const panel = panels.find((one) => one.loader === loader);
    expect(panel?.actual.map(({ color }) => color)).toEqual(colors);
    expect(panel?.actual.map(({ height }) => height)).toEqual(actuals);
    expect(panel?.plan.map(({ height }) => height)).toEqual(plans);
  });

// A height of 1 stands for an unknown value: it reads "0", in red beside a larger plan and
// otherwise in white.
for (const [actual, plan, text, color] of [
  [1, 500, '0', 'red'],
  [1, 1, '0', 'white'],
  [500, 1, '500', '#1A1A1A'],
] as const)
  test(`the legend says ${text} in ${color} of ${actual} beside a plan of ${plan}`, () =>
    expect(legendOf(actual, plan).actual).toEqual({ text, color }));
