import { StyleSheet, View } from 'react-native';
import { type DateRange, useAskedRange, useLoad } from '@/components/kit';
import { describeFailure } from '@/utils/failure';
import { DailyTrendChart } from './DailyTrendChart';
import type { Report, Share } from './report';
import { SharePieSection } from './SharePieSection';
import type { SummaryTab } from './summaryTabs';
import { useStaggered } from './useStaggered';

const noReport: Report = { daily: [] };
const noShares: Share[] = [];

type Props = { tab: SummaryTab; dateValue: DateRange };

/** The charts of one kind of report. They are empty until the first answer has come. */
export function ReportTab({ tab: { load, reloads, trend, shares }, dateValue }: Props) {
  const asked = useAskedRange(dateValue, Boolean(reloads));
  const { data = noReport } = useLoad(async () => asked && load(asked.start, asked.end), [asked, load], {
    keepsInView: true,
    onFailure: (failure) => console.error('error', describeFailure(failure)),
  });
  const [{ daily } = noReport, ...reports] = useStaggered(data, 1 + shares.length);
  return (
    <View style={styles.charts}>
      <DailyTrendChart title={trend} daily={daily} />
      {shares.map(({ list, ...section }, place) => (
        <SharePieSection key={list} {...section} shares={reports[place]?.[list] ?? noShares} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ charts: { gap: 32 } });
