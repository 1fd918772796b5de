/*
 * Checks how units are read from a reply: the name of the module, what stands for missing fields,
 * and which bodies hold no units.
 */
import { expect, test } from '@playwright/test';
import { toDevices } from './devices';

// Without a device the type decides, and TL, which has no plan, falls back to its own module. "
// dravik-lite 2" matches once blanks and hyphens are gone, while "Dravik-Pro" keeps its hyphen.
for (const [installed, type, module, name] of [
  [0, 'EX', 'whatever', 'DRAVIK PRO'],
  [0, 'DT', '', 'DRAVIK LITE'],
  [0, 'GD', null, 'DRAVIK AUXILIARY'],
  [0, 'LM', '', 'DUMPING LIMITER'],
  [0, 'TL', 'abc', 'ABC'],
  [1, 'HD', ' dravik-lite 2', 'DRAVIK LITE'],
  [1, 'HD', 'Dravik-Pro', 'DRAVIK-PRO'],
  [1, 'HD', 'pro x ', 'PRO X'],
  [1, 'HD', 7, '7'],
  [undefined, 'HD', undefined, ''],
] as const)
  test(`the module "${module}" of ${type} with installed ${installed} is "${name}"`, () =>
    expect(toDevices({ data: [{ installed, type, module }] })[0]?.module).toBe(name));

test('a unit of which nothing is known is one all the same', () => {
  const nothing = { live_location: '', production: '' };
  const texts = { codeName: '', type: '', unitStatus: '', firm: '', module: '' };
  // "oops" is no record and is dropped, so two entries give one unit.
  expect(toDevices({ data: [{ dataStatus: null }, 'oops'] })).toEqual([
    { ...texts, installed: Number.NaN, dataStatus: nothing, lastActiveDate: nothing },
  ]);
});

for (const body of ['', null, {}, { data: null }, { data: [] }, []])
  test(`${JSON.stringify(body)} has no units`, () => expect(toDevices(body)).toEqual([]));
