/*
 * Shows the title of a section and its units as tiles that wrap within a fixed width. The section
 * brings its own rules for the size, fill, text colour and label of a tile; a press only hands the
 * id of the unit to the parent, which keeps the selection.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { pressFeedback, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { BoardTitle } from './BoardTitle';
import { type EquipStatusItem, spokenName } from './items';
import type { BoardSection } from './sections';
import { gridOf, MARGIN } from './tiles';

type Props = { section: BoardSection; viewDetail: (id: number) => void };

/** The units of one section. */
export const SectionGrid = memo(({ section, viewDetail }: Props) => {
  const { title, color, tile, items } = section;
  const { width, size } = gridOf(tile, useWindowDimensions());
  const renderItem = (item: EquipStatusItem) => {
    const backgroundColor = tile.fillOf(item);
    // This colour is the tile's own and hides the section's, which the title below still uses.
    const color = tile.colorOf(item);
    // A tile without a fill gets a thin border instead, or its edge couldn't be seen.
    const look = [styles.tile, size, backgroundColor ? { backgroundColor } : styles.outlined];
    // The touch area reaches as far as the margin, so a press in the gap between two tiles still
    // meets one of them.
    return (
      <Pressable
        key={item.id}
        role="button"
        aria-label={spokenName(item)}
        hitSlop={MARGIN}
        onPress={() => viewDetail(item.id)}
        {...pressFeedback(colors.semiTransparentBlack, look)}
      >
        <Text style={[styles.label, { color, fontWeight: color === 'black' ? 'bold' : '900' }]}>
          {tile.labelOf(item.cn)}
        </Text>
      </Pressable>
    );
  };
  return (
    <View>
      <BoardTitle title={title} color={color} />
      <View style={[styles.grid, { width }]}>{items.map(renderItem)}</View>
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { alignItems: 'center', justifyContent: 'center', margin: MARGIN, borderRadius: 10 },
  outlined: { borderWidth: 0.5, borderColor: '#7f8fa6' },
  label: { fontSize: 10, textAlign: 'center' },
});
