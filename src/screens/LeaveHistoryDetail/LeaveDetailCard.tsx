import { Card, type GlyphName } from '@/components/kit';
import type { LeaveDetail } from '@/services/ess/leave';
import { InfoCard } from './InfoCard';
import { rowCard } from './rowCard';

const rows: [label: string, field: keyof LeaveDetail, icon: GlyphName][] = [
  ['Surat Cuti', 'id', 'file-document-outline'],
  ['NRP', 'nrp', 'badge-account-outline'],
  ['Berangkat', 'tanggal_berangkat', 'calendar-start'],
  ['Kembali', 'tanggal_kembali', 'calendar-end'],
  ['Cuti Lapangan', 'cuti_lapangan', 'briefcase-outline'],
  ['Cuti Tahunan', 'cuti_tahunan', 'calendar-check-outline'],
  ['Cuti Besar', 'cuti_besar', 'calendar-star'],
  ['Cuti Seminar', 'cuti_seminar', 'school-outline'],
  ['Cuti Istirahat', 'cuti_istirahat', 'sleep'],
  ['Tgl Pengajuan', 'created_date', 'calendar-clock'],
  ['Catatan', 'catatan', 'note-text-outline'],
  ['Status', 'status', 'information-outline'],
  ['Alasan Ditolak', 'alasan_cancel_hc', 'alert-circle-outline'],
];

export const LeaveDetailCard = ({ leave }: { leave: LeaveDetail }) => (
  <Card style={rowCard}>
    {rows.map(([label, field, icon], position) => (
      <InfoCard key={field} label={label} value={leave[field]} icon={icon} isLast={position === rows.length - 1} />
    ))}
  </Card>
);
