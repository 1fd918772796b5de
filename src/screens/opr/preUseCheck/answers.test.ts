import { expect, test } from '@playwright/test';
import { toChecklist } from '@/utils/checklist';
import { type Answer, isComplete, unanswered } from './answers';

const normal: Answer = { isDamage: false, remark: '' };
const damaged: Answer = { isDamage: true, remark: 'Rusak' };

const verdict = { remark: ' ', opr_status: '1', hazard: 'L', gl: 20871 };
for (const [name, change, answer, isWhole] of [
  ['with everything', {}, normal, true],
  ['with an unanswered row', {}, unanswered, false],
  ['without a note', { remark: '' }, normal, false],
  ['without a status', { opr_status: undefined }, normal, false],
  ['without a hazard code', { hazard: undefined }, damaged, false],
  ['without a group leader', { gl: undefined }, damaged, false],
] as const)
  test(`a check ${name} is ${isWhole ? 'whole' : 'not whole'}`, () => {
    expect(isComplete(toChecklist([{ component_name: 'Rem' }], answer), { ...verdict, ...change })).toBe(isWhole);
  });
