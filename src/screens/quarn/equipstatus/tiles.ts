import type { EquipStatusItem } from './items';

/** How the units of a section look. */
export type Tile = {
  width: number;
  /** In a wide window. */
  wideWidth: number;
  labelOf: (cn: string) => string;
  /** Without one it has an outline. */
  fillOf: (item: EquipStatusItem) => string | undefined;
  colorOf: (item: EquipStatusItem) => string;
};

export const MARKED = '#bdc3c7';

export const standard: Tile = {
  width: 52,
  wideWidth: 60,
  labelOf: (cn) => cn.slice(0, 1) + cn.replace(/\D/g, ''),
  fillOf({ bd, fault }) {
    if (bd) return MARKED;
    return fault ? 'red' : undefined;
  },
  colorOf({ bd, fault }) {
    if (bd === 'BD') return 'red';
    return fault ? 'white' : 'black';
  },
};

export const grey: Tile = {
  width: 52,
  wideWidth: 50,
  labelOf: (cn) => cn,
  fillOf: () => 'grey',
  colorOf: ({ fault }) => (fault ? 'white' : 'black'),
};

export const wideGrey: Tile = { ...grey, width: 80, wideWidth: 80, labelOf: (cn) => cn.slice(0, 10) };

/** Around each tile. */
export const MARGIN = 4;

type Window = { width: number; fontScale: number };

/** Six tiles side by side, or as many as a phone has room for. They grow with their texts. */
export function gridOf(tile: Tile, window: Window) {
  const isWide = window.width > 1000;
  const width = Math.ceil((isWide ? tile.wideWidth : tile.width) * window.fontScale); // or the last tile might not fit
  const cell = width + 2 * MARGIN;
  const columns = Math.max(1, Math.min(6, Math.floor(window.width / cell)));
  return { width: columns * cell, size: { width, minHeight: isWide ? 30 : 22 } };
}

/** All grids begin at the same edge. */
export const boardWidth = (window: Window) =>
  Math.max(...[standard, grey, wideGrey].map((tile) => gridOf(tile, window).width));
