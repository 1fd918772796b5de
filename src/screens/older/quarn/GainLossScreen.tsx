/*
 * Lets the user choose days and a pit and says whether the report found any production. Picked
 * dates wait in the period row until "Load" or a pit chip calls `ask`, and the new `asked` then
 * triggers the loading. "Load" asks for all pits together, a chip for one.
 */
import { StyleSheet } from 'react-native';
import { BackArrowPage, PeriodRow, Text, useAskedPeriod, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { publicApiOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { PitChips } from '@/screens/quarn/gainloss/PitChips';
import { getFleetGainLoss, getOlderPits } from '@/services/older/gainLoss';
import { _getTanggal, dayBefore } from '@/utils/date';

/**
 * The period that the page begins with, one single day, and also the one that the pits are looked
 * up for.
 */
function lastNight() {
  const yesterday = dayBefore(_getTanggal(new Date()));
  return { start: yesterday, end: yesterday, pit: '' };
}

/** An older form of the page in `gainloss`, without its chart. It asks for a report only when told to. */
export default function GainLossScreen() {
  const { navigate } = useStack();
  const siteApi = useApp(publicApiOf);
  const { asked, ask, picked } = useAskedPeriod(lastNight);
  // Depends on the site alone. Choosing other days does not fetch the pits again.
  const pits = useLoad(() => getOlderPits(lastNight(), siteApi), [siteApi], {
    onFailure: () => alert('Failed to get pit data!!'),
  });
  // Without a pit the loader answers undefined and sends no request. The pit is stored beside the
  // report it belongs to, so with the old report kept in view, the marked chip matches what is
  // shown and not what is still loading.
  const { data } = useLoad(
    async () => (asked.pit ? { pit: asked.pit, ...(await getFleetGainLoss(asked, siteApi)) } : undefined),
    [asked, siteApi],
    { keepsInView: true, onFailure: () => alert('Failed to get Gain Loss!!') },
  );
  return (
    <BackArrowPage title="Waterfall Analysise" onKeyPress={navigate}>
      <PeriodRow {...picked} label="Load" onPress={() => ask({ pit: 'all' })} />
      {pits.data && <PitChips pits={[...pits.data, 'all']} selected={data?.pit} onPress={(pit) => ask({ pit })} />}
      <Text style={styles.body}>{data && data.main.produksi > 0 ? 'CHART' : 'NO DATA'}</Text>
    </BackArrowPage>
  );
}

const styles = StyleSheet.create({ body: { padding: 24, textAlign: 'center' } });
