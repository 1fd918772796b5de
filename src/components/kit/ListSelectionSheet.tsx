import { useCallback, useDeferredValue, useMemo, useState } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { greys } from '@/theme/greys';
import type { GlyphName } from './Icon';
import { SearchField } from './SearchField';
import { SelectionCards, type SheetItemText } from './SelectionCards';
import { Sheet } from './Sheet';
import { SheetHeader } from './SheetHeader';

export type { SheetItemText };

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
export const ListSelectionSheet = <Item,>({ visible, containerStyle, ...choice }: Props<Item>) => (
  <Sheet visible={visible} onClose={choice.onClose} label={choice.title} style={[styles.sheet, containerStyle]}>
    <Choice {...choice} />
  </Sheet>
);

/** A component of its own: a typed letter leaves the sheet around it as it is, and the next opening begins without a search. */
function Choice<Item>({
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
}: Omit<Props<Item>, 'visible' | 'containerStyle'>) {
  const [search, setSearch] = useState('');
  /** The typed letter is drawn first, and the cards follow as fast as the phone can. */
  const wanted = useDeferredValue(search.trim() && search);
  const listed = useMemo(
    () => (wanted ? data.filter((item) => searchFilter(item, wanted)) : data),
    [data, wanted, searchFilter],
  );

  const select = useCallback((item: Item) => onSelect(item, data.indexOf(item)), [onSelect, data]);

  return (
    <>
      <SheetHeader
        icon={headerIcon}
        color={headerIconColor}
        backgroundColor={headerIconBackgroundColor}
        title={title}
        subtitle={typeof subtitle === 'function' ? subtitle(listed.length) : subtitle}
        onClose={onClose}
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
      <SelectionCards
        search={wanted}
        items={listed}
        renderItem={renderItem}
        onSelect={select}
        itemIcon={itemIcon}
        itemIconColor={itemIconColor}
        itemIconBackgroundColor={itemIconBackgroundColor}
        emptyIcon={emptyIcon}
        emptyText={emptyText}
        emptySubtext={emptySubtext}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { borderBottomWidth: 1, borderBottomColor: greys.line },
  searchBand: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#F3F4F6',
  },
});
