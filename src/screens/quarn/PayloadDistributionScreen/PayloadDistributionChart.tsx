/*
 * Shows one site's report as a card: the site's name, the distribution if the parameter is the
 * payloads, and the trend for every parameter.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { Distribution } from './Distribution';
import type { Parameter } from './parameters';
import type { DistributionReport } from './report';
import { Trend } from './Trend';

/**
 * The report's fields are separate props, so memo compares them one by one, and a new object
 * around the same values does not draw the card again.
 */
type Props = DistributionReport & { site: string; parameter: Parameter };

/** What a site has measured of one parameter. */
export const PayloadDistributionChart = memo(function PayloadDistributionChart({ site, parameter, ...report }: Props) {
  const window = useWindowDimensions();
  const width = window.width * 0.95;
  return (
    <View style={[styles.card, { width }]}>
      <Text role="heading" aria-level={2} style={[styles.site, window.width > 1000 && styles.large]}>
        {site}
      </Text>
      {parameter.kind === 'payloads' && <Distribution {...report} />}
      <Trend {...report} parameter={parameter} width={width - 2 * PADDING} />
    </View>
  );
});

/**
 * Taken off both sides of the trend's width: in a window of 400 the card is 380 wide and the trend
 * 364. It may stand below the component, which reads it only when rendering.
 */
const PADDING = 8;

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 12,
  },
  site: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: colors.black },
  large: { fontSize: 20 },
});
