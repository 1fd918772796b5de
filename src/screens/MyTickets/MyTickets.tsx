/*
 * Loads the employee's tickets, turns them into rows under headings and lists them. A press on a
 * row goes through open, which either puts a feedback ticket into state for the sheet or moves on
 * to the chat page. The tickets are loaded again on a pull, on closing the sheet and on returning
 * to the page.
 */
import { useCallback, useMemo, useState } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';
import { EmptyData, List, PageContainer, useLoad, Waiting } from '@/components/kit';
import { appStore, useApp } from '@/context';
import { helpDeskRoot } from '@/context/helpDeskRoot';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { fetchAllMyHelpdeskTickets, mapHelpdeskTicketToUiTicket, type UiTicket } from '@/services/helpCenter/tickets';
import { reasonText } from '@/utils/failure';
import { FeedbackModal } from './FeedbackModal';
import { type Row, toRows } from './rows';
import { SectionRow } from './SectionRow';
import { TicketRow } from './TicketRow';

const alertFailure = (failure: unknown) =>
  alert('Gagal memuat tiket', reasonText(failure, 'Terjadi kesalahan saat memuat tiket Anda.'));

/** All that the employee has written to the help desk: problems open their chat, feedback shows its reply. */
export function MyTickets() {
  const { navigate, goBack } = useStack();
  const nrp = useApp(({ userData }) => userData.nrp);
  const [feedback, setFeedback] = useState<UiTicket>();
  // Set during a pull alone, so the list's own spinner does not turn for loads that the user did
  // not ask for.
  const [isPulled, setIsPulled] = useState(false);

  // Without an nrp the list is empty and no request is made.
  const { data, isLoading, load } = useLoad(
    async () => (nrp ? (await fetchAllMyHelpdeskTickets(helpDeskRoot(), nrp)).map(mapHelpdeskTicketToUiTicket) : []),
    [nrp],
    { onFailure: alertFailure, reloadsOnReturn: 'aloud' },
  );
  // toRows builds new objects on each call; the memo spares the list that work when just the sheet
  // or the spinner changes.
  const rows = useMemo(() => toRows(data ?? []), [data]);

  async function refresh() {
    setIsPulled(true);
    await load();
    setIsPulled(false);
  }

  // Loading again fetches the highlight anew, so a row that was green can lose its colour.
  function closeFeedback() {
    setFeedback(undefined);
    void load(); // it has been read by now
  }

  // Kept from drawing to drawing, as the rows are.
  const open = useCallback(
    (ticket: UiTicket) => {
      if (ticket.ticketType === 'feedback') return setFeedback(ticket);
      // The name is read from the store at the moment of the press, so open needs no subscription
      // to it and depends on navigate alone.
      navigate('TicketChat', {
        title: ticket.title,
        status: ticket.statusLabel,
        department: ticket.department,
        userName: appStore.getState().userData.nama || 'Pengguna',
        ticket: ticket.rawTicket,
      });
    },
    [navigate],
  );
  // Only heading rows carry a title of their own; a ticket's title lies inside item.ticket. The
  // first heading, at index 0, gets no gap above it.
  const renderRow = useCallback<ListRenderItem<Row>>(
    ({ item, index }) =>
      'title' in item ? (
        <SectionRow title={item.title} hasGap={index > 0} />
      ) : (
        <TicketRow ticket={item.ticket} onOpen={open} />
      ),
    [open],
  );

  return (
    <PageContainer title="Laporan saya" onBack={goBack}>
      <List
        data={rows}
        renderItem={renderRow}
        refreshing={isPulled}
        onRefresh={refresh}
        ListEmptyComponent={
          isLoading ? (
            <Waiting text="Memuat tiket..." color="#4CAF50" />
          ) : (
            <EmptyData icon="ticket-outline" text="Belum ada tiket." />
          )
        }
        contentContainerStyle={styles.rows}
      />
      <FeedbackModal ticket={feedback} onClose={closeFeedback} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({ rows: { flexGrow: 1, paddingBottom: 24 } });
