import { numberFormat } from './number';

/**
 * All the ways in which pages write rupiah. Take the first unless a page is to look like an older one.
 *
 * |                                     | 1500000.5      | -2500     | no number                  |
 * | ----------------------------------- | -------------- | --------- | -------------------------- |
 * | `AppExt.toRupiah(amount, 'Rp')`     | Rp1.500.001    | Rp2.500   | ""                         |
 * | `toSignedRupiah(amount, 'Rp')`      | Rp1.500.001    | -Rp2.500  | ""                         |
 * | `toRupiahWithDecimals(text, 'Rp ')` | Rp 1.500.000,5 | Rp 2.500  | ""                         |
 * | `formatCurrency(amount)`            | Rp 1.500.001   | -Rp 2.500 |                            |
 * | `formatCurrencyOrText(amount)`      | Rp 1.500.001   | -Rp 2.500 | as it came; "-" for `null` |
 * | `formatIdr(amount)`                 | Rp 1.500.000,5 | Rp -2.500 | Rp 0                       |
 * | `currencyFormat(amount)`            | Rp 1.500.001   | Rp -2.500 | "-"                        |
 * | `groupDigits(digits)`               | 1.500.000      |           | "", as for 0               |
 */

/** Leading zeros stay. */
export const group = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, '.');

/** The prefix is written as given ("Rp", "Rp. "): callers bring their own blank. Without one, only the number is. */
function toRupiah(amount: number | string | null | undefined, prefix = '') {
  const text = String(amount ?? '').trim();
  const value = text ? Number(text) : Number.NaN;
  if (!Number.isFinite(value)) return '';
  // Typed digits stay as they are: as a number, a long row of them would lose its last ones.
  return prefix + group(/^\d+$/.test(text) ? text.replace(/^0+(?=\d)/, '') : Math.abs(value).toFixed(0));
}

export const AppExt = { toRupiah };
export default AppExt;

export const toSignedRupiah = (amount: number | string, prefix: string) =>
  toRupiah(amount, (Number(amount) < 0 ? '-' : '') + prefix);

/** For amounts that come as text, with a comma before the decimals. A point is taken for one between thousands. */
export function toRupiahWithDecimals(amount: string, prefix: string) {
  const [whole = '', decimals] = amount.replace(/[^\d,]/g, '').split(',');
  if (!whole && !decimals) return '';
  return prefix + group(whole) + (decimals === undefined ? '' : `,${decimals}`);
}

/** For a field, while digits are typed into it: its placeholder stands for 0. */
export const groupDigits = (digits: string) => (Number(digits) > 0 ? toRupiah(digits) : '');

/** Made when first used: a browser then loads the language, for longer than a frame lasts. */
function formatter(options: Intl.NumberFormatOptions) {
  let format: Intl.NumberFormat | undefined;
  return (value: number) => {
    format ??= new Intl.NumberFormat('id-ID', options);
    return format.format(value);
  };
}

/** The blank doesn't break. */
export const formatCurrency = formatter({
  style: 'currency',
  currency: 'IDR',
  minimumFractionDigits: 0,
  maximumFractionDigits: 0,
});

/** For what employees have typed, which may be anything. */
export function formatCurrencyOrText(amount: number | string | null) {
  if (amount === null) return '-';
  return Number.isNaN(Number(amount)) ? String(amount) : formatCurrency(Number(amount));
}

export const formatDecimal = formatter({ maximumFractionDigits: 3 });

export const formatIdr = (amount: unknown) => `Rp ${formatDecimal(Number(amount) || 0)}`;

export const currencyFormat = (amount: number) =>
  Number.isNaN(amount) ? '-' : `Rp ${numberFormat(amount).replaceAll(',', '.')}`;
