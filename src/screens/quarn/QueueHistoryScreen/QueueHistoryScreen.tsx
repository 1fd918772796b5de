/*
 * Lets the user choose a day, a shift, a grouping and a site, and shows the queues that come of
 * it. Pressing a site is what starts a request, with the day and shift chosen by then. The hook's
 * regions and answers go straight to the content together with the grouping. The modal shows while
 * the hook is loading, and closing it leaves the page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingModal, PageContainer, StyledButton, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { shield } from '@/platform/shield';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { _getTanggal } from '@/utils/date';
import { PeriodSelector } from '../monitoring/PeriodSelector';
import { SiteButtons } from '../monitoring/SiteButton';
import { useOwnSites } from '../monitoring/useOwnSites';
import type { Grouping } from './contentRows';
import { QueueContent } from './QueueContent';
import { useQueues } from './useQueues';

/** How the trucks queued at every loader of a shift, minute by minute. */
export function QueueHistoryScreen() {
  const { goBack } = useStack();
  const sites = useOwnSites();
  // The initial day comes from a function, so it is worked out on the first render only.
  const [date, setDate] = useState(() => _getTanggal(new Date()));
  // Changing the shift or the day loads nothing by itself: the rows on view stay those of the last
  // request until a site is pressed again.
  const [shift, setShift] = useState<'1' | '2'>('1');
  // Unlike day and shift, this takes effect at once, since it only arranges the answers already
  // here.
  const [grouping, setGrouping] = useState<Grouping>('region');
  // Serves to mark the pressed button; the request takes its site from the press itself and not
  // from this state.
  const [selectedSite, setSelectedSite] = useState('');
  // The screen keeps no copy of the answers, so whatever the hook holds at a render is what is
  // drawn.
  const { ask, isLoading, regions, answers } = useQueues();
  const isByRegion = grouping === 'region';
  return (
    <PageContainer
      title="Queueing History"
      onBack={goBack}
      pageBackgroundColor={colors.white}
      bottom={
        <View style={styles.controls}>
          <PeriodSelector date={date} dateConfirm={(day) => setDate(_getTanggal(day))} />
          <View style={styles.shift}>
            <Text style={styles.label}>{'Shift '}</Text>
            <StyledButton
              aria-label={`Shift ${shift}`}
              hitSlop={8}
              onPress={() => {
                shield(); // the button does the opposite now
                // The button shows the current shift and not the one a press leads to: at "1" a
                // press gives "2".
                setShift(shift === '1' ? '2' : '1');
              }}
              style={[styles.pill, styles.red]}
            >
              <Text style={styles.choice}>{shift}</Text>
            </StyledButton>
          </View>
          <StyledButton
            hitSlop={8}
            onPress={() => {
              shield(); // as above
              // Here too the text names the grouping in use: "BY REGION" is shown while the rows
              // are grouped by region, and a press changes to "BY GL".
              setGrouping(isByRegion ? 'pengawas' : 'region');
            }}
            style={[styles.pill, styles.grouping]}
          >
            <Text style={styles.choice}>{isByRegion ? 'BY REGION' : 'BY GL'}</Text>
          </StyledButton>
          <SiteButtons
            sites={sites}
            selectedSite={selectedSite}
            onPress={({ name, apiUrl }) => {
              setSelectedSite(name);
              // Date and shift are those of the render the button belongs to. The site's name set
              // just above isn't in the state yet, which is why the public name is read from the
              // pressed site.
              ask({ date, shift, publicName: apiUrl?.publicName ?? '' });
            }}
          />
        </View>
      }
    >
      <QueueContent regions={regions} answers={answers} grouping={grouping} />
      <LoadingModal isVisible={isLoading} text="fetching data" onClose={goBack} />
    </PageContainer>
  );
}

/**
 * In a list of styles the later one wins: red and grouping come after pill, so the shift's button
 * is red and not blue, and the grouping's is at least 100 wide and not 32.
 */
const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 10,
    maxWidth: 358, // the site stands under the others, on a wide window too
    paddingVertical: 12,
  },
  shift: { flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 13, color: greys.text },
  pill: {
    minWidth: 32,
    minHeight: 32,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: colors.azureBlue,
  },
  grouping: { minWidth: 100 }, // as wide with either text: nothing moves under the finger
  red: { backgroundColor: 'red' },
  choice: { fontSize: 13, fontWeight: 'bold', color: colors.white },
});
