/*
 * Draws the frame shared by pages about a day of cycles: a back arrow, the date's pill, the user's
 * own sites as chips, and the page's content as children. Picking a date only calls `day.confirm`;
 * nothing is requested until a chip is pressed, which hands the site's public name to `day.ask`. A
 * successful load fills `day.loaded`, which marks the chip of its site. Confirming a day empties
 * it again, so the chips go back to LOAD.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow, LoadingModal, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { PeriodSelector } from './PeriodSelector';
import { SiteButtons } from './SiteButton';
import type { useCycleDay } from './useCycleDay';
import { useOwnSites } from './useOwnSites';

type Props = PropsWithChildren<{
  title: string;
  /**
   * The hook is generic, so its answer has the type unknown here, and a day with any kind of
   * answer fits.
   */
  day: Pick<ReturnType<typeof useCycleDay>, 'date' | 'confirm' | 'ask' | 'loaded' | 'isLoading'>;
  /** How many machines there are. */
  count?: string;
  /**
   * Replaces `day.isLoading` instead of adding to it: a page that passes its own has to count the
   * day's loading in.
   */
  isLoading?: boolean;
}>;

/** The frame of a day of cycles: its day, the press that loads it, and what has come. */
export function CyclePage({ title, day, count, isLoading = day.isLoading, children }: Props) {
  const { navigate, goBack } = useStack();
  const { bottom } = useSafeAreaInsets();
  const isWide = useWindowDimensions().width > 1000;
  const sites = useOwnSites();
  return (
    <View role="main" style={[styles.page, isWide && styles.wide, { paddingBottom: bottom }]}>
      <BackArrow ke="Home" title={title} onKeyPress={(home) => navigate(home)} />
      <View style={styles.controls}>
        <PeriodSelector date={day.date} dateConfirm={day.confirm} />
        <SiteButtons
          sites={sites}
          selectedSite={day.loaded?.site ?? ''}
          markedStyle={styles.marked}
          onPress={({ apiUrl }) => day.ask(apiUrl?.publicName)}
        />
        {count && <Text style={[styles.count, isWide && styles.largeCount]}>{count}</Text>}
      </View>
      {children}
      <LoadingModal isVisible={isLoading} text="fetching data" onClose={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  wide: { paddingTop: 30 },
  controls: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  marked: { backgroundColor: colors.azureBlue },
  count: { fontSize: 14, fontWeight: 'bold', color: 'red' },
  largeCount: { fontSize: 20 },
});
