/*
 * Lists the goods requests that fetchRkbApprovals gives for the user's nrp and the public name,
 * one card each. The Detail button opens DetailRkb with the id and level of that row, and the page
 * behind it fetches the request itself. The list loads again when the user comes back to it.
 */
import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, LabelledValue, LoadingIndicator, StyledButton, Text, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { publicNameOf } from '@/context/useSites';
import { fetchRkbApprovals, type RkbListItem } from '@/services/approval/goodsRequests';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { describeFailure } from '@/utils/failure';
import { textOf } from '@/utils/reply';
import { OlderApprovalCards } from './ApprovalCards';
import { RkbBadge } from './RkbBadge';

/** The goods requests whose items the user decides. */
export default function ListRkbScreen() {
  const { goBack, navigate } = useStack();
  const nrp = useApp(({ userData }) => userData.nrp);
  const publicName = useApp(publicNameOf);
  // A change of public name or nrp loads the list again. The loading indicator stands in for the
  // rows only while isLoading holds; after that the empty list is left to OlderApprovalCards.
  const { data, isLoading } = useLoad(() => fetchRkbApprovals(publicName, nrp), [publicName, nrp], {
    reloadsOnReturn: 'aloud', // from a request that may be decided by now
    // A failure goes to the console only; no alert is raised from here.
    onFailure: (failure) => console.error('Error fetching RKB approvals:', describeFailure(failure)),
  });

  // Kept the same between drawings so that the memo on RequestCard can hold, although renderItem
  // below is a new function each time. Only id and level travel to the page. The level must go
  // along, because the decision page sends it back with the approval.
  const openDetail = useCallback(({ id, level }: RkbListItem) => navigate('DetailRkb', { id, level }), [navigate]);
  return (
    <OlderApprovalCards
      title="List RKB"
      ke="Home"
      onKeyPress={goBack}
      data={data}
      renderItem={({ item }) => <RequestCard request={item} onDetail={openDetail} />}
      ListEmptyComponent={isLoading ? LoadingIndicator : undefined}
    />
  );
}

/**
 * onDetail takes the whole request, so one function serves all cards and none needs a closure of
 * its own from the list.
 */
type CardProps = { request: RkbListItem; onDetail: (request: RkbListItem) => void };

/**
 * The date field is cut at its first space, so a text of the form "date time" shows "date" alone.
 * A text without a space is shown whole, and an empty one stays empty, since split then gives a
 * single empty piece.
 */
const RequestCard = memo(({ request, onDetail }: CardProps) => (
  <Card style={styles.card}>
    <RkbBadge text={textOf(request.status)} />
    <Text role="heading" aria-level={2} style={styles.number}>
      {textOf(request.no)}
    </Text>
    <View style={styles.values}>
      <LabelledValue label="Tanggal Pengajuan :" value={textOf(request.tanggal_pengajuan).split(' ')[0]} />
      <LabelledValue label="NRP Pengajuan:" value={request.nrp_pengajuan} />
      <LabelledValue label="Nama Pengajuan :" value={request.nama_pengajuan} />
      <LabelledValue label="Posisi Pengajuan :" value={request.posisi_pengajuan} />
    </View>
    <StyledButton onPress={() => onDetail(request)} style={styles.button}>
      <Text style={styles.label}>Detail</Text>
    </StyledButton>
  </Card>
));

const styles = StyleSheet.create({
  card: { gap: 10 },
  number: {
    fontSize: 16,
    fontWeight: '700',
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: greys.title,
  },
  values: { gap: 4 },
  button: { minHeight: 48, marginTop: 4, borderRadius: 12, backgroundColor: tailwindColors.red600 },
  label: { fontSize: 15, fontWeight: '600', color: colors.white },
});
