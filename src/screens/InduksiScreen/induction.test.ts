/*
 * Tests toSubmission directly, without opening a page: once for the exact JSON it builds and once
 * for the entries it refuses. Both tests start from the same smallest valid entries and override a
 * few fields.
 */
import { expect, test } from '@playwright/test';
import { type InductionEntries, toSubmission } from './induction';

const inductee = { nrp: '12345', nama: 'Budi', posisi: 'OPERATOR', induksi_terakhir: null };
/**
 * Date counts months from 0, so this is 5 March. Half past midnight checks that the local day is
 * used: in a zone ahead of UTC by an hour or more, the UTC day would still be 4 March.
 */
const least: InductionEntries = {
  awalIzin: new Date(2024, 2, 5, 0, 30),
  tkn_darah_atas: '120',
  tkn_darah_bawah: '80',
  nadi: '72',
  suhu: '36.5',
  saturasi: '98',
  screening: 0,
  hse: true,
};

test('an induction goes up in seventeen fields, and what was never typed is null', () => {
  // Comparing text also fixes the order of the fields and shows up an undefined one, which
  // JSON.stringify leaves out.
  const fields = (change: InductionEntries) => JSON.stringify(toSubmission({ ...least, ...change }, inductee));
  const common =
    '"p_nrp":"12345","p_nama":"Budi","p_posisi":"OPERATOR","p_tgl_induksi":"2024-03-05","p_note":null,' +
    '"p_tkn_darah":"120/80","p_nadi":"72","p_sh_tubuh":"36.5","p_pernafasan":null,"p_saturasi":"98","p_screening":0,' +
    '"p_she":"1","p_m_she":"SAP , APD , Golden Rule"';
  expect(fields({})).toBe(`{${common},"p_hcga":"0","p_m_hcga":"","p_dept":"0","p_m_dept":""}`);
  expect(fields({ hcga: true, dept: true, note: '', pernafasan: '' })).toBe(
    `{${common.replaceAll('null', '""')},"p_hcga":"1","p_m_hcga":"HCGA","p_dept":"1","p_m_dept":"Dept"}`,
  );
});

/**
 * The bounds for suhu are inclusive. 36,5 passes because Number makes it NaN, and no comparison
 * with NaN is true.
 */
const cases: [change: InductionEntries, canBeSent: boolean][] = [
  [{ suhu: '10' }, true],
  [{ suhu: '70' }, true],
  [{ suhu: '36,5' }, true],
  [{ suhu: '9.9' }, false],
  [{ suhu: '70.1' }, false],
  [{ suhu: '' }, false],
  [{ tkn_darah_atas: '399', tkn_darah_bawah: '399' }, true],
  [{ tkn_darah_atas: '400' }, false],
  [{ tkn_darah_bawah: '400' }, false],
  [{ tkn_darah_atas: '' }, false],
  [{ tkn_darah_bawah: '' }, false],
  [{ nadi: '' }, false],
  [{ saturasi: '' }, false],
  [{ awalIzin: undefined }, false],
  [{ screening: undefined }, false],
  [{ hse: false }, false],
];

test('only a complete and possible induction can be sent', () => {
  // The changed fields serve as the message, so a failing case can be told from the others.
  for (const [change, canBeSent] of cases)
    expect(toSubmission({ ...least, ...change }, inductee) !== undefined, Object.entries(change).join()).toBe(
      canBeSent,
    );
});
