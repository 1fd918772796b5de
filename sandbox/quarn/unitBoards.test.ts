/*
 * Follows one truck through a shift at a fixed clock and reads its board state anew after each
 * change, since unitsNow works it out from the site on each call.
 */
import { expect, test } from '@playwright/test';
import { createSite } from '../site';
import { readinessOf, unitsNow } from './unitBoards';

test('a unit shows its missing check until that is sent, and its breakdown', () => {
  const site = createSite(() => new Date('2026-03-02T13:30'));
  const stateOf = (cn: string) => {
    const unit = unitsNow(site).find((unit) => unit.cn === cn);
    return unit && [readinessOf(unit), unit.nrp, unit.is_p2h, Boolean(unit.last_bd), unit.abc_id_by_operator];
  };
  const truck = site.unitOf('DT4030');
  if (!truck) throw new Error('no truck');
  const operation = site.startUnit('18230', truck, 'LH11', truck.hm);
  expect(stateOf('DT4030')).toEqual(['No P2H', '18230', 0, false, 'OB02']);
  // The check counts as sent once the running operation's url is no longer null.
  operation.url = 'dokumen/p2h/DT4030.pdf';
  expect(stateOf('DT4030')).toEqual(['Ready', '18230', 1, false, 'OB02']);
  // A breakdown outranks readiness, though the check stays sent.
  site.breakDown('DT4030', 'Pit Utara', 'Ban pecah');
  expect(stateOf('DT4030')).toEqual(['Breakdown', '18230', 1, true, 'OB02']);
});
