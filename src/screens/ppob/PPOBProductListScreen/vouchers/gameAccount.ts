import { type InquiryPayload, inquiryGameUsername, type PpobProduct } from '@/services/wallet/catalogue';
import { refusalOf } from '@/utils/failure';
import { messageOf, recordIn } from '@/utils/reply';
import { getUsernameFromInquiry } from '../../inquiry';

/** A voucher, and the account that is to get it. Most games have no servers. */
export type Order = { product: PpobProduct; customerNumber: string; serverId?: string };

/** "" unless the service says that it has found the account. */
export function usernameIn(payload: InquiryPayload) {
  const { rc, data } = payload;
  const username = getUsernameFromInquiry(data ? recordIn(data) : payload);
  return (rc === '00' || data) && typeof username === 'string' ? username : '';
}

/** Who plays there. Fails with what the user is to read. */
export async function findUsername({ product, customerNumber, serverId }: Order) {
  const payload = await inquiryGameUsername(customerNumber, product.code, serverId).catch((failure) => {
    throw new Error(refusalOf(failure) || 'Gagal mengecek username game');
  });
  const username = usernameIn(payload);
  if (!username) throw new Error(messageOf(payload) || 'Username game tidak ditemukan');
  return username;
}
