/*
 * Loads one goods request by the id in the route and draws a card for each entry in the reply.
 * Requests is mounted only once a first entry is there; it takes its starting decisions from that
 * entry's items and hands them, with their setter, to Barang. Saving sends the whole list of
 * decisions in one update, and success leaves for Home. Until there is an entry, the page shows
 * the way back, the heading and the state of the load.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BackRow,
  Card,
  ErrorData,
  Icon,
  LoadedContent,
  ScrollingPage,
  Text,
  useLoad,
  useSending,
} from '@/components/kit';
import { useApp } from '@/context';
import { type PageProps, useStack } from '@/context/navigation';
import { publicNameOf } from '@/context/useSites';
import { fetchRkbRequest, type RkbRequest, sendRkbApproval } from '@/services/approval/goodsRequests';
import { RequestFailure } from '@/services/http';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { describeFailure, failureText } from '@/utils/failure';
import { textOf } from '@/utils/reply';
import { RkbBadge } from '../RkbBadge';
import { Barang } from './Barang';
import { firstDecisions } from './decisions';

type Params = NonNullable<PageProps<'DetailRkb'>['route']['params']>;

/** One goods request, whose items the user decides as the approver that the list has named. */
export function DetailRkbScreen({ route }: PageProps<'DetailRkb'>) {
  // The route may carry no params, so the fallback keeps both fields defined for the fetch and for
  // the spread into Requests.
  const params: Params = route.params ?? { id: '', level: '' };
  const publicName = useApp(publicNameOf);
  // Goes to useLoad as reloadsWhenLate and to useSending as subject, so the two must keep the same
  // wording. With id 7 it is "goods request 7".
  const subject = `goods request ${params.id}`;
  const loaded = useLoad(() => fetchRkbRequest(publicName, params.id), [publicName, params.id], {
    onFailure: (failure) => console.error('error', describeFailure(failure)),
    reloadsWhenLate: subject,
  });
  // A load that is under way or has failed counts as empty, even if data still holds an earlier
  // reply. Requests is then unmounted, and its decisions start afresh from the new items when it
  // comes back.
  const [first, ...others] = loaded.isLoading || loaded.hasFailed ? [] : (loaded.data ?? []);
  return (
    <ScrollingPage contentContainerStyle={styles.page}>
      {first ? (
        <Requests requests={[first, ...others]} subject={subject} {...params} />
      ) : (
        <>
          <Back />
          <Heading />
          <LoadedContent {...loaded}>
            <ErrorData message="No data" onRetry={loaded.load} />
          </LoadedContent>
        </>
      )}
    </ScrollingPage>
  );
}

function Back() {
  const { replace } = useStack();
  // Names the list outright instead of stepping back, so it leads there from wherever the page was
  // opened.
  return <BackRow label="Back" color={greys.title} onPress={() => replace('ListRkb')} />;
}

const Heading = () => (
  <View style={styles.heading}>
    <Icon name="file-document-outline" size={36} color={colors.primary} />
    <Text role="heading" aria-level={1} style={styles.title}>
      {'PERMOHONAN \nPERSETUJUAN RENCANA KEBUTUHAN BARANG'}
    </Text>
  </View>
);

/**
 * The tuple promises at least one request, which is why requests[0] can be read below without a
 * check.
 */
type RequestsProps = Params & { requests: [RkbRequest, ...RkbRequest[]]; subject: string };

/** What the service itself has said is told apart from a lost connection. */
const describeRefusal = (failure: unknown) =>
  failure instanceof RequestFailure && failure.status
    ? `Error: HTTP error! status: ${failure.message}`
    : describeFailure(failure);

/** There is one as a rule. All share the decisions, which begin with those on the first one's items. */
function Requests({ requests, subject, id, level }: RequestsProps) {
  const { replace } = useStack();
  const publicName = useApp(publicNameOf);
  const { nama, nrp, posisi } = useApp(({ userInfo }) => userInfo || {});
  // The function form runs on the first drawing only. That matters because firstDecisions gives
  // out random ids, which would otherwise be made anew on every drawing. Items of any further
  // request have no entry at the start.
  const [decisions, setDecisions] = useState(() => firstDecisions(requests[0].data_items));
  const { isSending, isUnderway, send } = useSending({ subject });

  function handleApprove() {
    // The id and level come from the route, not from the loaded request. The decisions go as they
    // stand, so an item nobody has touched is sent as "Pending" with the reason "-".
    const update = { id, level, nama_appv: nama, nrp_appv: nrp, posisi_appv: posisi, data_items: decisions };
    void send(() => sendRkbApproval(publicName, update), {
      success: () => ['Sukses', 'Berhasil approve rkb'],
      onOk: () => replace('Home'),
      failure(cause) {
        // The log and the user get different words: describeRefusal writes the console line, while
        // failureText makes the message under "Oops!".
        console.error('Error approving data:', describeRefusal(cause));
        return ['Oops!', failureText(cause)];
      },
      onFailure() {}, // here, all choices are there to be saved again
    });
  }
  // The cards share one handler and one sending state, so saving from any of them sends the
  // decisions of all and marks all as sending.
  return requests.map((request, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they stay where they are
    <Card key={position} style={styles.card}>
      <View style={styles.top}>
        <View style={styles.back}>
          <Back />
        </View>
        <View>
          <RkbBadge text={`Site ${textOf(request.site)}`} />
        </View>
      </View>
      <Heading />
      <View>
        <Text style={styles.section}>Informasi Pengajuan</Text>
        <Text style={styles.name}>{textOf(request.nama)}</Text>
        <Text style={styles.text}>{textOf(request.posisi)}</Text>
        <Text style={styles.text}>{`| Departement ${textOf(request.dept)}`}</Text>
      </View>
      <View>
        <Text style={styles.section}>Tanggal Pengajuan</Text>
        <Text style={styles.text}>{textOf(request.tanggal)}</Text>
      </View>
      <Barang
        items={request.data_items}
        level={level}
        decisions={decisions}
        setDecisions={setDecisions}
        isSending={isSending}
        isUnderway={isUnderway}
        onSave={handleApprove}
      />
    </Card>
  ));
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 12, padding: 12, backgroundColor: greys.page },
  card: { padding: 12 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  back: { flexShrink: 1, marginLeft: -16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, fontSize: 15, lineHeight: 21, fontWeight: '700', color: greys.title },
  section: { marginBottom: 2, fontSize: 13, fontWeight: '600', color: greys.label },
  name: { fontSize: 15, fontWeight: '600', color: greys.title },
  text: { fontSize: 13, color: greys.text },
});
