import type { Axis } from '@/components/chart/Chart';
import { greys } from '@/theme/greys';

/** Values in equal sections, each with its number and a rule. */
export function inSections(range: readonly [number, number], count: number): Axis {
  const [first, last] = range;
  const levels = Array.from({ length: count + 1 }, (_, place) => first + ((last - first) * place) / count);
  return { range, grid: greys.hint, ticks: levels.map((at) => ({ at, text: `${Number(at.toFixed(1))} ` })) };
}
