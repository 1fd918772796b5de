/**
 * Rp1.500.000: whole rupiah, with the prefix as given ("Rp", "Rp. "), since callers bring their own blank. What is no
 * number gives "". It writes no sign: whoever shows a negative amount puts the minus in front.
 */
function toRupiah(amount: number | string | null | undefined, prefix = '') {
  const text = String(amount ?? '').trim();
  const value = text ? Number(text) : Number.NaN;
  if (!Number.isFinite(value)) return '';
  // Typed digits stay as they are: as a number, a long row of them would lose its last ones.
  const digits = /^\d+$/.test(text) ? text.replace(/^0+(?=\d)/, '') : Math.abs(value).toFixed(0);
  return prefix + digits.replace(/\B(?=(\d{3})+$)/g, '.');
}

export const AppExt = { toRupiah };
export default AppExt;
