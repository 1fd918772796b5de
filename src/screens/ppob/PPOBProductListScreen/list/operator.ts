import type { OperatorInfo, PpobProductType } from '@/services/wallet/catalogue';
import { normalizePhone } from '../../savedNumbers/savedNumbers';
import { getProviderCodeForProductType } from '../providerCode';

/** The first digits of numbers. They decide where the service knows no operator. */
const OPERATOR_PREFIXES = [
  ['Telkomsel', 'TSEL', /^08(1[123]|2[123]|5[23])/],
  ['by.U', 'BYU', /^0851/],
  ['Indosat', 'ISAT', /^08(1[456]|5[5678])/],
  ['XL', 'XL', /^08(1[789]|59|7[78])/],
  ['AXIS', 'AXIS', /^083[1238]/],
  ['Three', 'THREE', /^089[56789]/],
  ['Smartfren', 'SMART', /^088[1-9]/],
] as const;

/** Sells its own products by a code of its own for each type. It can have no name. */
export type Operator = { name: string; providerCode: string };

export function getFallbackProviderByPhone(phone: string): Operator | undefined {
  const number = normalizePhone(phone).replace(/^62/, '0');
  const [name, providerCode] = OPERATOR_PREFIXES.find(([, , prefix]) => prefix.test(number)) ?? [];
  return name && { name, providerCode };
}

/** Whose products a number can get, after what the service says of it. */
export function operatorOf(phone: string, productType: PpobProductType, info?: OperatorInfo): Operator | undefined {
  const listed = getFallbackProviderByPhone(phone);
  const providerCode = getProviderCodeForProductType(info?.providerCodes ?? [], productType);
  return providerCode ? { name: info?.name || listed?.name || '', providerCode } : listed;
}
