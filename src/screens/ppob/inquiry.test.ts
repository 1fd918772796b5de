/*
 * Feeds the readers of `inquiry` with replies in the differing shapes of billers and checks which
 * field each one takes.
 */
import { expect, test } from '@playwright/test';
import {
  getInquiryAdminFee,
  getInquiryBillAmount,
  getInquiryCustomerName,
  getInquiryCustomerNumber,
  getUsernameFromInquiry,
} from './inquiry';

test('of all names that billers use, the first with a value counts', () => {
  // Each row holds a payload, then name, number, bill and fee. A `basePrice` of 0 beats an
  // `amount` of 9000, and an unreadable `nominal` gives 0 without moving on to `bill_amount`.
  for (const [payload, ...expected] of [
    [undefined, '-', '-', 0, 0],
    [{ customerName: null, name: 'DEWI', tr_name: 'BUDI', meter_no: 5601, hp: '0812' }, 'DEWI', '5601', 0, 0],
    [{ name: '', tr_name: 'BUDI', customer_id: '', basePrice: 0, amount: 9000, fee: '' }, '', '', 0, 0],
    [{ tr_name: 'BUDI', hp: '0812', tagihan: '015000', fee: '2500' }, 'BUDI', '0812', 15_000, 2500],
    [{ nominal: 'banyak', bill_amount: 9000, fee: null }, '-', '-', 0, 0],
  ] as const)
    expect([
      getInquiryCustomerName(payload),
      getInquiryCustomerNumber(payload),
      getInquiryBillAmount(payload),
      getInquiryAdminFee(payload),
    ]).toEqual(expected);
  // A filled `data` hides the outer names altogether; `null` leads back to them.
  expect(getUsernameFromInquiry({ username: 'luar', data: { name: 'Rizky' } })).toBe('Rizky');
  expect(getUsernameFromInquiry({ userName: 'Rizky', data: null })).toBe('Rizky');
});
