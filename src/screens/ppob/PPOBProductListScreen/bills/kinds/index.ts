import type { Bill } from '../bill';
import { bpjs } from './bpjs';
import { pdam } from './pdam';
import { plnPostpaid } from './plnPostpaid';
import { plnPrepaid } from './plnPrepaid';

/** The first that fits counts. */
const bills: Bill[] = [plnPrepaid, pdam, bpjs, plnPostpaid];

/** How a product type is paid that is a bill, or asks for a customer like one. */
export const billFor = (typeName: string) => bills.find(({ fits }) => fits(typeName.toLowerCase()));
