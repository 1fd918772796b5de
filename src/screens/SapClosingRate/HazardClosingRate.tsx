/*
 * Lays out one card per site, with its closing rates, daily trends and top lists for the two kinds
 * of report, tta and kta. Each card takes a site's result apart and passes the pieces on: the
 * rates to the rings, the daily counts to the trends and the other lists to the rankings. Widths
 * come from useCardSize, and the cards wrap into as many columns as fit.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { closingRateOf } from './closingRate';
import { DonutChartSVG } from './DonutChartSVG';
import { ShowTrend } from './ShowTrend';
import { ShowCategory, ShowDept, ShowLocation } from './TopSeven';
import { useCardSize } from './useCardSize';
import type { SiteResult } from './useClosingRates';

/** A card for each site. */
export const HazardClosingRate = ({ main }: { main: SiteResult[] }) => (
  <View style={styles.cards}>
    {main.map((result, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: sites may share their code, and further ones come to the end
      <SiteCard key={place} {...result} />
    ))}
  </View>
);

/**
 * The result is spread into separate props, so memo compares name and data one by one. When a
 * further site arrives, a card whose values are the same objects as before isn't drawn again.
 */
const SiteCard = memo(function SiteCard({ name, data: { tta, kta } }: SiteResult) {
  const { width, rowWidth } = useCardSize();
  const closedTta = closingRateOf(tta);
  const closedKta = closingRateOf(kta);
  // The third ring shows the plain mean of the two rates, whatever the number of reports behind
  // each: 90 and 50 give 70. If either rate is NaN the mean is too, and that ring stays empty and
  // reads "-".
  return (
    <View style={[styles.card, { width }]}>
      <Text role="heading" aria-level={2} style={styles.site}>
        {name}
      </Text>
      <Title text="CLOSING RATE" />
      <View style={[styles.donuts, { width: rowWidth }]}>
        <DonutChartSVG percentage={closedTta} title="TTA" />
        <DonutChartSVG percentage={closedKta} title="KTA" />
        <DonutChartSVG percentage={(closedTta + closedKta) / 2} title="TTA& KTA" />
      </View>
      <Title text="TREND TTA" />
      <ShowTrend data={tta.daily} />
      <Title text="TREND KTA" />
      <ShowTrend data={kta.daily} />
      <ShowCategory name={tta.kategori} title="KATEGORI TTA" />
      <ShowCategory name={kta.kategori} title="KATEGORI KTA" />
      <Text style={styles.site}>{name}</Text>
      <ShowLocation name={tta.location} title="LOKASI TTA" />
      <ShowLocation name={kta.location} title="LOKASI KTA" />
      <ShowDept name={tta.department} title="TTA DEPARTEMEN" />
      <ShowDept name={kta.department} title="KTA DEPARTEMEN" />
    </View>
  );
});

/**
 * Level 3, below the site's name at level 2, so that a screen reader can step from card to card.
 */
const Title = ({ text }: { text: string }) => (
  <Text role="heading" aria-level={3} style={styles.title}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32, justifyContent: 'center' },
  card: { alignItems: 'center', gap: 12, margin: 10, backgroundColor: colors.white },
  site: { fontSize: 30, color: colors.black },
  title: { fontSize: 16, fontWeight: '600', textAlign: 'center', color: '#3c6382' },
  donuts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
