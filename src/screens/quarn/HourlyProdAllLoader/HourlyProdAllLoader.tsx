/*
 * Shows one day of fleet production and, at the press of a button, the excavators behind it. A
 * picked day becomes a new `asked` object, which starts the fleet requests, and their result
 * starts the excavator request. The excavators are therefore requested without waiting for the
 * button, which only decides whether their list is passed on. The fleet chart and the button go in
 * as the head of that list, so an empty list still shows them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyData, LoadingModal, PageContainer, PeriodRow, StyledButton, Text, useLoad } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import {
  fetchFleetProduction,
  fetchLoaderProduction,
  type LoaderHourlyProduction,
} from '@/services/quarn/fleetProduction';
import { colors } from '@/theme/colors';
import { _getTanggal, dayBefore } from '@/utils/date';
import { HrlyProductionChart } from './HrlyProductionChart';
import { LoaderProductionChart } from './LoaderProductionChart';

/**
 * Shared, because `LoaderProductionChart` compares its list by identity. A new `[]` on each render
 * would count there as another list and set its state again.
 */
const none: LoaderHourlyProduction[] = [];
const onFailure = () => alert('NO DATA!!');

/** The production of the whole fleet on one day, and of each excavator. */
export function HourlyProdAllLoader() {
  const { goBack } = useStack();
  // The page begins with yesterday. The object around the day gives each request its own identity,
  // so confirming the same day again also loads again.
  const [asked, setAsked] = useState(() => ({ day: dayBefore(_getTanggal(new Date())) }));
  const [areLoadersShown, setAreLoadersShown] = useState(false);

  // One request after the other: both shifts count together or not at all, and the excavators follow them.
  const fleet = useLoad(
    async () => ({
      day: asked.day,
      hourlyProd: await fetchFleetProduction(asked.day, '1'),
      hourlyProd2: await fetchFleetProduction(asked.day, '2'),
    }),
    [asked],
    { onFailure },
  );
  // Without fleet data this ends at once and requests nothing. The day is taken from the fleet's
  // answer and not from `asked`, so that the excavators belong to the chart above them.
  const loaders = useLoad(async () => fleet.data && fetchLoaderProduction(fleet.data.day), [fleet.data], { onFailure });

  const ask = (day: string) => {
    // Another day begins with its excavators hidden.
    setAreLoadersShown(false);
    setAsked({ day });
  };
  return (
    <PageContainer
      title="Hourly Production"
      subtitle="Overburden Production Monitor"
      onBack={goBack}
      pageBackgroundColor={colors.white}
    >
      <PeriodRow beginDate={asked.day} beginDateConfirm={ask} boxColor={colors.kw7orange} />
      {fleet.data ? (
        <LoaderProductionChart
          prod_all={(areLoadersShown && loaders.data) || none}
          ListHeaderComponent={
            <View style={styles.fleet}>
              <HrlyProductionChart {...fleet.data} />
              <StyledButton
                rippleColor={colors.almostTransparentBlack}
                onPress={() => setAreLoadersShown(!areLoadersShown)}
                style={styles.toggle}
              >
                <Text style={styles.toggleText}>{areLoadersShown ? 'Hide Loaders' : 'Show Loaders'}</Text>
              </StyledButton>
            </View>
          }
          contentContainerStyle={styles.content}
        />
      ) : (
        <EmptyData text="NO DATA" />
      )}
      <LoadingModal isVisible={fleet.isLoading || loaders.isLoading} text="Loading.." onClose={goBack} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 300 },
  fleet: { gap: 12, paddingVertical: 8, paddingHorizontal: 16 },
  toggle: { alignSelf: 'center', minHeight: 48, paddingHorizontal: 24, borderWidth: 1, borderRadius: 24 },
  toggleText: { fontSize: 14, fontWeight: '600', color: colors.black },
});
