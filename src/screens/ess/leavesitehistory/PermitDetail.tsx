/*
 * Shows one permit in a sheet, as labelled values that scroll between a header and a Close button.
 * The sheet is open just while there is a `detail`. It has no state of its own: the header, the
 * button and the sheet itself all call `onClose`, and the caller must then take the detail away.
 * Name and NRP come from the app's user data, not from the detail.
 */
import { StyleSheet, View } from 'react-native';
import { Button, LabelledValue, ScrollView, Sheet, SheetHeader, Text } from '@/components/kit';
import { useApp } from '@/context';
import type { LeavePermitDetail } from '@/services/ess/permits';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { textOf } from '@/utils/reply';

type Props = { detail?: LeavePermitDetail; onClose: () => void };

/** Everything that the site knows of one request. */
export function PermitDetail({ detail, onClose }: Props) {
  const { nama, nrp } = useApp((app) => app.userData);
  // The content is described even without a `detail`, hence the `?.` at each read. The number of
  // days is joined with "Hari" into one text, where a bare undefined would be written out as a
  // word; `textOf` is applied first.
  return (
    <Sheet visible={detail !== undefined} onClose={onClose} label="Detail Histori Izin">
      <SheetHeader
        icon="card-account-details-outline"
        color="#0097A7"
        backgroundColor="#E0F7FA"
        title="Detail Histori Izin"
        onClose={onClose}
      />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <LabelledValue label="Nama" value={nama} />
        <LabelledValue label="NRP" value={nrp} />
        <LabelledValue label="Jabatan" value={detail?.jabatan} />
        <LabelledValue label="Nomor Surat" value={detail?.id} />
        <LabelledValue label="Jenis Izin" value={detail?.izin} />
        <LabelledValue label="Berangkat" value={detail?.tgl_berangkat} />
        <LabelledValue label="Kembali" value={detail?.tgl_kembali} />
        <LabelledValue label="Jumlah hari" value={`${textOf(detail?.jml_hari)} Hari`} />
        <LabelledValue label="Tgl Dibuat" value={detail?.created_date} />
        <LabelledValue label="Status" value={detail?.status} />
        <Text role="heading" aria-level={2} style={styles.heading}>
          HISTORY APPROVAL
        </Text>
        {/* The site doesn't tell yet who has decided. */}
        {['Status', 'Atasan', 'Tgl Approval', 'Pesan'].map((label) => (
          <LabelledValue key={label} label={label} value="" />
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <Button label="Close" backgroundColor={colors.primary} onPress={onClose} />
      </View>
    </Sheet>
  );
}

/**
 * The scrolling part is as high as its content and shrinks when the sheet has less room, which
 * keeps the button below it in view.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 10, paddingTop: 8, paddingBottom: 16, paddingHorizontal: 20 },
  heading: { marginTop: 10, fontSize: 13, fontWeight: '700', letterSpacing: 0.5, color: greys.title },
  foot: { paddingVertical: 12, paddingHorizontal: 20, borderTopWidth: 1, borderTopColor: greys.line },
});
