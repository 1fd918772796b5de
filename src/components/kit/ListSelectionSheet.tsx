import { useMemo, useState } from 'react';
import { type ColorValue, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { greys } from '@/theme/greys';
import { Text } from '../Text';
import { type GlyphName, Icon } from './Icon';
import { SearchedList } from './SearchedList';
import { SearchField } from './SearchField';
import { Sheet } from './Sheet';
import { SheetHeader } from './SheetHeader';

export type SheetItemText = { primary: string; secondary?: string };

type Props<Item> = {
  visible: boolean;
  onClose: () => void;
  data: readonly Item[];
  /** Gets the position in `data`, whatever the search has left. The caller closes the sheet. */
  onSelect: (item: Item, position: number) => void;
  title: string;
  /** Or made from the number of entries that are listed. */
  subtitle?: string | ((count: number) => string);
  renderItem: (item: Item) => SheetItemText;
  isSearchable?: boolean;
  searchPlaceholder?: string;
  searchFilter: (item: Item, search: string) => boolean;
  headerIcon?: GlyphName;
  headerIconColor?: ColorValue;
  headerIconBackgroundColor?: ColorValue;
  itemIcon?: GlyphName;
  itemIconColor?: ColorValue;
  itemIconBackgroundColor?: ColorValue;
  emptyIcon?: GlyphName;
  emptyText?: string;
  emptySubtext?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One entry is picked from a list, which a search narrows. */
export function ListSelectionSheet<Item>({
  visible,
  onClose,
  data,
  onSelect,
  title,
  subtitle,
  renderItem,
  isSearchable = true,
  searchPlaceholder = 'Cari...',
  searchFilter,
  headerIcon = 'menu',
  headerIconColor = '#F44336',
  headerIconBackgroundColor = '#FEE2E2',
  itemIcon = 'circle',
  itemIconColor = '#F44336',
  itemIconBackgroundColor = '#FEE2E2',
  emptyIcon = 'alert-circle-outline',
  emptyText = 'Data tidak ditemukan',
  emptySubtext = isSearchable ? 'Coba kata kunci lain' : '',
  containerStyle,
}: Props<Item>) {
  const [search, setSearch] = useState('');
  const isSearching = search.trim() !== '';
  const listed = useMemo(
    () => (isSearching ? data.filter((item) => searchFilter(item, search)) : data),
    [data, isSearching, search, searchFilter],
  );

  function select(item: Item) {
    onSelect(item, data.indexOf(item));
    setSearch('');
  }
  function close() {
    setSearch('');
    onClose();
  }

  return (
    <Sheet visible={visible} onClose={close} label={title} style={[styles.sheet, containerStyle]}>
      <SheetHeader
        icon={headerIcon}
        color={headerIconColor}
        backgroundColor={headerIconBackgroundColor}
        title={title}
        subtitle={typeof subtitle === 'function' ? subtitle(listed.length) : subtitle}
        onClose={close}
      />
      {isSearchable && (
        <View style={styles.searchBand}>
          <SearchField
            value={search}
            onChangeText={setSearch}
            placeholder={searchPlaceholder}
            autoCapitalize="characters"
          />
        </View>
      )}
      <SearchedList
        search={isSearching ? search : ''}
        data={listed}
        renderItem={({ item }) => (
          <Card
            {...renderItem(item)}
            icon={itemIcon}
            color={itemIconColor}
            backgroundColor={itemIconBackgroundColor}
            onPress={() => select(item)}
          />
        )}
        ListEmptyComponent={
          <View style={styles.empty}>
            <Icon name={emptyIcon} size={48} color="#D1D5DB" />
            <Text style={styles.emptyText}>{emptyText}</Text>
            <Text style={styles.emptySubtext}>{emptySubtext}</Text>
          </View>
        }
        initialNumToRender={8}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.cards}
      />
    </Sheet>
  );
}

type CardProps = SheetItemText & {
  icon: GlyphName;
  color: ColorValue;
  backgroundColor: ColorValue;
  onPress: () => void;
};

const Card = ({ primary, secondary, icon, color, backgroundColor, onPress }: CardProps) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
    <View style={[styles.cardCircle, { backgroundColor }]}>
      <Icon name={icon} color={color} />
    </View>
    <View style={styles.texts}>
      <Text style={styles.primary}>{primary}</Text>
      {secondary ? <Text style={styles.secondary}>{secondary}</Text> : null}
    </View>
    <Icon name="chevron-right" color="#D1D5DB" />
  </Pressable>
);

const styles = StyleSheet.create({
  sheet: { borderBottomWidth: 1, borderBottomColor: greys.line },
  texts: { flex: 1 },
  pressed: { opacity: 0.7 },
  searchBand: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#F3F4F6',
  },
  list: { flexGrow: 0, flexShrink: 1 },
  cards: { paddingTop: 16, paddingHorizontal: 20, paddingBottom: 24 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.05)',
  },
  cardCircle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  primary: { fontSize: 16, fontWeight: '600', color: '#111827' },
  secondary: { fontSize: 13, color: greys.muted },
  empty: { alignItems: 'center', paddingVertical: 60 },
  emptyText: { marginTop: 16, textAlign: 'center', fontSize: 16, fontWeight: '600', color: greys.muted },
  emptySubtext: { marginTop: 4, textAlign: 'center', fontSize: 14, color: greys.hint },
});
