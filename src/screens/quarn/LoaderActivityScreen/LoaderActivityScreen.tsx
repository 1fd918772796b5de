/*
 * Shows the loaders of one day with a row of activity buttons each, and a legend for the short
 * labels. `useLoaderBoard` holds the day, the rows and the requests, and this screen draws what it
 * returns and passes `setActivity` down to the rows. The first load takes the place of the list.
 * While rows are there, a later load leaves them in view, locks them and lays a card over them.
 */
import { useCallback } from 'react';
import { type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow, List, LoadedContent, LoadingCard, Lockable, NoData, PeriodRow, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { useBackBlocked } from '@/context/useBackBlocked';
import { colors } from '@/theme/colors';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { activities, type LoaderActivityRow } from './board';
import { LoaderRow } from './LoaderRow';
import { useLoaderBoard } from './useLoaderBoard';

/** What each loader does on one day, and the switches that book it on something else. */
export function LoaderActivityScreen() {
  const { navigate } = useStack();
  const { bottom } = useSafeAreaInsets();
  // `rows` is undefined before the first answer and again after a failure, while an empty array
  // means that the day has no loader for the board. The two lead to different content below.
  const { tanggal, rows, isLoading, hasFailed, reload, tglConfirm, setActivity } = useLoaderBoard();
  useBackBlocked();
  // Keeps its identity as long as `setActivity` does, which changes with the day on show. Together
  // with the `memo` of `LoaderRow` this means that switching one loader draws only its own row
  // again, since the other row objects stay the same.
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<LoaderActivityRow>) => <LoaderRow row={item} setActivity={setActivity} />,
    [setActivity],
  );
  // The legend stands at the bottom edge, so the page itself adds the inset that keeps it clear of
  // the system's bar.
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      <BackArrow ke="Home" title="Loader Activity Switch Board" onKeyPress={(home) => navigate(home)} />
      <PeriodRow beginDate={tanggal} beginDateConfirm={tglConfirm} />
      <View style={styles.content}>
        <LoadedContent isLoading={isLoading && !rows} hasFailed={hasFailed} load={reload}>
          {rows?.length ? (
            <Lockable isLocked={isLoading} style={styles.content}>
              <List
                data={rows}
                renderItem={renderItem}
                keyExtractor={(_, place) => String(place)}
                ItemSeparatorComponent={Line}
                maxToRenderPerBatch={2} // with eight buttons each, a slow phone draws these within a frame
                contentContainerStyle={styles.rows}
              />
            </Lockable>
          ) : (
            <NoData />
          )}
        </LoadedContent>
        {isLoading && Boolean(rows?.length) && (
          // over the list alone: the way home stays open, however long the site takes
          <View role="dialog" aria-label="Loading..." style={styles.waiting}>
            <LoadingCard text="Loading..." />
          </View>
        )}
      </View>
      <Legend />
    </View>
  );
}

/**
 * Defined outside the screen so that it stays the same component type. One made during rendering
 * would be mounted anew each time.
 */
const Line = () => <View style={styles.line} />;

/**
 * Two columns of four, from OL to CC and from HS to DW. They come from the same `activities` as
 * the buttons, so labels and order agree. An added activity would land in the second column.
 */
const Legend = () => (
  <View style={styles.legend}>
    {[activities.slice(0, 4), activities.slice(4)].map((column) => (
      <View key={column[0]?.label} style={styles.content}>
        {column.map(({ label, name }) => (
          <Text key={label} maxFontSizeMultiplier={columnFontLimit} style={styles.text}>{`${label} : ${name}`}</Text>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1 },
  rows: { paddingBottom: 48 },
  line: { height: 1, backgroundColor: greys.line },
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  legend: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: greys.line,
    backgroundColor: greys.page,
  },
  text: { fontSize: 12, color: greys.text },
});
