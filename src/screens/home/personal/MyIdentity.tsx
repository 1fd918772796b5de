/*
 * Shows the stored user record as a page of labelled rows. On each render the component reads
 * `userInfo` from the app store, `toSections` spreads its fields over titled sections, and
 * `ConfidentialPage` gets the result to display.
 */
import { type UserInfo, useApp } from '@/context';
import { ConfidentialPage, type Section } from './ConfidentialPage';

/**
 * Values are passed on as they are stored, so a missing field gives a row whose value is undefined
 * and not a shorter list. `isPublic` is set on the name alone.
 */
const toSections = (info: UserInfo): Section[] => [
  {
    title: 'PERSONAL INFORMATION',
    rows: [
      { label: 'Nama', value: info.nama, icon: 'account-outline', isPublic: true },
      { label: 'NRP', value: info.nrp, icon: 'card-account-details-outline' },
      { label: 'Jabatan', value: info.jabatan, icon: 'briefcase-outline' },
      { label: 'Departemen', value: info.dept, icon: 'office-building-outline' },
      { label: 'Posisi', value: info.posisi, icon: 'briefcase-variant-outline' },
      { label: 'Tanggal Lahir', value: info.tglLahir, icon: 'cake-variant-outline' },
      { label: 'Status Pernikahan', value: info.maritalStatus, icon: 'heart-outline' },
    ],
  },
  {
    title: 'CONTACT INFORMATION',
    rows: [
      { label: 'Email', value: info.email, icon: 'email-outline' },
      { label: 'Nomor HP', value: info.noHp, icon: 'phone-outline' },
    ],
  },
  {
    title: 'OFFICIAL DOCUMENTS',
    rows: [
      { label: 'NPWP', value: info.npwp, icon: 'card-text-outline' },
      { label: 'Golongan Darah', value: info.golDar, icon: 'water-outline' },
      { label: 'BPJS Kesehatan', value: info.bpjs_ks, icon: 'shield-account-outline' },
      { label: 'BPJS Ketenagakerjaan', value: info.bpjs_tk, icon: 'shield-check-outline' },
    ],
  },
  {
    title: 'VALIDITY & PERMITS',
    rows: [
      { label: 'Valid MCU', value: info.exp_mcu, icon: 'medical-bag' },
      { label: 'SIMPOL', value: info.simpol, icon: 'police-badge-outline' },
      { label: 'Valid SIMPOL', value: info.exp_simpol, icon: 'calendar-check-outline' },
      { label: 'Valid SIMPER', value: info.exp_simper, icon: 'card-account-details-outline' },
      { label: 'Valid Permit', value: info.exp_permit, icon: 'file-document-outline' },
    ],
  },
];

export function MyIdentity() {
  // Without a stored user the empty object keeps the reads in `toSections` from throwing. It
  // stands outside the selector, which therefore returns the stored reference itself and not a new
  // object at each call.
  const info: UserInfo = useApp((app) => app.userInfo) || {};
  return <ConfidentialPage title="My Identity" subtitle="View your personal information" sections={toSections(info)} />;
}

export default MyIdentity;
