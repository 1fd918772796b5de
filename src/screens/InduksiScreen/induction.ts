import type { Inductee, InduksiSubmission } from '@/services/hse/induction';
import { _getTanggal } from '@/utils/date';

type Material = 'hcga' | 'hse' | 'dept';

/** Values stay as they were typed, and a field that was never touched isn't there. */
export type InductionEntries = {
  awalIzin?: Date;
  note?: string;
  tkn_darah_atas?: string;
  tkn_darah_bawah?: string;
  nadi?: string;
  suhu?: string;
  pernafasan?: string;
  saturasi?: string;
  screening?: 0 | 1;
} & { [Name in Material]?: boolean };

export const materials: Record<Material, string> = {
  hcga: 'HCGA(Benefit,Personal Data)',
  hse: 'SHE (Safety Performance,APD,GoldenRule)',
  dept: 'Internal Dept(SOP)',
};

/**
 * The induction as it goes to the site; nothing while anything is missing. The bounds refuse only what reads as a number:
 * 36,5 is left for the site to understand.
 */
export function toSubmission(
  entries: InductionEntries,
  { nrp, nama, posisi }: Inductee,
): InduksiSubmission | undefined {
  const { awalIzin, tkn_darah_atas, tkn_darah_bawah, nadi, suhu, saturasi, screening, hse, hcga, dept } = entries;
  if (!awalIzin || !tkn_darah_atas || !tkn_darah_bawah || !nadi || !suhu || !saturasi) return;
  if (screening === undefined || !hse) return;
  if (Number(tkn_darah_atas) > 399 || Number(tkn_darah_bawah) > 399) return;
  if (Number(suhu) < 10 || Number(suhu) > 70) return;
  return {
    p_nrp: nrp,
    p_nama: nama,
    p_posisi: posisi,
    p_tgl_induksi: _getTanggal(awalIzin),
    p_note: entries.note ?? null,
    p_tkn_darah: `${tkn_darah_atas}/${tkn_darah_bawah}`,
    p_nadi: nadi,
    p_sh_tubuh: suhu,
    p_pernafasan: entries.pernafasan ?? null,
    p_saturasi: saturasi,
    p_screening: screening,
    p_she: '1',
    p_m_she: 'SAP , APD , Golden Rule',
    p_hcga: hcga ? '1' : '0',
    p_m_hcga: hcga ? 'HCGA' : '',
    p_dept: dept ? '1' : '0',
    p_m_dept: dept ? 'Dept' : '',
  };
}
