/*
 * Holds the state of a page of PDFs: the typed search, whether the filter sheet is open, and the
 * file being read. The search goes to the list, which matches it against titles, while the chosen
 * filter stays with the caller and is only passed through. A card's preview leads to `open`, which
 * sets the file; the preview then shows it until closing clears it again.
 */
import { useCallback, useDeferredValue, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/kit/Icon';
import { PageContainer } from '@/components/kit/PageContainer';
import { SearchField } from '@/components/kit/SearchField';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';
import { isWebAddress } from '@/utils/webAddress';
import { DocumentList, type DocumentListProps } from './DocumentList';
import { type DocumentFilter, FILTER, FilterSheet } from './FilterSheet';
import { type PdfFile, PdfPreview } from './PdfPreview';

/**
 * What the page doesn't take out for itself goes on to the list unchanged, `describe` and `Card`
 * included.
 */
type Props<Document> = DocumentListProps<Document> & {
  title: string;
  subtitle: string;
  searchPlaceholder?: string;
  /** The caller narrows the documents by what is chosen. */
  filter?: DocumentFilter;
  /**
   * Handed on to the preview: whether its page remains when a PDF can't be shown.
   */
  staysAfterFailure?: boolean;
};

/** A page of PDFs, which are searched by their titles and read here. */
export function DocumentLibrary<Document>({
  title,
  subtitle,
  searchPlaceholder = 'Search documents...',
  filter,
  staysAfterFailure,
  ...list
}: Props<Document>) {
  const { goBack } = useStack();
  // Kept as typed for the field. The list lowers only the titles, so "Annual" has to be lowered
  // here too, or it would match nothing.
  const [search, setSearch] = useState('');
  /** The typed letter is drawn first, and the cards follow as fast as the phone can. */
  const wanted = useDeferredValue(search.toLowerCase());
  const [isFiltering, setIsFiltering] = useState(false);
  // Undefined while nothing is being read; that alone hides the preview.
  const [file, setFile] = useState<PdfFile>();

  // It keeps its identity between renders, or the memorised list and its rows would be drawn again
  // with each letter. It also builds a new record every time, even for the same document: the
  // preview compares records by identity, so a file that failed before is tried again.
  const open = useCallback(({ title, url }: PdfFile) => {
    // A document without an address does nothing when pressed, and no alert appears.
    if (!url) return;
    // Other addresses end in the alert and never reach the PDF view.
    if (isWebAddress(url)) setFile({ title, url });
    else alert('Terjadi Error', 'Alamat dokumen ini tidak dapat dibuka');
  }, []);

  return (
    <>
      <PageContainer
        title={title}
        subtitle={subtitle}
        onBack={goBack}
        bottom={
          <View style={styles.tools}>
            <View style={styles.row}>
              <SearchField
                value={search}
                onChangeText={setSearch}
                placeholder={searchPlaceholder}
                style={styles.search}
              />
              {filter && (
                <StyledButton aria-label={FILTER} onPress={() => setIsFiltering(true)} style={styles.filterButton}>
                  <Icon name="filter-variant" size={24} color={colors.white} />
                </StyledButton>
              )}
            </View>
            {filter?.chosen ? <FilterChip label={filter.chosen} onClear={() => filter.onChoose('')} /> : null}
          </View>
        }
      >
        <DocumentList {...list} search={wanted} choice={filter?.chosen} onOpen={open} />
      </PageContainer>
      {filter && <FilterSheet {...filter} visible={isFiltering} onClose={() => setIsFiltering(false)} />}
      <PdfPreview file={file} onClose={() => setFile(undefined)} staysAfterFailure={staysAfterFailure} />
    </>
  );
}

/**
 * Shown only while a choice is set. Its cross reports "", the same value as the sheet's first
 * option, so both ways of clearing are one to the caller.
 */
const FilterChip = ({ label, onClear }: { label: string; onClear: () => void }) => (
  <View style={styles.chip}>
    <Text style={styles.chipText}>Filter: {label}</Text>
    <Pressable role="button" aria-label="Hapus filter" hitSlop={12} onPress={onClear}>
      <Icon name="close-circle" size={20} color={tailwindColors.red700} />
    </Pressable>
  </View>
);

/**
 * The chip has a least height instead of a fixed one and its text may shrink, so a long choice
 * wraps and leaves room for the cross.
 */
const styles = StyleSheet.create({
  tools: { gap: 12, paddingTop: 16, paddingBottom: 12 },
  row: { flexDirection: 'row', gap: 10 },
  search: { flex: 1 },
  filterButton: { width: 48, height: 48, borderRadius: 12, backgroundColor: tailwindColors.red700 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    minHeight: 36,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: tailwindColors.red50,
  },
  chipText: { flexShrink: 1, fontSize: 13, fontWeight: '600', color: tailwindColors.red700 },
});
