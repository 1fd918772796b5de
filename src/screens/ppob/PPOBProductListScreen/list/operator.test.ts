/*
 * Checks the two ways to an operator: by the digits of a number alone, and by the provider codes
 * that the service lists for it. The second falls back on the first, so the numbers 0812 and 021
 * there choose between a fallback that exists and none.
 */
import { expect, test } from '@playwright/test';
import { getFallbackProviderByPhone, operatorOf } from './operator';

test('the first digits of a number tell its operator, however it is written', () => {
  // Only the start of a number counts, so "021 0812" finds nobody although 0812 is in it. "0851"
  // goes to by.U because Telkomsel's pattern takes just 52 and 53 after 08, and "0880" to nobody
  // because Smartfren's starts at 0881.
  const operators: [phone: string, name: string | undefined][] = [
    ['0812', 'Telkomsel'],
    [' +62 853-1234', 'Telkomsel'],
    ['0851 1234', 'by.U'],
    ['0855', 'Indosat'],
    ['62817', 'XL'],
    ['0859', 'XL'],
    ['0838', 'AXIS'],
    ['0895', 'Three'],
    ['08891', 'Smartfren'],
    ['0880', undefined],
    ['081', undefined],
    ['812345', undefined],
    ['021 0812', undefined],
  ];
  for (const [phone, name] of operators) expect(getFallbackProviderByPhone(phone)?.name, phone).toBe(name);
});

test('an operator sells by the code that he has for the type, or by that of the table', () => {
  const credit = { id: 'type-1', name: 'pulsa' };
  const code = (code: string, productTypeName: string, productTypeId = '') => ({
    code,
    productTypeId,
    productTypeName,
  });
  // In the second row the id decides although the name is of another type, and the empty name is
  // filled from the table. In the third a lone code serves for any type. In the fourth neither of
  // two codes fits, so the table's operator replaces the service's whole answer, "Halo" included.
  const operators: [name: string, codes: ReturnType<typeof code>[], sold: object | undefined, phone?: string][] = [
    ['Halo', [code('D', 'data'), code('P', 'Pulsa Reguler')], { name: 'Halo', providerCode: 'P' }],
    ['', [code('X', 'data', 'type-1'), code('P', 'pulsa')], { name: 'Telkomsel', providerCode: 'X' }],
    ['', [code('X', 'data')], { name: '', providerCode: 'X' }, '021'],
    ['Halo', [code('D', 'data'), code('G', 'game')], { name: 'Telkomsel', providerCode: 'TSEL' }],
    ['Halo', [], undefined, '021'],
  ];
  for (const [name, providerCodes, sold, phone = '0812'] of operators)
    expect(operatorOf(phone, credit, { name, providerCodes })).toEqual(sold);
  expect(operatorOf('0812', credit)).toEqual({ name: 'Telkomsel', providerCode: 'TSEL' });
});
