import { expect, test } from '@playwright/test';
import { noDays } from './leaveApplication';
import {
  calculateJumlahHariCuti,
  calculateTanggalAkhirCuti,
  type LeaveKind,
  validateJumlahHariCuti,
} from './leaveDays';

const saldo = { tahunan: 12, besar: null };

for (const [kind, typed, isInvalid] of [
  ['lapangan', '14', false],
  ['lapangan', '15', true],
  ['lapangan', ' 2.5 ', false],
  ['lapangan', '', false],
  ['lapangan', '-1', true],
  ['lapangan', '1,5', true],
  ['lapangan', '0x5', true],
  ['lapangan', '-', true],
  ['tahunan', '12', false],
  ['tahunan', '13', true],
  ['besar', '0', true],
  ['istirahat', '1', true],
  ['seminarTraining', '99', false],
] as [LeaveKind, string, boolean][])
  test(`"${typed}" days of ${kind} ${isInvalid ? "can't" : 'can'} be had`, () =>
    expect(validateJumlahHariCuti(kind, { ...noDays, [kind]: typed }, saldo, 14)).toBe(isInvalid));

for (const [start, lapangan, besar, end] of [
  ['2026-01-30', '3', '0', '2026-02-01'],
  ['2025-12-31', '1', ' 1', '2026-01-01'],
  ['2028-02-27', '2.5', '', '2028-02-28'],
  ['2026-03-02', '0', '', '2026-03-01'],
  ['2026-03-02', '2,5', '0', ''],
] as const)
  test(`from ${start}, "${lapangan}" and "${besar}" days end on "${end}"`, () =>
    expect(calculateTanggalAkhirCuti(start, calculateJumlahHariCuti({ ...noDays, lapangan, besar }))).toBe(end));
