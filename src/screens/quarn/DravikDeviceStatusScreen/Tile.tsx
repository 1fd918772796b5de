/*
 * Draws one unit of the board as a pressable box. The border shows the plain colour of its state,
 * while the icon of an offline unit gets a shade by age from getIconColor. The tile hands itself
 * to onPress, so one handler can serve a whole board and memo can skip the tiles whose props stay
 * the same. Age and shade are taken at render, so they stand still until a prop changes.
 */
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { getDuration, getIconColor } from './age';
import { type DeviceTile, stateNames } from './board';
import { EquipmentIcon } from './EquipmentIcon';

export type TileProps = {
  tile: DeviceTile;
  width: number;
  minHeight: number;
  iconSize: number;
  onPress: (tile: DeviceTile) => void;
};

/** A unit: its number, under its type in the colour of its device. Hundreds of ripples would slow the scrolling down. */
export const Tile = memo(({ tile, width, minHeight, iconSize, onPress }: TileProps) => {
  const { codeName, type, color, lastActiveDate } = tile;
  // Red is an offline device. getDuration brings its own leading space and brackets, and "" for a
  // time that is unreadable or still to come.
  const since = color === 'red' ? getDuration(lastActiveDate.live_location) : '';
  return (
    <Pressable
      role="button"
      aria-label={`${codeName}, ${stateNames[color]}${since}`}
      onPress={() => onPress(tile)}
      style={({ pressed }) => [styles.tile, { width, minHeight, borderColor: color }, pressed && styles.pressed]}
    >
      <EquipmentIcon type={type} size={iconSize} color={getIconColor(tile)} />
      <Text style={styles.number}>{codeName.replace(/\D/g, '')}</Text>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.5 },
  number: { fontSize: 12, fontWeight: 'bold', color: greys.title },
});
