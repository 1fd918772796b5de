/*
 * Turns a unit, its hour meter at the breakdown and the reported remark into the facts a technical
 * report starts from. One table gives maker and engine by model, and a list of word patterns turns
 * the remark into a category and a pair of parts.
 */
import type { Unit } from '../operation/book.ts';

const machines: Record<string, [brand: string, eng_type: string]> = {
  'PC 2000-8': ['Komatsu', 'SAA12V140E-3'],
  'HD 785-7': ['Komatsu', 'SAA12V140E-3'],
  'CAT 777E': ['Caterpillar', 'C32 ACERT'],
  'D375A-6': ['Komatsu', 'SAA6D170E-5'],
  'GD 825A-2': ['Komatsu', 'SA6D140E-2'],
  'Hilux 4x4': ['Toyota', '2GD-FTV'],
};

/** What fails, told by the words of whoever has reported it. The last one takes all the rest. */
const failures: [words: RegExp, bd_category: string, component: string, part: string, partProblem: string][] = [
  [/\bban\b/i, 'Kerusakan ban', 'Tyre', 'Rim lock', 'Longgar'],
  [/track/i, 'Kerusakan undercarriage', 'Undercarriage', 'Track bolt', 'Patah'],
  [/engine|mesin/i, 'Gangguan mesin', 'Engine', 'Thermostat', 'Macet'],
  [/transmi/i, 'Gangguan transmisi', 'Transmission', 'Clutch disc', 'Aus'],
  [/\bac\b|lampu|aki/i, 'Gangguan kelistrikan', 'Electrical', 'Relay', 'Terbakar'],
  [/bocor|hydraulic|hidrolik/i, 'Gangguan hidrolik', 'Hydraulic', 'Seal kit', 'Getas'],
  [/^/, 'Kerusakan lain', 'Frame', 'Bracket', 'Retak'],
];

export type DataUnit = ReturnType<typeof dataUnitOf>;

/** What is known of a unit and its breakdown before anybody has looked into it. */
export function dataUnitOf({ cn, model, max_running }: Unit, hm_bd: number, remark: string) {
  // A model that isn't in the table leaves brand and eng_type undefined.
  const [brand, eng_type] = machines[model] ?? [];
  // The first matching row wins, so their order matters: "Engine bocor" is an engine failure, not
  // a hydraulic one, while "Swing motor bocor" gets as far as the Seal kit.
  const [, bd_category, component = '', part = '', partProblem = ''] =
    failures.find(([words]) => words.test(remark)) ?? [];
  // EX2038 gives 2038, hence sn 32038 and eng_sn 512038.
  const number = Number(cn.slice(2));
  // The limits round outwards: 1000.46 with a max_running of 20 accepts 980 to 1021.
  return {
    cn,
    model,
    sn: String(30_000 + number),
    brand,
    eng_type,
    eng_sn: String(510_000 + number),
    hm_bd: Number(hm_bd.toFixed(1)),
    min_hm: Math.floor(hm_bd - max_running),
    max_hm: Math.ceil(hm_bd + max_running),
    bd_category,
    bd_parts: [
      { part: component, partProblem: remark },
      { part, partProblem },
    ] as const,
  };
}
