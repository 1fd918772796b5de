/** "1500000,50" and "Rp " give Rp 1.500.000,50. What has no digits gives "". `AppExt` knows whole rupiah only. */
export function toRupiah(amount: string, prefix: string) {
  const [whole = '', decimals] = amount.replace(/[^\d,]/g, '').split(',');
  if (!whole && !decimals) return '';
  return prefix + whole.replace(/\B(?=(\d{3})+$)/g, '.') + (decimals === undefined ? '' : `,${decimals}`);
}
