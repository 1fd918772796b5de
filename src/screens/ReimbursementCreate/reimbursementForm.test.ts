/*
 * Checks the form's pure functions without a screen: the order in which validate reports gaps, how
 * totalOf treats an unfilled amount, and which text reasonOf picks from a failure. The tables turn
 * each row into a test of its own.
 */
import { expect, test } from '@playwright/test';
import { emptyItem, type ReimbursementEntries, reasonOf, totalOf, validate } from './reimbursementForm';

const approver = { id: 1, approverName: 'Rahmat', approverPosition: '', approverEmail: '' };
/**
 * Amounts are strings of digits, as in the form, and emptyItem gives each item a fresh id.
 */
const item = (itemName: string, amount: string) => ({ ...emptyItem(), itemName, amount });
const complete = {
  title: 'Dinas',
  bankName: '',
  accountNumber: '',
  items: [item('Hotel', '1')],
  approvers: [approver],
};

// Rows with several gaps fix which one is reported first: "000" counts as 0, so the amount of item
// 1 comes up before the missing name of item 2.
for (const [change, message] of [
  [{}, undefined],
  [{ title: ' ', items: [] }, 'Judul reimbursement wajib diisi'],
  [{ items: [], approvers: [] }, 'Minimal 1 item'],
  [{ items: [item(' ', '1'), item('Taksi', '')] }, 'Nama item #1 wajib diisi'],
  [{ items: [item('Hotel', '000'), item('', '1')] }, 'Jumlah item #1 harus lebih dari 0'],
  [{ items: [item('Hotel', '1'), item('', '')] }, 'Nama item #2 wajib diisi'],
  [{ approvers: [] }, 'Minimal 1 PIC approval'],
] as [Partial<ReimbursementEntries>, string | undefined][])
  test(`${JSON.stringify(Object.keys(change))} ask for "${message}"`, () =>
    expect(validate({ ...complete, ...change })?.text).toBe(message));

test('an amount still missing adds nothing', () =>
  expect(totalOf([item('Hotel', '1350000'), item('Taksi', '')])).toBe(1_350_000));

// The rows step down through the sources: the nested error's message, the plain message, the
// joined list, then the Error's own text. An entry without a message, like {}, adds nothing to the
// list.
for (const [data, reason] of [
  [{ error: { message: 'Anggaran habis' }, message: 'Gagal' }, 'Anggaran habis'],
  [{ error: 'x', message: 'Gagal', errors: [{ message: 'Judul' }] }, 'Gagal'],
  [{ errors: [{ message: 'Judul' }, 'Bank', {}] }, 'Judul, Bank'],
  [{ errors: [] }, 'Server sibuk'],
  ['<html>', 'Server sibuk'],
] as const)
  test(`${JSON.stringify(data)} reads "${reason}"`, () =>
    expect(reasonOf(Object.assign(new Error('Server sibuk'), { data }))).toBe(reason));

test('a failure without a word has a text', () => expect(reasonOf({})).toBe('Gagal mengirim reimbursement'));
