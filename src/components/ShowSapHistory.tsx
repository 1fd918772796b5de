/*
 * Draws a scrolling list of report cards, each from one record whose fields may be missing or of
 * any type. Values go through textOf before they are shown, and join first leaves out null and
 * undefined parts. ShowSapHistory passes its options unchanged to the memoised ReportCard, so
 * cards whose item, showStatus and onAction stay the same are skipped when the list renders again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { cardShadow } from '@/theme/cardShadow';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { textOf } from '@/utils/reply';
import { Button } from './kit/Button';
import { Icon } from './kit/Icon';
import { List } from './kit/List';
import { ServerImage } from './kit/ServerImage';
import { StatusBadge } from './kit/StatusBadge';
import { Text } from './Text';

/** One of the user's safety reports, with the server's values as they came. */
export type SapHistoryItem = Partial<
  Record<
    'id' | 'unit' | 'dept' | 'lokasi' | 'lokasi_dtl' | 'tgl' | 'tta' | 'pic' | 'status' | 'deskripsi' | 'foto',
    unknown
  >
>;

/**
 * Generic, so that onAction gives the caller back its own item type with whatever fields it adds.
 */
type Props<Item> = {
  /**
   * Keyed by position, since `id` may be missing: a report put in front moves the others to new
   * keys, and their cards are drawn again.
   */
  data: Item[];
  /**
   * The report's id stands beside the badge, so without this a card shows neither.
   */
  showStatus?: boolean;
  /** Brings a button "Action" to each of them. It lasts, or all cards are drawn again. */
  onAction?: (item: Item) => void;
};

/** Safety reports as cards with their photos. */
export const ShowSapHistory = <Item extends SapHistoryItem>({ data, showStatus = false, onAction }: Props<Item>) => (
  <List
    data={data}
    renderItem={({ item }) => <ReportCard item={item} showStatus={showStatus} onAction={onAction} />}
    keyExtractor={(_, position) => String(position)}
    initialNumToRender={3}
    maxToRenderPerBatch={3}
    windowSize={11} // five screens ahead: their photos take a while to arrive
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.cards}
  />
);

/**
 * Statuses with a red badge. The match is exact, so the text 'open' in lower case turns green like
 * any other.
 */
const OPEN = ['Open', 'Fatigue', 'Continue'];

/** An empty text is a part as well, a missing one isn't. */
const join = (...parts: unknown[]) =>
  parts
    .filter((part) => part !== undefined && part !== null)
    .map(textOf)
    .join(' - ');

/**
 * `onAction` has to stay in method form: TypeScript compares method parameters loosely, so a
 * handler for a narrower Item fits here. As a function property it would be refused under
 * strictFunctionTypes.
 */
type CardProps = { item: SapHistoryItem; showStatus: boolean; onAction?(item: SapHistoryItem): void };

/**
 * memo compares the props by identity. An item changed in place therefore keeps its old card; hand
 * over a new object instead.
 */
const ReportCard = memo(({ item, showStatus, onAction }: CardProps) => (
  <View style={styles.card}>
    {showStatus && (
      <View style={styles.statusLine}>
        <StatusBadge
          label={textOf(item.status)}
          color={colors.white}
          backgroundColor={OPEN.includes(textOf(item.status)) ? tailwindColors.red600 : '#009432'}
          style={styles.badge}
          labelStyle={styles.status}
        />
        <Text style={styles.id}>{textOf(item.id)}</Text>
      </View>
    )}
    <Text style={styles.description}>{textOf(item.deskripsi)}</Text>
    <View style={styles.place}>
      <Icon name="map-marker" size={18} color={colors.darkOrange} />
      <Text style={styles.location}>{join(item.lokasi, item.lokasi_dtl)}</Text>
      <Text style={styles.date}>{textOf(item.tgl)}</Text>
    </View>
    <Text style={styles.people}>{join(item.unit, item.pic, item.dept)}</Text>
    <ServerImage url={textOf(item.foto)} alt="Foto bukti" style={styles.photo} />
    {onAction && (
      <Button
        label="Action"
        backgroundColor={tailwindColors.red600}
        onPress={() => onAction(item)}
        containerStyle={styles.action}
      />
    )}
  </View>
));

/**
 * The bottom padding lets the last card scroll well clear of the lower edge.
 */
const styles = StyleSheet.create({
  cards: { gap: 10, paddingTop: 10, paddingHorizontal: 10, paddingBottom: 300 },
  card: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: colors.white, boxShadow: cardShadow },
  statusLine: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  badge: { justifyContent: 'center', width: 110, minHeight: 33, borderRadius: 15 },
  status: { fontSize: 14, fontWeight: '700', textAlign: 'center' },
  id: { flex: 1, fontSize: 12, color: greys.label },
  description: { fontSize: 17, fontWeight: '700', color: colors.black },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  location: { flex: 1, color: colors.black },
  date: { fontSize: 12, color: '#353b48' },
  people: { fontSize: 14, fontWeight: '600', color: colors.harleyOrange },
  photo: { width: '100%', height: 280, borderRadius: 8 },
  action: { marginTop: 4 },
});
