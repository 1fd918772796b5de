/** 1234567.891 with 2 decimals gives 1,234,567.89. */
export const numberFormat = (value: unknown, decimals = 0) =>
  Number(value)
    .toFixed(decimals)
    .replace(/\d(?=(\d{3})+(?!\d))/g, '$&,');

/** What the rows have of one figure. */
export const sumOf = <Name extends string>(rows: readonly Record<NoInfer<Name>, number>[], name: Name) =>
  rows.reduce((total, row) => total + row[name], 0);

/** 0 where there is nothing to divide by. */
export const safeDiv = (a: number, b: number) => (b ? a / b : 0);
