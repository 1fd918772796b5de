import type { GlyphName } from '@/components/kit';
import type { SavedNumberKind } from './savedNumbers';

type Variant = {
  title: string;
  placeholder: string;
  keyboard: 'phone-pad' | 'number-pad';
  /** Of the new number, of each that is kept, and where none is. */
  icons: Record<'add' | 'row' | 'none', GlyphName>;
  /** Says how a number gets here by itself. */
  hint: string;
  /** Answers a number that can't be one. */
  refusal: string;
};

const afterPayment = 'Nomor akan otomatis tersimpan setelah pembayaran berhasil';

/** What the sheet says of each kind of number. */
export const variants: Record<SavedNumberKind, Variant> = {
  phone: {
    title: 'Nomor Tersimpan',
    placeholder: 'Tambah nomor telepon',
    keyboard: 'phone-pad',
    icons: { add: 'phone-plus', row: 'phone', none: 'phone-off' },
    hint: 'Nomor akan otomatis tersimpan setelah pembelian berhasil',
    refusal: 'Nomor telepon tidak valid',
  },
  bpjs: {
    title: 'Nomor BPJS Tersimpan',
    placeholder: 'Tambah nomor BPJS',
    keyboard: 'number-pad',
    icons: { add: 'card-account-details', row: 'card-account-details', none: 'card-account-details-outline' },
    hint: afterPayment,
    refusal: 'Nomor BPJS tidak valid (10–13 digit)',
  },
  pdam: {
    title: 'Nomor PDAM Tersimpan',
    placeholder: 'Tambah nomor pelanggan',
    keyboard: 'number-pad',
    icons: { add: 'water', row: 'water', none: 'water-off' },
    hint: afterPayment,
    refusal: 'Nomor pelanggan PDAM tidak valid',
  },
  pln: {
    title: 'Nomor Meter Tersimpan',
    placeholder: 'Tambah nomor meter',
    keyboard: 'number-pad',
    icons: { add: 'lightning-bolt', row: 'lightning-bolt', none: 'lightning-bolt-outline' },
    hint: afterPayment,
    refusal: 'Nomor meter PLN tidak valid',
  },
};
