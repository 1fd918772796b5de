import { type ComponentType, memo, useCallback, useMemo } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';
import { EmptyData } from '@/components/kit/EmptyData';
import { List } from '@/components/kit/List';
import type { PdfFile } from './PdfPreview';

export type CardProps<Document> = { document: Document; onPreview: () => void };

export type DocumentListProps<Document> = {
  /** Nothing until they have come. */
  documents?: readonly Document[];
  /** What every kind of document has. Both this and the card last from drawing to drawing. */
  describe: (document: Document) => PdfFile & { id: string };
  Card: ComponentType<CardProps<Document>>;
  /** What is said when none of them matches. */
  emptyText?: string;
};

type Entry<Document> = PdfFile & { key: string; document: Document };

type Props<Document> = DocumentListProps<Document> & {
  /** Part of a title, in lower case. */
  search: string;
  /** What else has narrowed the list. */
  choice?: string;
  onOpen: (file: PdfFile) => void;
};

function Documents<Document>({ documents, describe, Card, emptyText, search, choice, onOpen }: Props<Document>) {
  /** A key stays with its document whatever is searched, so that no card is made anew. A list may name a document twice. */
  const entries = useMemo(
    () =>
      documents?.map((document, place): Entry<Document> => {
        const { id, ...file } = describe(document);
        return { ...file, key: `${id} ${place}`, document };
      }),
    [documents, describe],
  );
  const found = useMemo(() => entries?.filter(({ title }) => title.toLowerCase().includes(search)), [entries, search]);
  const renderItem: ListRenderItem<Entry<Document>> = useCallback(
    ({ item }) => <Row entry={item} Card={Card} onOpen={onOpen} />,
    [Card, onOpen],
  );
  return (
    <List
      data={found}
      search={`${choice} ${search}`}
      keyExtractor={({ key }) => key}
      renderItem={renderItem}
      ListEmptyComponent={
        emptyText && documents?.length ? <EmptyData icon="file-search-outline" text={emptyText} /> : undefined
      }
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.cards}
    />
  );
}

/** Memorised, with properties that last: neither a typed letter nor an open sheet draws it before its documents change. */
export const DocumentList = memo(Documents) as typeof Documents;

type RowProps<Document> = {
  entry: Entry<Document>;
  Card: ComponentType<CardProps<Document>>;
  onOpen: (file: PdfFile) => void;
};

const DocumentRow = <Document,>({ entry, Card, onOpen }: RowProps<Document>) => (
  <Card document={entry.document} onPreview={() => onOpen(entry)} />
);
const Row = memo(DocumentRow) as typeof DocumentRow;

const styles = StyleSheet.create({ cards: { gap: 12, padding: 16 } });
