/*
 * Lists the breakdowns of the operator's current unit and opens a dialog for reporting a new one.
 * The list follows the unit in the store, and the same load serves the first showing, pulling down
 * and the dialog's onSubmit. Without a unit there is neither a request nor a report button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyData, FabButton, Icon, List, LoadedContent, NoData, PageContainer, useLoad } from '@/components/kit';
import { ReportBreakdownDialog } from '@/components/repair/ReportBreakdownDialog';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alertFailure } from '@/platform/alerts';
import { fetchBreakdowns } from '@/services/operation/breakdown';
import { colors } from '@/theme/colors';
import { BreakdownRow } from './BreakdownRow';

/** The breakdowns of the unit that the operator runs, and the way to ask for a repair. */
export function BreakdownScreen() {
  const { navigate } = useStack();
  const unit = useApp((app) => app.oprData.unit);
  // No unit gives null, not an empty list, and the two look different below: null shows the text
  // "No Breakdown History", while an empty list shows NoData inside a list that can still be
  // pulled to refresh.
  const breakdowns = useLoad(async () => (unit ? fetchBreakdowns(unit) : null), [unit], {
    onFailure: alertFailure,
    reloadsWhenLate: true,
  });
  const { data, isRefreshing, load } = breakdowns;
  const [isReporting, setIsReporting] = useState(false);
  return (
    <PageContainer title="Breakdown History" onBack={() => navigate('Home')}>
      <View style={styles.body}>
        <LoadedContent {...breakdowns}>
          {data ? (
            <List
              data={data}
              renderItem={({ item }) => <BreakdownRow breakdown={item} />}
              ListEmptyComponent={NoData}
              refreshing={isRefreshing}
              onRefresh={load}
              contentContainerStyle={styles.rows}
            />
          ) : (
            <EmptyData icon="history" text="No Breakdown History" />
          )}
        </LoadedContent>
        {unit && (
          <FabButton color={colors.primary} aria-label="Minta Perbaikan" onPress={() => setIsReporting(true)}>
            <Icon name="pencil" size={24} color={colors.white} />
          </FabButton>
        )}
      </View>
      <ReportBreakdownDialog
        reportBreakdownDialogVisible={isReporting}
        hideReportBreakdownDialog={() => setIsReporting(false)}
        onSubmit={load}
      />
    </PageContainer>
  );
}

/**
 * flexGrow lets the content fill the height of the list even when there are no rows, so NoData has
 * the whole area to itself.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  rows: { flexGrow: 1, paddingBottom: 90 }, // the last breakdown can be scrolled clear of the button
});
