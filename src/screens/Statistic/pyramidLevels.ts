import type { SiteIncidentTotals } from './incidentRates';

/** Across and down, of the top's left and right end, then of the right and left end below. */
export type Corners = readonly [number, number, number, number, number, number, number, number];

type Level = {
  points: Corners;
  label: string;
  count: (totals: SiteIncidentTotals) => number;
  /** So many fill it. */
  whole: number;
  color1: string;
  color2: string;
};

export const FRAME = { width: 420, height: 158 };

/** In the order of drawing: the base lies over the edge of the level above it. */
const levels: Level[] = [
  {
    points: [210, 0, 210, 0, 220, 11, 200, 11],
    label: '--- fatality',
    count: ({ fatal }) => fatal,
    whole: 1.08,
    color1: 'red',
    color2: '#fad390',
  },
  {
    points: [200, 12, 220, 12, 242, 36, 178, 36],
    label: '----injury',
    count: ({ fai, mti, lti }) => fai + mti + lti,
    whole: 10,
    color1: '#cd6133',
    color2: '#f6e58d',
  },
  {
    points: [176, 37, 244, 37, 269, 69, 149, 69],
    label: '--- Property Damage',
    count: ({ pd, fire }) => pd + fire,
    whole: 29.75,
    color1: '#ffb142',
    color2: '#F8EFBA',
  },
  {
    points: [154, 67, 266, 67, 339, 158, 81, 158],
    label: '---- Nearmiss',
    count: ({ nm }) => nm,
    whole: 511,
    color1: 'green',
    color2: '#f1f2f6',
  },
];

export const toLevels = (totals: SiteIncidentTotals) =>
  levels.map(({ count, whole, ...level }) => ({ ...level, count: count(totals), ratio: count(totals) / whole }));

/** How far a level is filled: as narrow as its ratio says, or wider than the level where too much has happened. */
export function innerOf([topLeft, top, topRight, , right, bottom, left]: Corners, ratio: number): Corners {
  const middle = (topLeft + topRight) / 2;
  const upper = ((topRight - topLeft) * ratio) / 2;
  const lower = ((right - left) * ratio) / 2;
  return [middle - upper, top, middle + upper, top, middle + lower, bottom, middle - lower, bottom];
}
