/*
 * Tells the user how far this month's target is reached, in words and as a bar. countOfMonth
 * counts the reports by the month and year in their numbers, and the bar is filled by that count's
 * share of TARGET: 3 of 4 gives 75%. The bar is hidden from screen readers, as the sentence above
 * already says the same.
 */
import { StyleSheet, View } from 'react-native';
import { Card, Text } from '@/components/kit';
import type { TarHistoryItem } from '@/services/fin/technicalReports';
import { greys } from '@/theme/greys';
import { SvgIdentification } from './SvgIdentification';
import { countOfMonth, TARGET } from './tar';

/** How many reports the user has written this month, of those that are asked for. */
export function CardHeader({ listTar }: { listTar: TarHistoryItem[] }) {
  // Today is taken anew at each render, by the clock of the phone.
  const count = countOfMonth(listTar, new Date());
  return (
    <Card style={styles.card}>
      <Text style={styles.text}>
        Anda melaporkan
        <Text style={styles.count}>
          {' '}
          {count} dari {TARGET} TAR.
        </Text>
      </Text>
      <View aria-hidden style={styles.progress}>
        <SvgIdentification width={24} height={24} stroke="#6E9CF7" />
        <View style={styles.bar}>
          <View style={[styles.done, { width: `${(count / TARGET) * 100}%` }]} />
        </View>
      </View>
      <Text style={styles.hint}>Pastikan melaporkan total 4 TAR sebelum akhir bulan.</Text>
    </Card>
  );
}

/**
 * Five reports would make the fill 125% wide; the hidden overflow cuts it off at the end of the
 * bar.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  text: { fontSize: 16, textAlign: 'center', color: greys.title },
  count: { fontWeight: '700' },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  bar: { flex: 1, height: 10, overflow: 'hidden', borderRadius: 5, backgroundColor: '#E8EFFE' },
  done: { height: '100%', borderRadius: 5, backgroundColor: '#6E9CF7' },
  hint: { fontSize: 12, textAlign: 'center', color: greys.label },
});
