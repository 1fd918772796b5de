import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { List, Text } from '@/components/kit';
import { useApp } from '@/context';
import type { DarStatusEntry } from '@/services/operation/dailyReport';
import { greys } from '@/theme/greys';
import { DarCard, type DarCardData } from './DarCard';

/** The last report comes first, and bears the highest number. */
const toCards = (entries: DarStatusEntry[]) =>
  entries
    .map(
      ({ tanggal, awal, akhir, jenis_wo, unit, aktifitas, durasi, status }, position): DarCardData => [
        position + 1,
        tanggal,
        awal,
        akhir,
        jenis_wo,
        unit,
        aktifitas,
        durasi,
        status,
      ],
    )
    .reverse();

/** The reports of the signed-in worker, numbered as the site lists them. */
export function DarApprovalStatus({ data }: { data: DarStatusEntry[] }) {
  const { nama, nrp } = useApp((app) => app.userData);
  const cards = useMemo(() => toCards(data), [data]);
  return (
    <List
      data={cards}
      keyExtractor={([number]) => String(number)}
      renderItem={({ item }) => <DarCard data={item} />}
      ListHeaderComponent={
        <View style={styles.worker}>
          <Text style={styles.name}>{nama}</Text>
          <Text style={styles.nrp}>{nrp}</Text>
        </View>
      }
      maxToRenderPerBatch={3} // a slow phone draws these within a frame, not the usual ten
      contentContainerStyle={styles.cards}
    />
  );
}

const styles = StyleSheet.create({
  worker: { alignItems: 'center', marginBottom: 4 },
  name: { fontSize: 17, fontWeight: '700', textAlign: 'center', color: greys.title },
  nrp: { fontSize: 14, color: greys.text },
  cards: { gap: 12, padding: 16, paddingBottom: 48 },
});
