/** 1234567.891 with 2 decimals gives 1,234,567.89. */
export const numberFormat = (value: unknown, decimals = 0) =>
  Number(value)
    .toFixed(decimals)
    .replace(/\d(?=(\d{3})+(?!\d))/g, '$&,');

/** Made when first used: a browser then loads the language, for longer than a frame lasts. */
function formatter(options: Intl.NumberFormatOptions) {
  let format: Intl.NumberFormat | undefined;
  return (value: number) => {
    format ??= new Intl.NumberFormat('id-ID', options);
    return format.format(value);
  };
}

/** Rp 1.500.000, with a no-break space. */
export const formatCurrency = formatter({
  style: 'currency',
  currency: 'IDR',
  minimumFractionDigits: 0,
  maximumFractionDigits: 0,
});

const group = formatter({ maximumFractionDigits: 3 });

/** Rp 1.500.000,5, with a plain blank; what is no number counts as 0. */
export const formatIdr = (value: unknown) => `Rp ${group(Number(value) || 0)}`;

/** Rp 1.500.001, rounded, with a plain blank; a minus comes after it. */
export const currencyFormat = (value: number) => `Rp ${numberFormat(value).replaceAll(',', '.')}`;
