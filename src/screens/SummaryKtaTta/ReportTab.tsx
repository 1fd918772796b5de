import { useMemo } from 'react';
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

type Props = {
  tab: SummaryTab;
  dateValue: DateRange;
  /** Another record each time that the page is drawn: shares without a colour of their own then take new ones. */
  drawing: object;
};

/** The charts of one kind of report. They are empty until the first answer has come. */
export function ReportTab({ tab: { load, reloads, trend, shares }, dateValue, drawing }: Props) {
  const asked = useAskedRange(dateValue, Boolean(reloads));
  const { data = noReport } = useLoad(async () => asked && load(asked.start, asked.end), [asked, load], {
    keepsInView: true,
    onFailure: (failure) => console.error('error', describeFailure(failure)),
  });
  const newest = useMemo(() => ({ report: data, drawing }), [data, drawing]);
  const [days = newest, ...parts] = useStaggered(newest, 1 + shares.length);
  return (
    <View style={styles.charts}>
      <DailyTrendChart title={trend} daily={days.report.daily} />
      {shares.map(({ list, ...section }, place) => {
        const { report, drawing } = parts[place] ?? newest;
        return <SharePieSection key={list} {...section} shares={report[list] ?? noShares} drawing={drawing} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({ charts: { gap: 32 } });
