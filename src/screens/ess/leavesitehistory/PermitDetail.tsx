import { StyleSheet, View } from 'react-native';
import { Button, ScrollView, Sheet, SheetHeader, Text } from '@/components/kit';
import { useApp } from '@/context';
import type { LeavePermitDetail } from '@/services/ess/permits';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { textOf } from '@/utils/reply';

type Props = { visible: boolean; detail: LeavePermitDetail; onClose: () => void };

/** Everything that the site knows of one request. */
export function PermitDetail({ visible, detail, onClose }: Props) {
  const { nama, nrp } = useApp((app) => app.userData);
  return (
    <Sheet visible={visible} onClose={onClose} label="Detail Histori Izin">
      <SheetHeader
        icon="card-account-details-outline"
        color="#0097A7"
        backgroundColor="#E0F7FA"
        title="Detail Histori Izin"
        onClose={onClose}
      />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <Row label="Nama" value={nama} />
        <Row label="NRP" value={nrp} />
        <Row label="Jabatan" value={detail.jabatan} />
        <Row label="Nomor Surat" value={detail.id} />
        <Row label="Jenis Izin" value={detail.izin} />
        <Row label="Berangkat" value={detail.tgl_berangkat} />
        <Row label="Kembali" value={detail.tgl_kembali} />
        <Row label="Jumlah hari" value={`${textOf(detail.jml_hari)} Hari`} />
        <Row label="Tgl Dibuat" value={detail.created_date} />
        <Row label="Status" value={detail.status} />
        <Text role="heading" aria-level={2} style={styles.heading}>
          HISTORY APPROVAL
        </Text>
        {/* The site doesn't tell yet who has decided. */}
        {['Status', 'Atasan', 'Tgl Approval', 'Pesan'].map((label) => (
          <Row key={label} label={label} />
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <Button label="Close" backgroundColor={colors.primary} onPress={onClose} />
      </View>
    </Sheet>
  );
}

const Row = ({ label, value }: { label: string; value?: unknown }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{textOf(value)}</Text>
  </View>
);

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { paddingTop: 8, paddingBottom: 16, paddingHorizontal: 20 },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 5 },
  label: { width: '36%', fontSize: 14, color: greys.label },
  value: { flex: 1, minWidth: 0, fontSize: 14, fontWeight: '500', color: greys.title },
  heading: { marginTop: 16, marginBottom: 4, fontSize: 13, fontWeight: '700', letterSpacing: 0.5, color: greys.title },
  foot: { paddingVertical: 12, paddingHorizontal: 20, borderTopWidth: 1, borderTopColor: greys.line },
});
