/*
 * Lets the user pick a period and a pit, and shows the gain and loss of the report that comes
 * back. The Load button asks for ALL_PITS, a chip for its own pit. useGainLoss holds the question
 * and the report; the screen itself keeps just the site and the base of the hours.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  Divider,
  LoadingModal,
  PageContainer,
  PeriodRow,
  ScrollView,
  SegmentedControl,
  ShownDays,
} from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { siteNameOf } from '@/context/useSites';
import { colors } from '@/theme/colors';
import { CalculateGain } from './CalculateGain';
import { PitChips } from './PitChips';
import { ALL_PITS, useGainLoss } from './useGainLoss';

/**
 * The order matters: place 0 stands for hmBase being true.
 */
const bases = ['BASE ON HM OPR', 'BASE ON WH'];

/** What kept the loaders from their plan. */
export function WaterfallScreen() {
  const { goBack } = useStack();
  // Keeps the site of the first render, so the heading doesn't change if the app's site does while
  // the screen is open.
  const [jobsite] = useState(useApp(siteNameOf));
  // Not part of what is asked: a switch analyses the same report anew, without another request
  // from here.
  const [hmBase, setHmBase] = useState(true);
  const { asked, report, pits, isLoading, ask, picked } = useGainLoss();
  return (
    <PageContainer title="Gain & Loss" subtitle="Overburden Gain & Loss Analysis" onBack={goBack}>
      <PeriodRow
        {...picked}
        pickedColor="#F8EFBA"
        label="Load"
        color={colors.kw7orange}
        onPress={() => ask({ pit: ALL_PITS })}
      />
      {pits && <PitChips pits={pits} selected={asked?.pit} onPress={(pit) => ask({ pit })} />}
      <Divider />
      {report && report.fleet.main.mohh > 0 && (
        <ScrollView contentContainerStyle={styles.report}>
          <SegmentedControl
            options={bases}
            selectedIndex={hmBase ? 0 : 1}
            onValueChange={(place) => setHmBase(place === 0)}
            borderRadius={24}
            activeColor="#1e90ff"
            borderColor="#1e90ff"
          />
          <ShownDays asked={asked} picked={picked} />
          <CalculateGain data={report} hmBase={hmBase} jobsite={jobsite} />
        </ScrollView>
      )}
      <LoadingModal isVisible={isLoading} text="fetching data" onClose={goBack} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  report: { gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
});
