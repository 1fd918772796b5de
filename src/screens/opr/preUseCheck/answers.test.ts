/*
 * Checks what `findMissing` reports and in which order: places of rows first, then the names of
 * the other entries.
 */
import { expect, test } from '@playwright/test';
import { toChecklist } from '@/utils/checklist';
import { type Answer, type Entries, findMissing, hazards, statuses, unanswered } from './answers';

const normal: Answer = { isDamage: false, remark: '' };
const damaged: Answer = { isDamage: true, remark: 'Rusak' };

/**
 * Complete apart from its rows; the note is a space because an empty one counts as missing.
 */
const said = { hazard: hazards[3], status: statuses[0], leader: { nama: 'Rahmat', nrp: 20871 }, note: ' ' };
const nothing = { hazard: undefined, status: undefined, leader: undefined, note: '' };
for (const [name, answers, change, missing] of [
  ['everything', [normal, damaged], {}, []],
  ['unanswered rows', [unanswered, normal, unanswered], {}, [0, 2]],
  ['a group leader without a number', [normal], { leader: { nama: 'Rahmat', nrp: null } }, ['leader']],
  ['nothing', [unanswered], nothing, [0, 'hazard', 'status', 'leader', 'note']],
] as [string, Answer[], Partial<Entries>, unknown][])
  test(`a check with ${name}`, () => {
    // One component per answer gives one row each, so unanswered, normal, unanswered yields [0,
    // 2].
    const rows = answers.flatMap((answer) => toChecklist([{ component_name: 'Rem' }], answer));
    expect(findMissing({ ...said, ...change, rows })).toEqual(missing);
  });
