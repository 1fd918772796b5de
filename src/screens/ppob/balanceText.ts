import { toSignedRupiah } from '@/utils/rupiah';

/** A balance that could not be loaded never reads as 0: nobody is told that his money is gone. */
export const balanceText = (balance?: number) => (balance === undefined ? '-' : toSignedRupiah(balance, 'Rp'));
