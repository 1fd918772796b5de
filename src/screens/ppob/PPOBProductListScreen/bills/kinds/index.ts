import type { Bill } from '../bill';
import { bpjs } from './bpjs';
import { pdam } from './pdam';
import { plnPostpaid } from './plnPostpaid';
import { plnPrepaid } from './plnPrepaid';

/** The first that fits counts. */
export const bills: Bill[] = [plnPrepaid, pdam, bpjs, plnPostpaid];

/** How a product type is paid that is a bill, or asks for a customer like one. */
export function billFor(typeName: string) {
  const name = typeName.toLowerCase();
  return bills.find((bill) => bill.typeName === name || bill.alsoFits?.(name));
}
