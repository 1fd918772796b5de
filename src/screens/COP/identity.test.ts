/*
 * Checks how a person's line, number and initials are put together, and what stands in for details
 * that are absent or empty.
 */
import { expect, test } from '@playwright/test';
import { identityOf } from './identity';

const budi = { nama: 'Budi Santoso', nrp: '12345', perusahaan: 'TARVO' };

// Values are joined in the order identityOf returns them, so reordering its keys breaks these
// lines. A name of blanks is kept, yet gives "?" as initials.
for (const [employee, site, lines] of [
  [budi, { company: 'TVO', name: 'VUK' }, 'TVO-VUK · Budi Santoso, NRP 12345, BS'],
  [budi, { name: 'VUK' }, 'VUK · Budi Santoso, NRP 12345, BS'],
  [budi, { company: '', name: '' }, 'TARVO · Budi Santoso, NRP 12345, BS'],
  [{ ...budi, nama: ' siti  nur rahmawati' }, undefined, 'TARVO ·  siti  nur rahmawati, NRP 12345, SN'],
  [{ nama: '  ' }, undefined, 'Organisasi ·   , NRP -, ?'],
  [{ nama: '', nrp: '', perusahaan: '' }, undefined, 'Organisasi · Karyawan, NRP -, K'],
] as const)
  test(`an employee reads ${lines}`, () => expect(Object.values(identityOf(employee, site)).join(', ')).toBe(lines));
