/*
 * Shows the loaders of a day in two halves of a single list: first the production of each, then,
 * under a heading, the trips of its trucks. `useCycleDay` supplies the day and its loaders, while
 * the densities are loaded separately and matched by site. Both halves use the same loader
 * objects, so the place in the list decides which of the two is drawn.
 */
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Text, useLoad } from '@/components/kit';
import { getLoaderCycleHistoryData, getObDensityData } from '@/services/quarn/deviceData';
import { describeFailure } from '@/utils/failure';
import { CyclePage } from '../monitoring/CyclePage';
import { useCycleDay } from '../monitoring/useCycleDay';
import { Pinned, WideList } from '../monitoring/WideList';
import { CycleHistory, useDayWidth } from './CycleHistory';
import { toDensities, toLoaders } from './loaderDay';
import { ProductionHistory } from './ProductionHistory';

/**
 * Stands outside the component, so `useCycleDay` gets the same function on each render.
 */
async function getCycleData(date: string, publicName: string) {
  try {
    return toLoaders(await getLoaderCycleHistoryData(date, publicName));
  } catch (failure) {
    console.warn('getCycleData failed', describeFailure(failure));
    // Passed on after logging. Otherwise the promise would resolve to undefined and the failure
    // would look like an answer.
    throw failure;
  }
}

const handleGetObDensityData = async () => toDensities(await getObDensityData());

/** What every loader has loaded on one day, and the trips of its trucks. */
export function LoaderCycleHistoryScreen() {
  const day = useCycleDay(getCycleData);
  // Asked for once, as the densities do not depend on the day.
  const densities = useLoad(handleGetObDensityData, []);
  // Undefined until both loads are done, and also if the list has no entry for the site. The
  // production rows are drawn without waiting for it.
  const density = densities.data?.find(({ site }) => site === day.loaded?.site)?.value;
  const width = useDayWidth();
  // Missing and empty lists both leave `rows` undefined, so no list is drawn. An `Unknown Loader`
  // is left out of the count in the title but still has its rows.
  const loaders = day.data;
  // Every loader twice, with the heading of the second half between.
  const rows = useMemo(() => (loaders?.length ? [...loaders, undefined, ...loaders] : undefined), [loaders]);
  return (
    <CyclePage
      title="Loader Production"
      day={day}
      count={loaders?.length ? ` ${loaders.filter(({ cn }) => cn !== 'Unknown Loader').length} fleet ` : undefined}
      isLoading={day.isLoading || densities.isLoading}
    >
      {rows && (
        <WideList
          data={rows}
          width={width}
          opensOnMiddle
          initialNumToRender={3}
          keyExtractor={(_, place) => String(place)}
          renderItem={({ item, index }) => {
            // The heading is the one entry without a loader.
            if (!item) return <Heading />;
            // With 3 loaders there are 7 rows: 0 to 2 are production, 3 is the heading, and 4 to 6
            // lie above 3.5 and become cycle histories.
            if (index > rows.length / 2) return <CycleHistory {...item} date={day.date} />;
            return (
              <Pinned>
                <ProductionHistory {...item} density={density} />
              </Pinned>
            );
          }}
          contentContainerStyle={styles.list}
        />
      )}
    </CyclePage>
  );
}

function Heading() {
  const isWide = useWindowDimensions().width > 1000;
  return (
    <Pinned>
      <Text role="heading" aria-level={2} style={[styles.heading, isWide && styles.largeHeading]}>
        CYCLE HISTORY BAR
      </Text>
    </Pinned>
  );
}

/**
 * `marginTop` sets the second half apart from the last production row.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 300 },
  heading: { marginTop: 90, marginBottom: 30, fontSize: 16, fontWeight: '600', textAlign: 'center' },
  largeHeading: { fontSize: 23 },
});
