import type { MeasuredKind } from '@/services/quarn/deviceData';

export type Parameter = {
  chip: string;
  kind: MeasuredKind;
  label: string;
  /** Of its trend: what the values should be, how high they are drawn, and from where to where. */
  target: number;
  height: number;
  range: readonly [number, number];
};

export const PARAMETER_OPTIONS = [
  { chip: 'PAYLOAD', kind: 'payloads', label: 'Payload', target: 105, height: 80, range: [80, 131] },
  { chip: 'SPEED', kind: 'speed', label: 'Speed', target: 21, height: 70, range: [10, 35] },
  { chip: 'EST', kind: 'empty-stop', label: 'EST', target: 1.5, height: 60, range: [0, 5] },
  { chip: 'LT', kind: 'loading-time', label: 'LT', target: 3, height: 90, range: [1, 6] },
] as const satisfies Parameter[];
