/*
 * Takes a server's list through its rows to the JSON text of the answers.
 */
import { expect, test } from '@playwright/test';
import { toAnswerText, toChecklist } from './checklist';

test('the answers follow the fields that the server has sent, without the name', () => {
  const list = [
    { id: 7, component_name: 'Rem', kode: 'B1' },
    { component_name: null, id: 8 },
  ];
  const rows = toChecklist(list, { isDamage: null, remark: '' });
  expect(rows.map(({ name }) => name)).toEqual(['Rem', '']);
  const answers = [
    { isDamage: true, remark: 'Rusak' },
    { isDamage: null, remark: '' },
  ];
  // Comparing text pins the order of the keys too: the server's own, then the answer's.
  // `component_name` drops out whether it came second or first.
  expect(toAnswerText(rows.map((row, position) => ({ ...row, answer: answers[position] ?? {} })))).toBe(
    '[{"id":7,"kode":"B1","isDamage":true,"remark":"Rusak"},{"id":8,"isDamage":null,"remark":""}]',
  );
});
