/*
 * Scrolls the target card and the report cards as one list, with the target as its header. The
 * keys join the id with the place, so that two reports of the same id still differ.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { List, underCreateButton } from '@/components/kit';
import { useStack } from '@/context/navigation';
import type { TarHistoryItem } from '@/services/fin/technicalReports';
import { CardHeader } from './CardHeader';
import { TarCard } from './TarCard';

type Props = { listTar: TarHistoryItem[]; onRefresh: () => void };

/** The month's target, and the reports, each of which opens its detail. */
export function Items({ listTar, onRefresh }: Props) {
  const { navigate } = useStack();
  // Kept the same between renders, as TarCard is memoized and a new function would draw the cards
  // again.
  const open = useCallback(({ id, noSurat }: TarHistoryItem) => navigate('TarDetail', { id, no: noSurat }), [navigate]);
  return (
    <List
      data={listTar}
      keyExtractor={({ id }, place) => `${id} ${place}`}
      renderItem={({ item }) => <TarCard report={item} onOpen={open} />}
      ListHeaderComponent={<CardHeader listTar={listTar} />}
      initialNumToRender={4}
      maxToRenderPerBatch={2} // a slow phone drops frames over more
      onRefresh={onRefresh}
      contentContainerStyle={styles.cards}
    />
  );
}

/**
 * The bottom padding leaves room for the create button that TechnicalAnalysisReport adds after
 * this list.
 */
const styles = StyleSheet.create({ cards: { gap: 12, padding: 16, paddingBottom: underCreateButton } });
