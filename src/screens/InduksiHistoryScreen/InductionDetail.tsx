/*
 * Shows one induction record in an overlay, as rows of label and value in three blocks. The table
 * of groups drives the rendering: an outer key picks a part of the record, an inner key picks a
 * cell of that part, and the inner value is its label on screen. Nothing is loaded or stored here.
 * The parent passes the record, decides whether the overlay is open, and is told through onClose
 * when it should close.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { Overlay, ScrollView, StyledButton, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { isRecord, type Reply, textOf } from '@/utils/reply';

/** What is read of each group of the site's record. */
const groups: Record<string, Record<string, string>> = {
  personal: { tgl_induksi: 'Tanggal Induksi', nrp: 'Nrp', posisi: 'Jabatan' },
  kondisi_kesehatan: {
    tekanan_darah: 'Tekanan Darah',
    nadi: 'Nadi',
    suhu_tubuh: 'Suhu Tubuh',
    saturasi_oksigen: 'Saturasi Oksigen',
    pernafasan: 'Pernafasan',
  },
  stout: {
    telat_datang_cuti: 'Telat Datang Cuti',
    cuti_besar: 'Sisa Cuti Besar',
    cuti_tahunan: 'Sisa Cuti Tahunan',
    cuti_berikutnya: 'Cuti Berikutnya',
  },
};

/**
 * The parent can pass detail as undefined while it loads. The default then stands in, so the
 * lookup by group finds nothing instead of throwing.
 */
type Props = { visible: boolean; detail?: Reply; onClose: () => void };

/** The record of one induction. Its cells are empty until that has arrived. */
export const InductionDetail = ({ visible, detail = {}, onClose }: Props) => (
  <Overlay visible={visible} label="Detail History Induksi" onClose={onClose} style={styles.frame}>
    <Animated.View entering={SlideInDown} style={styles.box}>
      <Text role="heading" aria-level={2} style={styles.title}>
        Detail History Induksi
      </Text>
      <ScrollView contentContainerStyle={styles.groups}>
        {Object.entries(groups).map(([group, labels]) => {
          // If a group fails isRecord, its rows keep their labels and get no values. Without
          // stout, its four labels are still drawn.
          const values = detail[group];
          return (
            <View key={group}>
              {Object.entries(labels).map(([name, label]) => (
                <RowLabelValue key={name} label={label} value={isRecord(values) ? values[name] : undefined} />
              ))}
            </View>
          );
        })}
        <StyledButton onPress={onClose} style={styles.close}>
          <Text style={styles.closeLabel}>Close</Text>
        </StyledButton>
      </ScrollView>
    </Animated.View>
  </Overlay>
);

/** A 0 is an empty cell, too. */
const RowLabelValue = ({ label, value }: { label: string; value: unknown }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{textOf(value || '')}</Text>
  </View>
);

/**
 * The frame is pinned between top 100 and bottom 40. The box is as high as its content until it
 * fills that space, then shrinks, and the rows scroll. With box-none, touches beside the box pass
 * through the frame.
 */
const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 100, bottom: 40, width: '90%', maxWidth: 560, pointerEvents: 'box-none' },
  box: { flexShrink: 1, overflow: 'hidden', borderRadius: 12, backgroundColor: colors.white },
  title: {
    padding: 12,
    fontSize: 18,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.blue,
  },
  groups: { gap: 20, padding: 16 },
  row: { flexDirection: 'row', gap: 8, paddingVertical: 4 },
  label: { flex: 1, fontSize: 14, color: colors.darkGrey },
  value: { flex: 1, fontSize: 14, color: colors.black },
  close: { minHeight: 48, borderRadius: 12, backgroundColor: colors.darkOrange },
  closeLabel: { fontSize: 16, fontWeight: '600', color: colors.white },
});
