/** 1234567.891 with 2 decimals gives 1,234,567.89. */
export const numberFormat = (value: unknown, decimals = 0) =>
  Number(value)
    .toFixed(decimals)
    .replace(/\d(?=(\d{3})+(?!\d))/g, '$&,');

const rupiah = new Intl.NumberFormat('id-ID', {
  style: 'currency',
  currency: 'IDR',
  minimumFractionDigits: 0,
  maximumFractionDigits: 0,
});

/** Rp 1.500.000, with a no-break space. */
export const formatCurrency = (value: number) => rupiah.format(value);

const grouped = new Intl.NumberFormat('id-ID', { maximumFractionDigits: 3 });

/** Rp 1.500.000,5, with a plain blank; what is no number counts as 0. */
export const formatIdr = (value: unknown) => `Rp ${grouped.format(Number(value) || 0)}`;

/** Rp 1.500.001, rounded, with a plain blank; a minus comes after it. */
export const currencyFormat = (value: number) => `Rp ${numberFormat(value).replaceAll(',', '.')}`;
