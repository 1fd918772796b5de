/*
 * Lists the inductions of one employee and opens a single record over the list. Two loads work
 * together: the first depends on the employee and the site's API, the second on the chosen row.
 * Pressing Detail stores the row, which both opens the overlay and starts the second load; closing
 * clears it again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FabButton, Icon, List, LoadedContent, NoHistory, PageContainer, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { publicApiOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { fetchInductionDetail, fetchInductions, type InduksiHistoryRow } from '@/services/hse/induction';
import { colors } from '@/theme/colors';
import { InductionDetail } from './InductionDetail';
import { InductionRow } from './InductionRow';

/**
 * It stands outside the component, so both loads share one function that stays the same between
 * renders.
 */
const onFailure = () => alert('something went wrong');

/** The inductions of the signed-in employee, each with its record, and the way to a new one. */
export function InduksiHistoryScreen() {
  const { navigate } = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const siteApi = useApp(publicApiOf);
  const inductions = useLoad(() => fetchInductions(nrp, siteApi), [nrp, siteApi], {
    reloadsOnReturn: 'anew',
    onFailure,
  });

  // undefined means that no record is open. The overlay's visibility is derived from this, so
  // there is no second flag to keep in step.
  const [chosen, setChosen] = useState<InduksiHistoryRow>();
  // Without a chosen row this resolves to undefined and sends no request. async makes that case a
  // promise as well.
  const detail = useLoad(async () => chosen && fetchInductionDetail(chosen.id_stin, siteApi), [chosen, siteApi], {
    onFailure,
  });

  return (
    <PageContainer title="Induction History" subtitle="Your induction history records" onBack={() => navigate('Home')}>
      <View style={styles.body}>
        <LoadedContent {...inductions}>
          <List
            data={inductions.data}
            renderItem={({ item }) => <InductionRow induction={item} onDetail={setChosen} />}
            keyExtractor={(_, position) => String(position)}
            ListEmptyComponent={NoHistory}
            contentContainerStyle={styles.rows}
          />
        </LoadedContent>
        <FabButton aria-label="Buat induksi" onPress={() => navigate('Induksi')}>
          <Icon name="plus" size={28} color={colors.white} />
        </FabButton>
      </View>
      <InductionDetail visible={chosen !== undefined} detail={detail.data} onClose={() => setChosen(undefined)} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  rows: { flexGrow: 1, gap: 12, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 96 }, // the last row can be scrolled clear of the button
});
