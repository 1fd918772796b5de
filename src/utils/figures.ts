import { numberFormat } from './number';

/** What a table of figures shows in one place, with a colour where it isn't the usual one. */
export type Figure = string | { text: string; color: string };

const red = '#c62828';

/** 1234.56 with 1 decimal gives 1,234.6; what is no finite number gives "-". */
export const toFigure = (value: number, decimals = 0) => (Number.isFinite(value) ? numberFormat(value, decimals) : '-');

/** The same in red, which a figure is below 0 unless something else decides. */
export function toSignedFigure(value: number, decimals = 0, isRed = value < 0): Figure {
  const text = toFigure(value, decimals);
  return isRed ? { text, color: red } : text;
}
