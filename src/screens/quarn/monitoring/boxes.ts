/** A rectangle of a drawing, in points from its upper left corner. */
export type Box = { x: number; y: number; width: number; height: number };

/** What has one colour: filled, or with a line around that leaves the foot open. */
export type Layer = { color: string; boxes: readonly Box[]; line?: number };

const filled = ({ x, y, width, height }: Box) => `M${x},${y}h${width}v${height}h${-width}z`;

/** The line lies within the box. */
const openBelow = ({ x, y, width, height }: Box, line: number) =>
  `M${x + line / 2},${y + height}V${y + line / 2}h${Math.max(width - line, 0)}V${y + height}`;

const isDrawable = (box: Box) => Object.values(box).every(Number.isFinite); // anything else ends the application on Android

/** One outline for all boxes of a layer that reach between two places. */
export const outlineBetween = ({ boxes, line }: Layer, from: number, to: number) =>
  boxes
    .filter((box) => isDrawable(box) && box.x < to && box.x + box.width > from)
    .map((box) => (line ? openBelow(box, line) : filled(box)))
    .join('');
