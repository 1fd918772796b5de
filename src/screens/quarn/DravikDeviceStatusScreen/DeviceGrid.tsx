import { memo, type ReactElement, useCallback, useMemo } from 'react';
import { type ListRenderItemInfo, StyleSheet, useWindowDimensions, View } from 'react-native';
import { List, NoData } from '@/components/kit';
import { whenDragged } from '@/platform/whenDragged';
import type { DeviceTile } from './board';
import { Tile, type TileProps } from './Tile';

const GAP = 6;
const MARGIN = 12;
/** What the number of a unit takes. */
const NARROWEST = 44;

/** How many tiles stand side by side, and how large. Large texts and narrow windows have room for fewer. */
function useTileSize() {
  const { width, fontScale } = useWindowDimensions();
  const [most, widest, minHeight, iconSize] = width > 1000 ? [14, 70, 58, 35] : [6, 55, 40, 16];
  const room = width - 2 * MARGIN + GAP;
  const columns = Math.max(1, Math.min(most, Math.floor(room / (NARROWEST * fontScale + GAP))));
  const tileWidth = Math.min(widest * fontScale, room / columns - GAP);
  /** Beside the tiles. */
  const side = (width + GAP - columns * (tileWidth + GAP)) / 2;
  return { columns, side, width: tileWidth, minHeight, iconSize };
}

const Row = memo(({ tiles, ...look }: { tiles: readonly DeviceTile[] } & Omit<TileProps, 'tile'>) => (
  <View style={styles.row}>
    {tiles.map((tile, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: nothing else tells the units of a site apart for certain
      <Tile key={place} tile={tile} {...look} />
    ))}
  </View>
));

type Props = {
  tiles: readonly DeviceTile[];
  /** Above the tiles, and scrolled with them. */
  header: ReactElement;
  isLoading: boolean;
  onPress: (tile: DeviceTile) => void;
  onDrag: () => void;
};

/** The units of a site. They stay as they are while a card opens above them or the wheel makes room. */
export const DeviceGrid = memo(({ tiles, header, isLoading, onPress, onDrag }: Props) => {
  const { columns, side, width, minHeight, iconSize } = useTileSize();
  const rows = useMemo(
    () =>
      Array.from({ length: Math.ceil(tiles.length / columns) }, (_, row) =>
        tiles.slice(row * columns, (row + 1) * columns),
      ),
    [tiles, columns],
  );
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<DeviceTile[]>) => (
      <Row tiles={item} width={width} minHeight={minHeight} iconSize={iconSize} onPress={onPress} />
    ),
    [width, minHeight, iconSize, onPress],
  );
  return (
    <List
      data={rows}
      renderItem={renderItem}
      keyExtractor={(_, row) => String(row)}
      maxToRenderPerBatch={2} // a slow phone draws these within a frame
      ListHeaderComponent={header}
      ListEmptyComponent={isLoading ? undefined : NoData}
      ListFooterComponent={<View style={styles.footer} />}
      contentContainerStyle={[styles.grid, { paddingLeft: side }]} // the header reaches to the right edge
      {...whenDragged(onDrag)}
    />
  );
});

const styles = StyleSheet.create({
  grid: { gap: GAP, paddingTop: 10 },
  row: { flexDirection: 'row', gap: GAP },
  footer: { height: 250 }, // the wheel lies over it
});
