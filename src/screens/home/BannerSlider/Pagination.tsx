import { View } from 'react-native';
import { styles } from './styles';

type Props = { totalItems: number; currentIndex: number };

/** Shows which picture of how many is in view. */
export const Pagination = ({ totalItems, currentIndex }: Props) => (
  <View aria-hidden style={styles.pagination}>
    {Array.from({ length: totalItems }, (_, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
      <View key={position} style={[styles.dot, position === currentIndex && styles.activeDot]} />
    ))}
  </View>
);
