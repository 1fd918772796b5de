/*
 * Checks what toItem makes of a raw record and what spokenName then says of it. The cases of the
 * table differ from one healthy unit in a few fields, so the text they expect comes from those
 * fields alone.
 */
import { expect, test } from '@playwright/test';
import { spokenName, toItem } from './items';

/**
 * Unit and operator have the same activity and opr_status is 1, which gives neither a mark nor a
 * fault.
 */
const agreed = { cn: 'EX1203', abc_id_by_unit: 'OB01', abc_id_by_operator: 'OB01', opr_status: 1 };

for (const [what, unit, spoken] of [
  ['a unit at work has no mark', {}, 'EX1203'],
  ['a breakdown goes before standing by', { last_bd: '', opr_status: 0 }, 'EX1203, breakdown'],
  ['no number 0 is no standing by', { opr_status: '0' }, 'EX1203'],
  [
    'an operator who declares nothing is a fault',
    { abc_id_by_operator: null, opr_status: 0 },
    'EX1203, standby, aktivitas operator tidak sesuai',
  ],
  ['two missing activities are the same', { abc_id_by_unit: undefined, abc_id_by_operator: null }, 'EX1203'],
] as const)
  test(what, () => expect(spokenName(toItem({ ...agreed, ...unit }, 0))).toBe(spoken));

test('the card of a unit tells what is known', () => {
  const activities = {
    abc_activity_by_unit: 'OB GETTING',
    abc_sub_activity_by_unit: 'Loading',
    abc_activity_by_operator: 'RAIN',
  };
  // The operator's activity 'RAIN' has no sub-activity beside it, so activity_opt stays empty.
  expect(toItem({ ...agreed, ...activities, is_p2h: 1, nrp: 20871 }, 4)).toMatchObject({
    id: 4,
    nrp: '20871',
    nama: '',
    p2h: 'OK',
    general_id: 'OB',
    activity_quarn: 'OB GETTING Loading',
    activity_opt: '',
  });
  // The text '1' is not the number 1.
  expect(toItem({ is_p2h: '1' }, 0).p2h).toBe('NOT OK');
});
