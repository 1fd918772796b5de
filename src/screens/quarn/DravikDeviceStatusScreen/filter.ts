import type { DeviceStatusRecord } from './devices';

export const ALL = 'All';

/** What can be chosen of some values. */
export const optionsOf = (values: readonly string[]) => [ALL, ...new Set(values.filter(Boolean))];

/** The choice after a tap on one of its options. */
export function toggle(selection: readonly string[], option: string) {
  const others = selection.filter((other) => other !== ALL && other !== option);
  const next = selection.includes(option) ? others : [...others, option];
  return option === ALL || next.length === 0 ? [ALL] : next;
}

const holds = (selection: readonly string[], value: string) => selection.includes(ALL) || selection.includes(value);

export const filterDevices = (
  devices: readonly DeviceStatusRecord[],
  types: readonly string[],
  modules: readonly string[],
) => devices.filter(({ type, module }) => holds(types, type) && holds(modules, module));
