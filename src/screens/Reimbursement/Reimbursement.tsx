/*
 * Lists the employee's own reimbursement requests as cards, with a button for a new one. The
 * employee number and the organization come from the app's context and drive the load; its result
 * goes to CardList, which draws the cards or a text in their place.
 */
import { type ListRenderItem, StyleSheet } from 'react-native';
import { CardList, PageContainer, Text, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { resolveOrganizationIdFromContext } from '@/context/organization';
import {
  fetchMyReimbursements,
  type ReimbursementRequest,
  setReimbursementOrganizationId,
} from '@/services/ess/reimbursement';
import { colors } from '@/theme/colors';
import { describeFailure } from '@/utils/failure';
import { FloatingCreateButton } from './FloatingCreateButton';
import { ReimbursementCard } from './ReimbursementCard';

/**
 * Defined outside the component, so the list gets the same function on each drawing.
 */
const renderRequest: ListRenderItem<ReimbursementRequest> = ({ item }) => <ReimbursementCard data={item} />;
const Failure = () => <Text style={styles.failure}>Gagal memuat data reimbursement</Text>;

/** What the employee has asked to be paid back, and the way to ask for more. */
export function Reimbursement() {
  const { navigate } = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const organizationId = useApp(resolveOrganizationIdFromContext);

  /** Nothing after a failure: an old list would hide what has just been sent, and it would be sent again. */
  async function loadRequests() {
    // Without an employee number there is nothing to ask for. The empty list counts as loaded, so
    // no failure is shown.
    if (!nrp) return [];
    // Has to come before the fetch, which is not given the organization as an argument.
    setReimbursementOrganizationId(organizationId);
    try {
      return (await fetchMyReimbursements(nrp, nrp, { perPage: 50 })).data;
    } catch (failure) {
      // The error ends here and the function returns undefined. That is what tells a failure from
      // an employee without requests: undefined selects the Failure text below, while an empty
      // array leaves the list's own one.
      console.error('fetch reimbursement error', describeFailure(failure));
    }
  }
  const requests = useLoad(loadRequests, [nrp, organizationId], { reloadsOnReturn: 'quietly' });

  return (
    <PageContainer
      title="Request Reimbursement"
      subtitle="Daftar pengajuan reimbursement saya"
      onBack={() => navigate('Home')}
    >
      <CardList loaded={requests} renderItem={renderRequest} empty={requests.data ? undefined : Failure} />
      <FloatingCreateButton />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  failure: { marginTop: 24, fontSize: 14, textAlign: 'center', color: colors.red },
});
