/*
 * Loads the rows that wait for the user under one kind of batch approval and puts them in the
 * frame that the kind asks for. Rows that have arrived go to Decisions, along with the way out;
 * this component keeps no answers itself. Without rows, the same frame shows the state of the load
 * or that there is no data.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow, LoadedContent, NoData, PageContainer, TopBar, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import type { PageProps } from '@/context/navigation';
import { useLeaving } from '@/context/useLeaving';
import { alert } from '@/platform/alerts';
import { fetchWaiting } from '@/services/approval/batch';
import { greys } from '@/theme/greys';
import type { Reply } from '@/utils/reply';
import type { BatchKind } from './batch';
import { Decisions } from './Decisions';

type Props = {
  kind: BatchKind;
  route: PageProps<'Approval'>['route'];
  /** The cell of a row that the kind leaves to its page. The same from drawing to drawing. */
  drawCell?: (row: Reply) => ReactNode;
  /** Stands in the place of the rows. */
  instead?: ReactNode;
};

/** What waits for the user's decision, row by row, and the button that sends all of it at once. */
export function BatchApproval({ kind, route, drawCell, instead }: Props) {
  const { bottom } = useSafeAreaInsets();
  const nrp = useApp(({ userData }) => userData.nrp);
  const leave = useLeaving(route.params?.goHome, kind.leadsHome);
  // The kind is a dependency, so it has to be the same object from drawing to drawing.
  const waiting = useLoad(() => fetchWaiting(kind.list, nrp), [kind, nrp], {
    onFailure: () => alert('Something wrong !!'),
    reloadsWhenLate: kind.send,
  });
  // Undefined during a load and after a failure, even if earlier rows are still in waiting.data,
  // so that nobody decides on rows that are out of date.
  const rows = waiting.isLoading || waiting.hasFailed ? undefined : waiting.data;

  // This header has two places. Without rows it stands above the content; with rows it is handed
  // to Decisions instead, so it is never drawn twice. For other kinds the value is false, which is
  // turned into undefined for the prop.
  const oldest = kind.header === 'oldest' && (
    <BackArrow onKeyPress={leave} ke="Home" title={kind.title} icon="book-outline" />
  );
  const content = (
    <View style={styles.content}>
      {!rows?.length && oldest}
      <LoadedContent {...waiting}>
        {rows?.length ? (
          <Decisions
            kind={kind}
            rows={rows}
            onLeave={leave}
            drawCell={drawCell}
            header={oldest || undefined}
            instead={instead}
          />
        ) : (
          <NoData />
        )}
      </LoadedContent>
    </View>
  );
  // A kind without a header gets its title and back button from PageContainer. The other two kinds
  // of page are framed by hand below, which is why the bottom inset is added there.
  if (!kind.header)
    return (
      <PageContainer title={kind.title} onBack={leave}>
        {content}
      </PageContainer>
    );
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      {kind.header === 'bar' && <TopBar title={kind.title} onBack={leave} />}
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: greys.page },
  content: { flex: 1 },
});
