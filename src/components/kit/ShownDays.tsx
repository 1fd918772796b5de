import { StyleSheet } from 'react-native';
import { greys } from '@/theme/greys';
import { Text } from '../Text';
import type { Period } from '../useAskedPeriod';

type Props = {
  /** The days that the figures on show were asked for. */
  asked?: Period;
  picked: { beginDate: string; endDate: string };
};

/** Stands above figures that are of other days than the boxes say: one was picked since, or the newer ones couldn't be loaded. */
export function ShownDays({ asked, picked }: Props) {
  if (!asked || (asked.start === picked.beginDate && asked.end === picked.endDate)) return null;
  return <Text style={styles.days}>{`Data ${[...new Set([asked.start, asked.end])].join(' - ')}`}</Text>;
}

const styles = StyleSheet.create({ days: { fontSize: 13, textAlign: 'center', color: greys.text } });
