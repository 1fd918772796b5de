/*
 * Draws the daily report counts as one filled outline under a line with their maximum. toTrend
 * works out the shape and its size from the card's measures, and the days are read out as text for
 * screen readers.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text } from '@/components/kit';
import type { ReportSummary } from '@/services/safetyAnalytics';
import { toTrend } from './closingRate';
import { useCardSize } from './useCardSize';

/** How many reports came each day. */
export function ShowTrend({ data }: { data: ReportSummary['daily'] }) {
  const card = useCardSize();
  const { max, width, height, outline } = toTrend(data, card.width, card.trendRoom);
  // The block is at least as wide as the card but grows with a wider drawing. An empty outline
  // leaves out the picture, and the line with the maximum stays.
  return (
    <View style={[styles.trend, { minWidth: Math.max(card.width, width) }]}>
      <Text style={styles.max}>{`Max ${max}`}</Text>
      {outline !== '' && (
        <View accessible role="img" aria-label={data.map(({ date, frequency }) => `${date}: ${frequency}`).join(', ')}>
          <Svg width={width} height={height}>
            <Path d={outline} fill="#eb2f06" />
          </Svg>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  trend: { justifyContent: 'space-between', minHeight: 90 },
  max: { fontSize: 12, color: '#3c6382' },
});
