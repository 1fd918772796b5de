/*
 * Draws each star as an outline with a filled one on top, clipped to the share that the rating
 * reaches. At 4.2 and size 18 four fills are 18 wide and the fifth 3.6.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/kit';

type Props = { rating: number; size?: number; gap?: number };

/** Five stars, filled from the left up to the rating. */
export const StarRow = ({ rating, size = 18, gap = 10 }: Props) => (
  <View accessible role="img" aria-label={`${Number(rating.toFixed(1))} dari 5 bintang`} style={[styles.row, { gap }]}>
    {[0, 1, 2, 3, 4].map((before) => (
      <View key={before}>
        <Icon name="star-outline" size={size} color="#d2dae2" />
        <View style={[styles.fill, { width: size * Math.min(Math.max(rating - before, 0), 1) }]}>
          <Icon name="star" size={size} color="#ffb142" style={{ width: size }} />
        </View>
      </View>
    ))}
  </View>
);

/** Larger, and closer together. */
export const Star = ({ allRating }: { allRating: number }) => <StarRow rating={allRating} size={22} gap={3} />;

/**
 * The fill lies over the outline and hides what exceeds its width; the icon inside keeps its full
 * size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  fill: { position: 'absolute', overflow: 'hidden' },
});
