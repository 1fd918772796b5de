import type { InquiryPayload } from '@/services/wallet/catalogue';
import { numberOf, recordIn, textOf } from '@/utils/reply';

/** Each biller has names of its own. The first value counts that there is, 0 and "" as well. */
export const firstPresent = (payload: InquiryPayload | undefined, ...names: string[]) =>
  names.map((name) => payload?.[name]).find((value) => value !== undefined && value !== null);

/** The name with which a bill is paid; nothing where the service doesn't know any. */
export const customerNameIn = (payload?: InquiryPayload) =>
  firstPresent(payload, 'customerName', 'name', 'customer_name', 'tr_name');

export const getInquiryCustomerName = (payload?: InquiryPayload) => textOf(customerNameIn(payload) ?? '-');

export const getInquiryCustomerNumber = (payload?: InquiryPayload) =>
  textOf(firstPresent(payload, 'customerNumber', 'meter_no', 'customer_id', 'subscriber_id', 'hp') ?? '-');

export const getInquiryBillAmount = (payload?: InquiryPayload) =>
  numberOf(firstPresent(payload, 'basePrice', 'amount', 'nominal', 'bill_amount', 'tagihan'));

export const getInquiryAdminFee = (payload?: InquiryPayload) => numberOf(payload?.fee);

/** The total that the service names, or 0. */
export const getInquiryTotal = (payload?: InquiryPayload) => numberOf(payload?.total);

/** Who plays under the number of a game account. */
export const getUsernameFromInquiry = (payload: InquiryPayload) =>
  firstPresent(payload.data ? recordIn(payload.data) : payload, 'username', 'name', 'userName');
