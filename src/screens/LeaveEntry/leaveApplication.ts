import type { LeaveForm, LeaveRequest } from '@/services/ess/leave';
import {
  calculateJumlahHariCuti,
  calculateTanggalAkhirCuti,
  type LeaveCounts,
  type LeaveKind,
  validateJumlahHariCuti,
} from './leaveDays';

/** What the employee has entered. Days are kept as 2026-03-02, "" before a choice. */
export type LeaveEntries = {
  jumlahHari: LeaveCounts;
  awalCuti: string;
  isMembawa: boolean;
  tglAwal: string;
  /** Nothing while neither the site nor the employee has given one. */
  email?: string;
  no_hp?: string;
  catatan: string;
};

export const noDays: LeaveCounts = { lapangan: '0', tahunan: '0', seminarTraining: '0', besar: '0', istirahat: '0' };

export const canSend = ({ email, no_hp = '', catatan }: LeaveEntries) =>
  email !== undefined && no_hp.length >= 10 && catatan.length >= 6;

const checked: LeaveKind[] = ['lapangan', 'tahunan', 'besar', 'istirahat'];

/** `jumlahHari` are the days of all kinds together. */
export type Mistake = { entry: 'awalCuti' | 'email' | 'jumlahHari' | LeaveKind; text: string };

/** Why an application can't be sent; nothing when it can. */
export function findMistake(
  { email, awalCuti, jumlahHari }: LeaveEntries,
  { saldo, max_cuti }: LeaveForm,
): Mistake | undefined {
  if (!awalCuti) return { entry: 'awalCuti', text: 'Lengkapi isian.' };
  if (!email) return { entry: 'email', text: 'Lengkapi isian.' };
  const invalid = checked.find((kind) => validateJumlahHariCuti(kind, jumlahHari, saldo, max_cuti));
  if (invalid || !(calculateJumlahHariCuti(jumlahHari) > 0))
    return { entry: invalid ?? 'jumlahHari', text: 'Pengajuan hari salah.' };
}

export function buildLeaveRequest(nrp: string, form: LeaveForm, entries: LeaveEntries): LeaveRequest {
  const { jumlahHari, awalCuti, isMembawa, tglAwal, email = '', no_hp = '', catatan } = entries;
  return {
    nrp,
    appr_group: form.appr_group,
    email,
    bawa_keluarga: isMembawa ? '1' : '0',
    marital: form.statusPerkawinan,
    // Noon is the same day wherever the moment is read, and midnight here is still yesterday in Greenwich.
    tgl_bawa_keluarga: isMembawa ? new Date(`${tglAwal}T12:00`).toISOString() : '',
    c_lapangan: jumlahHari.lapangan,
    c_tahunan: jumlahHari.tahunan,
    c_seminar: jumlahHari.seminarTraining,
    c_besar: jumlahHari.besar,
    c_istirahat: jumlahHari.istirahat,
    berangkat: awalCuti,
    kembali: calculateTanggalAkhirCuti(awalCuti, calculateJumlahHariCuti(jumlahHari)),
    no_hp,
    catatan,
  };
}
