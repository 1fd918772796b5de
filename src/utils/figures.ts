import { numberFormat } from './number';

/** What a table shows in one place, with a colour where it isn't the usual one. */
export type Figure = string | { text: string; color: string };

export type FigureColumn = {
  /** May be empty, or the same as another one's. */
  title: string;
  /** The least that it takes, which has to hold the title. What the window has beyond that is shared out by these widths. */
  width: number;
  /** At the right, if not said otherwise. */
  align?: 'left' | 'center' | 'right';
  /** Where it differs from the table's. */
  fontSize?: number;
  /** Stays in view while the others scroll sideways under it: for the first one. */
  isPinned?: boolean;
};

/**
 * A table of figures, ready to be drawn by `FigureTable`. A row may end before the last column, and without any title there is
 * no row of them.
 */
export type FigureSheet = {
  title?: string;
  columns: FigureColumn[];
  rows: Figure[][];
  total?: Figure[];
  /** What lies behind each row, the total included; "" for the usual. */
  shades?: string[];
  isFramed?: boolean;
};

/** The most that a figure usually takes of its font's size: ones and points are narrow. */
const lengthOf = (figure: string) => [...figure].reduce((sum, sign) => sum + ('1.,'.includes(sign) ? 0.4 : 0.75), 0);

/** A figure that broke in two would read as another one: its column takes the longest one whole. Names may break. */
export const fitColumns = (columns: FigureColumn[], rows: Figure[][], fontSize: number) =>
  columns.map((column, place): FigureColumn => {
    if (column.align === 'left') return column;
    const lengths = rows.map(({ [place]: cell = '' }) => lengthOf(typeof cell === 'string' ? cell : cell.text));
    return { ...column, width: Math.max(column.width, (column.fontSize ?? fontSize) * Math.max(0, ...lengths)) };
  });

const red = '#c62828';

/** 1234.56 with 1 decimal gives 1,234.6; what is no finite number gives "-". */
export const toFigure = (value: number, decimals = 0) => (Number.isFinite(value) ? numberFormat(value, decimals) : '-');

/** As exact as it came; what is no finite number gives "-". */
export const inFull = (value: number) => (Number.isFinite(value) ? String(value) : '-');

export const inRed = (text: string, isRed: boolean): Figure => (isRed ? { text, color: red } : text);

/** The same in red, which a figure is below 0 unless something else decides. */
export const toSignedFigure = (value: number, decimals = 0, isRed = value < 0) =>
  inRed(toFigure(value, decimals), isRed);
