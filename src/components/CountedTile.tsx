import { View } from 'react-native';
import { CountBadge } from './CountBadge';
import { GridCell } from './GridCell';
import { TileIcon, type TileLook } from './TileIcon';

type Props = {
  look: TileLook;
  label: string;
  /** How much waits behind the tile: none without a text. */
  count?: string;
  onPress: () => void;
};

/** Opens something, and tells what waits there. */
export const CountedTile = ({ look, label, count, onPress }: Props) => (
  <GridCell label={label} name={count ? `${label}, ${count} menunggu` : label} onPress={onPress}>
    <View>
      <TileIcon look={look} size="large" />
      {count && <CountBadge text={count} />}
    </View>
  </GridCell>
);
