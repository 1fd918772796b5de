/** A reading as a number. What is none, such as "" or null, becomes NaN. */
export const toMeter = (reading: unknown) =>
  typeof reading === 'number' || (typeof reading === 'string' && reading.trim() !== '') ? Number(reading) : Number.NaN;

/** A reading as it is shown: "-" for what is none. */
export const showMeter = (reading: unknown) => (Number.isNaN(toMeter(reading)) ? '-' : String(reading));

/**
 * How far a meter has advanced between two readings, free of binary noise: 1024.4 less 1012.3 gives 12.1, not
 * 12.100000000000023. NaN, which no bound holds and no bound refuses, where a reading is missing.
 */
export const advanceOf = (reading: unknown, from: unknown) =>
  Math.round((toMeter(reading) - toMeter(from)) * 10_000) / 10_000;

/** What a meter may show: its last reading, and how far it may have advanced since. */
export type Reach = { from: unknown; most: unknown };

/** Refuses what lies below `from` or more than `most` above it. A bound without its figure refuses nothing. */
export function isOutOfReach(reading: unknown, from: unknown, most: unknown) {
  const advance = advanceOf(reading, from);
  return advance < 0 || advance > toMeter(most);
}

/** 18250.4 and 14 give "18250.4 – 18264.4". A meter shows one decimal: what lies between two of them is left out. */
export function describeReach({ from, most }: Reach) {
  const last = toMeter(from);
  const end = Math.floor(Math.round((last + toMeter(most)) * 10_000) / 1000) / 10;
  return Number.isNaN(end) ? `min. ${last}` : `${last} – ${end}`;
}
