/*
 * Puts the period picker above the site cards and connects both to useClosingRates, which holds
 * the picked days, the asked period and the results. Picking and asking are separate: the Reload
 * button calls ask.
 */
import { StyleSheet } from 'react-native';
import { PageContainer, PeriodRow, ScrollView, ShownDays } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { HazardClosingRate } from './HazardClosingRate';
import { useClosingRates } from './useClosingRates';

/** How many of the dangers that people have reported have been removed, and what they are about. */
export function SapClosingRate() {
  const { navigate } = useStack();
  const { main, asked, ask, picked } = useClosingRates();
  // ask is wrapped so that the press event doesn't reach it as an argument. ShownDays gets the
  // asked period once there is at least one result, and undefined until then.
  return (
    <PageContainer title="Hazard Identification" pageBackgroundColor={colors.white} onBack={() => navigate('Home')}>
      <PeriodRow
        {...picked}
        joint="To"
        boxColor={greys.line}
        pickedColor={greys.line}
        label="Reload"
        onPress={() => ask()}
      />
      <ShownDays asked={main.length ? asked : undefined} picked={picked} />
      <ScrollView contentContainerStyle={styles.content}>
        <HazardClosingRate main={main} />
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 300 } });
