/** One issue of oil or grease to a unit. */
export type LubricantIssue = {
  nrp: string;
  tanggal: string;
  /** 2026-03-02 05:30:00 */
  created_date: string;
  unit: string;
  hm: string | number;
  qty: number;
  jenis_oilgrease: string;
};

/**
 * Positions count here: the past issues name a lubricant by its place in the list, and the ids
 * follow from it too. Append new ones rather than insert them.
 */
const oils = ['Engine Oil 15W-40', 'Hydraulic Oil 10W', 'Transmission Oil 30W', 'Gear Oil 85W-140', 'Coolant Pre-mix'];
/**
 * Grease comes last, at place 5, and so gets id 306 and is measured in Kg; the five before it are
 * in Liter.
 */
export const lubricants = [...oils, 'Grease EP2'].map((jenis, place) => ({
  id_oil_grease: 301 + place,
  jenis,
  uom: jenis.startsWith('Grease') ? 'Kg' : 'Liter',
}));

/** Days ago, time, unit, its reading, the quantity, the lubricant. */
const PAST: [daysAgo: number, time: string, unit: string, hm: number, qty: number, type: number][] = [
  [0, '05:12:40', 'DT4007', 14_002.6, 12, 0],
  [0, '04:55:08', 'EX2038', 14_330.2, 40.5, 1],
  [1, '17:20:31', 'DZ1104', 13_021.8, 2, 5],
  [1, '08:02:15', 'DT4021', 18_249.7, 8, 0],
  [3, '06:47:52', 'EX2033', 12_694.7, 25, 3],
];

/** Newest first. */
export function lubricationBook(date: (daysAway: number) => string) {
  // The rows keep the order of PAST, which is already newest first; nothing sorts them here.
  const lubricantIssues = PAST.map(([daysAgo, time, unit, hm, qty, type]): LubricantIssue => {
    const tanggal = date(-daysAgo);
    const jenis_oilgrease = lubricants[type]?.jenis ?? '';
    return { nrp: '52066', tanggal, created_date: `${tanggal} ${time}`, unit, hm, qty, jenis_oilgrease };
  });
  return { lubricantIssues };
}
