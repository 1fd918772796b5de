/*
 * Draws one row of the hourly production: the hour, a bar with its percentage, and the produced
 * units against the plan. The numbers come ready from `HourlyRow`, and what is limited here is
 * limited for the eye alone. At 150% the bar stops at the full track while its text still says
 * 150%, and a negative `prod` is shown as 0 without a percentage.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { greys } from '@/theme/greys';
import type { HourlyRow } from './hourlyRow';

/** One hour: how much of the plan has been produced. */
export function HourLine({ row: { hour, prod, plan, percentage, isMet } }: { row: HourlyRow }) {
  const percentText = prod > 0 ? `${Math.round(percentage)}%` : '';
  // The text on a short bar lies exactly over its grey copy, which goes on where the bar ends.
  const isShort = percentage < 20;
  // At 10% the white text is cut off at the bar's end, and the grey copy beneath shows the rest.
  // The copy must therefore come first, and both need the same width, font and left edge from
  // `percent` and `atStart`. From 20% on the text stands centred in the bar and needs no copy.
  return (
    <View style={styles.line}>
      <Text style={styles.hour}>{hour}</Text>
      <View style={[styles.track, styles.wide]}>
        {isShort && (
          <Text aria-hidden style={[styles.percent, styles.atStart, styles.copy]}>
            {percentText}
          </Text>
        )}
        <View style={[styles.fill, { width: `${Math.max(0, Math.min(percentage, 100))}%` }, !isMet && styles.below]}>
          <Text style={[styles.percent, isShort && styles.atStart]}>{percentText}</Text>
        </View>
      </View>
      <Text style={styles.value}>
        {Math.max(prod, 0)}
        <Text style={styles.plan}> / {plan}</Text>
      </Text>
    </View>
  );
}

/**
 * `minWidth` leaves a sliver of colour at 0%, so an hour without production still shows red or
 * blue.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  hour: { width: 32, fontSize: 12, textAlign: 'right', color: greys.label },
  track: {
    justifyContent: 'center',
    height: 24,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: greys.fill,
  },
  wide: { flex: 1 },
  fill: {
    alignItems: 'center',
    justifyContent: 'center',
    height: '100%',
    minWidth: 2,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '#00a8ff',
  },
  below: { backgroundColor: '#F44336' },
  percent: { width: 60, fontSize: 11, fontWeight: 'bold', textAlign: 'center', color: '#FFFFFF' },
  atStart: { position: 'absolute', left: 4, textAlign: 'left' },
  copy: { color: greys.label },
  value: { width: 60, fontSize: 12, fontWeight: '600', textAlign: 'right', color: greys.title },
  plan: { fontSize: 11, fontWeight: '400', color: greys.label },
});
