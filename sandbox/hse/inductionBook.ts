/**
 * Starts the list of inductions with four past ones, dated by counting days back from today. Each
 * employee's newest stands first, which the readers of the list rely on.
 */
type Induction = {
  id_stin: string;
  nrp: string;
  tgl_induksi: string;
  health: Record<string, unknown>;
  /**
   * The reason for a late return, or null if there was none.
   */
  late: string | null;
};

const fit = { tekanan_darah: '120/80', nadi: '72', suhu_tubuh: '36.4', saturasi_oksigen: '98', pernafasan: '18' };

/** Everybody who has come back from leave, the newest induction first. */
export function inductionBook(date: (daysAway: number) => string) {
  const past = (nrp: string, daysAgo: number, late: string | null = null): Induction => {
    const tgl_induksi = date(-daysAgo);
    return { id_stin: `STIN-${tgl_induksi.replaceAll('-', '')}-${nrp}`, nrp, tgl_induksi, health: fit, late };
  };
  return {
    inductions: [past('20871', 64), past('12345', 71), past('12345', 155, 'Penerbangan ditunda'), past('12345', 239)],
  };
}
