/*
 * Fills a HistoryCard with one cashless treatment: patient, clinic and kind of treatment, with its
 * cost and day in the shared foot.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/kit';
import type { RawatJalanItem } from '@/services/ess/treatments';
import { greys } from '@/theme/greys';
import { HistoryCard } from './HistoryCard';

type Props = { item: RawatJalanItem; onPress?: () => void };

/**
 * Patient and treatment are cut after two lines, while the clinic's name may wrap freely. The memo
 * spares a card whose item and handler are unchanged.
 */
export const RawatJalanCard = memo(({ item, onPress }: Props) => (
  <HistoryCard amount={item.biayaPengobatan} date={item.tanggal} onPress={onPress}>
    <Text numberOfLines={2} style={styles.patient}>
      {item.namaPasien}
    </Text>
    <Text style={styles.clinic}>{item.namaKlinik}</Text>
    <Text numberOfLines={2} style={styles.treatment}>
      {item.jenisPengobatan}
    </Text>
  </HistoryCard>
));

const styles = StyleSheet.create({
  patient: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: greys.title },
  clinic: { fontSize: 13, color: greys.text },
  treatment: { fontSize: 13, color: greys.label },
});
