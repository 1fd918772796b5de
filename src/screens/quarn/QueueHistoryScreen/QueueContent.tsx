/*
 * Turns the regions' answers into one flat list of rows and draws each by its type: title, loader,
 * summary, loading or failed. A region that is late or has failed thus takes a row of its own and
 * holds up none of the others. The list is as wide as its longest loader needs, but no narrower
 * than the window.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { Pinned, WideList } from '../monitoring/WideList';
import { type ContentRow, type Grouping, type RegionAnswer, toContentRows } from './contentRows';
import { FleetLoadingPlaceholder } from './FleetLoadingPlaceholder';
import { QueueHistory, RegionSummary } from './queue';
import { useRowWidth } from './queue/Cells';
import { statusColors } from './queue/minutes';
import { StatusLegend } from './queue/StatusLegend';

type Props = { regions: readonly string[]; answers: readonly RegionAnswer[]; grouping: Grouping };

/** The loaders of a site in their groups, as far as its regions have answered. */
export function QueueContent({ regions, answers, grouping }: Props) {
  // Rows are made again only when the regions, the answers or the grouping change; otherwise they
  // stay the same objects, on which the memoized Row relies.
  const rows = useMemo(() => toContentRows(regions, answers, grouping), [regions, answers, grouping]);
  // The longest data among the loaders sets the width for all rows: with 9 and 12 entries it is
  // 12. The leading 0 matters while no loader has come, as Math.max of nothing is -Infinity.
  const hours = Math.max(0, ...rows.map((row) => (row.type === 'loader' ? row.loader.data.length : 0)));
  return (
    <WideList
      key={grouping} // it begins at its top again
      data={rows}
      width={Math.max(useRowWidth(hours), useWindowDimensions().width)}
      keyExtractor={({ key }) => key}
      renderItem={renderRow}
      maxToRenderPerBatch={1} // a slow phone draws no more within a frame
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Stands outside the component so that the list gets the same function at each render.
 */
const renderRow = ({ item }: { item: ContentRow }) => <Row row={item} />;

/**
 * Skips drawing as long as its row is the same object, so a row must be replaced and not changed
 * in place.
 */
const Row = memo(function Row({ row }: { row: ContentRow }) {
  // Each type returns by itself and there is no default: a new type of row needs a case here, or
  // nothing is drawn for it.
  switch (row.type) {
    case 'loader':
      return <QueueHistory data={row.loader} color={statusColors} />;
    case 'summary':
      return <RegionSummary regionData={row.loaders} />;
    // Titles, like the notes on loading and failure, are wrapped in Pinned; loaders and summaries,
    // which fill the wide row, are not.
    case 'title':
      return (
        <Pinned style={styles.title}>
          <Text role="heading" aria-level={2} style={styles.name}>
            {row.title}
          </Text>
          {row.hasLegend && <StatusLegend />}
        </Pinned>
      );
    case 'loading':
      return (
        <Pinned>
          <FleetLoadingPlaceholder region={row.region} />
        </Pinned>
      );
    case 'failed':
      return (
        <Pinned>
          <View style={styles.failure}>
            <Text style={styles.message}>{`Failed to load data for region: ${row.region}`}</Text>
          </View>
        </Pinned>
      );
  }
});

const styles = StyleSheet.create({
  content: { paddingBottom: 48 },
  title: { gap: 8, paddingTop: 20, paddingBottom: 8, paddingHorizontal: 12 },
  name: { fontSize: 16, fontWeight: 'bold', color: greys.title },
  failure: { marginTop: 12, marginHorizontal: 12, padding: 16, borderRadius: 12, backgroundColor: '#FDECEA' },
  message: { fontSize: 13, color: '#C62828' },
});
