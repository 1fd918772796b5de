/*
 * The visits to the approval pages, all signed in as 20871. Those without `steps` are just opened.
 */
import type { Visit } from '../visit.ts';

/**
 * The entry is a file's path from the project's root; `ApprovalHazard` uploads it before "Kirim".
 */
const photo = 'Unggah Bukti: src/assets/image/logo.png';

/**
 * In `excused`, the key is the wording of a fault and the value the reason to accept it. Other
 * faults of the same page aren't covered by it.
 */
export const approvalPages: Visit[] = [
  {
    route: 'ApprovalTar',
    nrp: '20871',
    steps: 'Kirim Approval',
    excused: { 'is blank': 'it stays empty without a word' },
  },
  {
    route: 'ApprovalHazard',
    nrp: '20871',
    steps: `Action > Tindakan Perbaikan: Tanggul ditinggikan > Status: Closed > ${photo} > Kirim > OK`,
  },
  { route: 'Approval', nrp: '20871', steps: 'Kirim > Ok' },
  { route: 'ApprovalP2h', nrp: '20871', steps: 'Kirim > Ok' },
  { route: 'ApprovalCuti', nrp: '20871', steps: 'Kirim > OK' },
  { route: 'ApprovalIzin', nrp: '20871', steps: 'Kirim > OK' },
  { route: 'ApprovalDar', nrp: '20871', steps: 'Kirim > Ok' },
  { route: 'ApprovalPenilaian', nrp: '20871' },
  { route: 'ApprovalSk', nrp: '20871' },
  { route: 'ApprovalRkb', nrp: '20871', excused: { 'is blank': 'it stays empty without a word' } },
  { route: 'ListRkb', nrp: '20871', excused: { 'is blank': 'it stays empty without a word' } },
  {
    route: 'DetailRkb',
    params: { id: 'RKB-0412', level: 'SH' },
    nrp: '20871',
    steps: 'Radio HT 5 Watt: Approved > Simpan',
  },
];
