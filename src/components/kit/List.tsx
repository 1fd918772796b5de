import { type ColorValue, FlatList, type FlatListProps } from 'react-native';
import { RefreshControl } from '@/platform/RefreshControl';
import { colors } from '@/theme/colors';

type Props<Item> = FlatListProps<Item> & { refreshColor?: ColorValue };

/**
 * A list that draws only the rows near the window, however long it is. With `onRefresh` it is pulled down to load again.
 * Its rows are memorised components, with properties that last: it draws all of them again whenever it adds some.
 */
export const List = <Item,>({ refreshing, onRefresh, refreshColor = colors.primary, ...list }: Props<Item>) => (
  <FlatList
    tabIndex={0} // rows may hold nothing to press, and the keyboard has to reach them all the same
    windowSize={3} // a slow phone keeps up with one screen above and one below, not with the usual ten
    {...list}
    refreshControl={
      onRefresh ? (
        <RefreshControl refreshing={Boolean(refreshing)} onRefresh={onRefresh} colors={[refreshColor]} />
      ) : undefined
    }
  />
);
