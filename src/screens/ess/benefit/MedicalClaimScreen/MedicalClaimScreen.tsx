/*
 * Shows two lists under one header and switches between them by tab: the claim history, and the
 * paged cashless treatments. Both hooks run whichever tab is open, but the treatments are told
 * whether theirs is, and hold back their first request until then. The claims also bring the
 * receipts still waiting, which decide whether a banner heads the list and where the button at the
 * foot leads.
 */
import { useState } from 'react';
import { type ListRenderItem, StyleSheet, View } from 'react-native';
import { EmptyData, FootButton, List, LoadedContent, PageContainer, PagedList } from '@/components/kit';
import { useStack } from '@/context/navigation';
import type { MedicalClaimHistoryItem } from '@/services/ess/claims';
import type { RawatJalanItem } from '@/services/ess/treatments';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { EmptyState } from './EmptyState';
import { MedicalClaimCard } from './MedicalClaimCard';
import { RawatJalanCard } from './RawatJalanCard';
import { StagingBanner } from './StagingBanner';
import { TabSwitcher } from './TabSwitcher';
import { useClaims } from './useClaims';
import { useTreatments } from './useTreatments';

/**
 * `as const` keeps the keys as literals, from which the type of the active tab is derived. A key
 * added here is accepted there at once.
 */
const tabs = [
  { key: 'claim', label: 'Claim' },
  { key: 'rawatJalan', label: 'Cashless' },
] as const;

// Nothing else tells two records apart for certain: a patient may be treated twice on a day.
const keyOf = ({ id }: { id: string }, position: number) => `${id} ${position}`;
/**
 * Kept outside the component so that the function stays the same between renders and the list has
 * no cause to draw its rows again.
 */
const renderClaim: ListRenderItem<MedicalClaimHistoryItem> = ({ item }) => <MedicalClaimCard item={item} />;
/**
 * No `onPress` is passed here or above, so the cards of both lists are there to read only.
 */
const renderTreatment: ListRenderItem<RawatJalanItem> = ({ item }) => <RawatJalanCard item={item} />;

/** The employee's medical claims with the way to a new one, and the treatments that were paid without cash. */
export function MedicalClaimScreen() {
  const { navigate, goBack } = useStack();
  const [activeTab, setActiveTab] = useState<(typeof tabs)[number]['key']>('claim');
  const isCashless = activeTab === 'rawatJalan';
  const claims = useClaims();
  // Called on both tabs, as hooks can't be called conditionally. The flag tells it when to begin.
  const treatments = useTreatments(isCashless);

  // Until the claims are there both lists are empty, so the subtitle counts 0 and no banner is
  // made.
  const { stagingClaims = [], claimHistories = [] } = claims.data ?? {};
  // A total counts only once its load has succeeded; while loading, after a failure or without a
  // total it is 0.
  const totalData = (!treatments.isLoading && !treatments.hasFailed && treatments.total) || 0;
  // Shared by the banner and the foot button. While receipts are waiting, the button leads to them
  // too, and to an empty entry form only when there are none.
  const openStaging = () => navigate('MedicalStaging');
  const renderStagingBanner = () =>
    stagingClaims.length > 0 ? <StagingBanner count={stagingClaims.length} onPress={openStaging} /> : undefined;

  return (
    <PageContainer
      title="Claim History"
      subtitle={isCashless ? `${totalData} data cashless` : `${claimHistories.length} riwayat klaim`}
      onBack={goBack}
      safeAreaBackgroundColor={isCashless ? greys.page : colors.white}
      bottom={
        <View style={styles.tabs}>
          <TabSwitcher tabs={tabs} activeTab={activeTab} onTabChange={setActiveTab} />
        </View>
      }
    >
      <LoadedContent {...claims}>
        {isCashless ? (
          <LoadedContent {...treatments} load={treatments.reload}>
            <PagedList
              list={treatments}
              onRefresh={treatments.reload}
              keyExtractor={keyOf}
              renderItem={renderTreatment}
              ListEmptyComponent={<EmptyData text="Belum ada data cashless" />}
              contentContainerStyle={styles.cards}
            />
          </LoadedContent>
        ) : (
          <>
            <List
              data={claimHistories}
              refreshing={claims.isRefreshing}
              onRefresh={claims.load}
              keyExtractor={keyOf}
              renderItem={renderClaim}
              ListHeaderComponent={renderStagingBanner()}
              ListEmptyComponent={EmptyState}
              contentContainerStyle={styles.cards}
            />
            <FootButton
              label="AJUKAN CLAIM"
              onPress={() => (stagingClaims.length > 0 ? openStaging() : navigate('MedicalEntry'))}
            />
          </>
        )}
      </LoadedContent>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingTop: 16, paddingBottom: 12 },
  cards: { flexGrow: 1, gap: 12, padding: 16 },
});
