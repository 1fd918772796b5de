/*
 * Lists the signing documents with a text search, a status chip and a sheet for year and month.
 * The hook supplies the documents, and the shown list is derived from them, the search text and
 * the filters rather than stored, so it cannot drift from its sources. The date sheet edits the
 * same filters object as the chips. Pressing a card opens the detail page with the whole document
 * as its param.
 */
import { useCallback, useMemo, useState } from 'react';
import { type ListRenderItem, Pressable, StyleSheet, View } from 'react-native';
import { Icon, List, PageContainer, SearchField, Text, Waiting } from '@/components/kit';
import { useStack } from '@/context/navigation';
import type { SigningDocument } from '@/services/document';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { DateSheet } from './DateSheet';
import { ALL, type Filters, filterDocuments, getStatusDisplay, noFilters, statuses } from './documentList';
import { FilterChip } from './FilterChip';
import { SigningDocumentCard } from './SigningDocumentCard';
import { useDocuments } from './useDocuments';

/** The documents that the employee is to sign, or has signed. */
export function DocumentsScreen() {
  const navigation = useStack();
  const { documents, isLoading, isRefreshing, refresh } = useDocuments();
  const [search, setSearch] = useState('');
  const [filters, setFilters] = useState(noFilters);
  const [isDateSheetOpen, setIsDateSheetOpen] = useState(false);
  // Filters again only when one of the three inputs changes; opening the date sheet, for one,
  // reuses the last result.
  const listed = useMemo(() => filterDocuments(documents, search, filters), [documents, search, filters]);

  const { status, year, month } = filters;
  // Either part is enough: a year without a month already counts as a date filter, lights the chip
  // and brings up the reset.
  const hasDate = year !== ALL || month !== ALL;
  // Takes a part and keeps the rest, so picking a month leaves year and status alone. Merging into
  // the latest state keeps quick presses from overwriting each other.
  const change = (part: Partial<Filters>) => setFilters((filters) => ({ ...filters, ...part }));
  // Each press moves to the next status and wraps at the end: with four statuses, index 3 gives (3
  // + 1) % 4 = 0. A status not in the list has index -1 and so leads to the first.
  const stepStatus = () => change({ status: statuses[(statuses.indexOf(status) + 1) % statuses.length] });
  // ALL is no document status and serves as its own label; only real statuses are looked up for
  // their text.
  const statusLabel = status === ALL ? ALL : getStatusDisplay(status).text;

  // Kept from drawing to drawing, as the rows are.
  const open = useCallback(
    (document: SigningDocument) => navigation.navigate('DocumentDetail', { document }),
    [navigation],
  );
  // Depends on the open handler, which in turn depends on navigation alone, so typing in the
  // search field does not hand the list a new row function.
  const renderDocument: ListRenderItem<SigningDocument> = useCallback(
    ({ item }) => <SigningDocumentCard document={item} onPress={open} />,
    [open],
  );

  // The count in the subtitle is of the filtered list, not of all documents. The reset clears
  // status and date but leaves the search text, and appears only when one of those two filters is
  // set. The sheet stands beside the page container, not inside the list, so it stays mounted
  // while the list gives way to the waiting view.
  return (
    <>
      <PageContainer
        title="Tanda Tangan Dokumen"
        subtitle={`${listed.length} dokumen ditemukan`}
        onBack={navigation.goBack}
        bottom={
          <View style={styles.filters}>
            <SearchField value={search} onChangeText={setSearch} placeholder="Cari dokumen..." />
            <View style={styles.chips}>
              <FilterChip
                icon="filter-variant"
                label={statusLabel}
                aria-label={`Status: ${statusLabel}`}
                isOn={status !== ALL}
                onPress={stepStatus}
              />
              <FilterChip
                icon="calendar"
                label={hasDate ? `${month} ${year}` : 'Semua Tanggal'}
                isOn={hasDate}
                onPress={() => setIsDateSheetOpen(true)}
              />
              {(status !== ALL || hasDate) && (
                <Pressable
                  role="button"
                  hitSlop={10}
                  onPress={() => setFilters(noFilters)}
                  style={({ pressed }) => pressed && styles.pressed}
                >
                  <Text style={styles.reset}>Reset</Text>
                </Pressable>
              )}
            </View>
          </View>
        }
      >
        {isLoading ? (
          <Waiting text="Memuat dokumen..." />
        ) : (
          <List
            data={listed}
            search={[search, status, year, month].join()}
            keyExtractor={({ id }, position) => `${id} ${position}`} // a list may name a document twice
            renderItem={renderDocument}
            refreshing={isRefreshing}
            onRefresh={refresh}
            refreshColor="#2196F3"
            keyboardShouldPersistTaps="handled"
            ListEmptyComponent={NoDocuments}
            contentContainerStyle={styles.cards}
          />
        )}
      </PageContainer>
      <DateSheet
        visible={isDateSheetOpen}
        filters={filters}
        onChange={change}
        onClose={() => setIsDateSheetOpen(false)}
      />
    </>
  );
}

/**
 * Shown when the filtered list is empty, whether nothing matched or there were no documents to
 * begin with.
 */
const NoDocuments = () => (
  <View style={styles.empty}>
    <Icon name="file-document-remove-outline" size={72} color={greys.mark} />
    <Text style={styles.emptyTitle}>Tidak ada dokumen ditemukan</Text>
    <Text style={styles.emptyText}>Coba ubah filter atau kata kunci pencarian</Text>
  </View>
);

/**
 * The list's content grows to at least the full height; without that, the empty notice would have
 * no room in which to centre itself.
 */
const styles = StyleSheet.create({
  filters: { gap: 12, paddingTop: 16, paddingBottom: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.6 },
  reset: { fontSize: 13, fontWeight: '600', color: tailwindColors.red600 },
  cards: { flexGrow: 1, gap: 12, padding: 16 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6, padding: 24 },
  emptyTitle: { marginTop: 8, fontSize: 16, fontWeight: '600', textAlign: 'center', color: greys.text },
  emptyText: { fontSize: 13, textAlign: 'center', color: greys.label },
});
