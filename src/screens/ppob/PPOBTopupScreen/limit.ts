import type { LimitUsage } from '@/services/wallet/wallet';
import { toSignedRupiah } from '@/utils/rupiah';

/** What the month's limit still allows, or nothing where there is none. A limit of 0 stops every top-up. */
export function limitOf({ hasLimit, monthlyLimit = -1, balance, monthDebit }: LimitUsage) {
  if (!hasLimit || monthlyLimit < 0) return;
  const used = balance + monthDebit;
  return { monthlyLimit, used, most: Math.max(0, monthlyLimit - used) };
}

export type Limit = NonNullable<ReturnType<typeof limitOf>>;

const LEAST = 10_000;

/** What keeps a request from being sent. */
export function findMistake(amount: number, limit?: Limit): [title: string, text: string] | undefined {
  if (amount < LEAST) return ['Error', 'Minimal topup Rp 10.000'];
  if (limit?.monthlyLimit === 0)
    return ['Limit Belum Diatur', 'Limit topup belum diatur. Hubungi admin organisasi untuk mengaktifkan.'];
  if (!limit || amount <= limit.most) return;
  const [most, monthly, used] = [limit.most, limit.monthlyLimit, limit.used].map((sum) => toSignedRupiah(sum, 'Rp'));
  return [
    'Melampaui Limit Bulanan',
    `Maksimal topup saat ini ${most}. Limit bulanan ${monthly}, saldo + penggunaan bulan ini ${used}.`,
  ];
}
