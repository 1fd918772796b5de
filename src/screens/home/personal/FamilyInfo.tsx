/*
 * Turns the user's family records into sections and hands them to `ConfidentialPage`, which masks
 * and draws them.
 */
import { type UserInfo, useApp } from '@/context';
import { recordsOf } from '@/utils/reply';
import { ConfidentialPage, type Section } from './ConfidentialPage';

/**
 * Each member gets a section with the same title, so the title can't tell them apart. No row is
 * marked `isPublic`, so names are masked as well.
 */
const toSections = ({ keluarga }: UserInfo): Section[] =>
  recordsOf(keluarga).map((member) => ({
    title: 'DATA KELUARGA KARYAWAN',
    rows: [
      { label: 'Nama', value: member.nama_keluarga, icon: 'account-outline' },
      { label: 'NIK', value: member.nik_fam, icon: 'card-account-details-outline' },
      { label: 'Tanggal Lahir', value: member.tgl_lahir, icon: 'cake-variant-outline' },
      { label: 'No BPJS', value: member.bpjskes_fam, icon: 'shield-account-outline' },
      { label: 'Asuransi', value: member.asuransi, icon: 'shield-check-outline' },
      { label: 'Nomor Asuransi', value: member.noAsuransi, icon: 'file-document-outline' },
    ],
  }));

export function FamilyInfo() {
  // Without user info the empty object keeps the destructuring in `toSections` from throwing.
  const info: UserInfo = useApp((app) => app.userInfo) || {};
  return <ConfidentialPage title="Family Info" subtitle="View your family information" sections={toSections(info)} />;
}

export default FamilyInfo;
