/*
 * Loads the messages of one ticket, polls for them every ten seconds unless the ticket is closed,
 * and offers calls to send a message and to close the ticket. All of this needs both the ticket's
 * `id` and the user's `nrp`: if either is missing, the load gives an empty list, no timer starts,
 * nothing is marked as read, and `submit` and `close` are left out of the result.
 */
import { useEffect } from 'react';
import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { helpDeskRoot } from '@/context/helpDeskRoot';
import { alert } from '@/platform/alerts';
import {
  closeHelpdeskTicket,
  fetchHelpdeskChats,
  type HelpdeskImageFile,
  type HelpdeskTicket,
  markHelpdeskChatsAsRead,
  submitHelpdeskChat,
} from '@/services/helpCenter/tickets';
import { reasonText } from '@/utils/failure';

const POLLS_EVERY = 10_000;

export type NewMessage = { text: string } | { file: HelpdeskImageFile };

const alertFailure = (failure: unknown) =>
  alert('Gagal memuat chat', reasonText(failure, 'Terjadi kesalahan saat memuat chat tiket.'));

/** The conversation about a ticket, which is asked for again and again until the ticket is closed. */
export function useTicketChat({ id, status, totalUnread }: HelpdeskTicket) {
  const nrp = useApp(({ userData }) => userData.nrp);
  const isKnown = Boolean(id && nrp);
  const isOpen = status !== 'CLOSED';

  const { data, isLoading, poll } = useLoad(
    async () => (id && nrp ? fetchHelpdeskChats(helpDeskRoot(), id, nrp) : []),
    [id, nrp],
    { onFailure: alertFailure },
  );

  useEffect(() => {
    if (!isKnown || !isOpen) return;
    const timer = setInterval(poll, POLLS_EVERY);
    // Clears the old timer on unmount and before the effect runs again, so no two timers poll side
    // by side.
    return () => clearInterval(timer);
  }, [isKnown, isOpen, poll]);

  // Runs for closed tickets too, as `isOpen` is not asked, and again only when one of its
  // dependencies changes, not with each poll.
  useEffect(() => {
    if (isKnown && totalUnread > 0) markHelpdeskChatsAsRead(helpDeskRoot(), id, nrp).catch(() => {}); // it stays green
  }, [isKnown, totalUnread, id, nrp]);

  return {
    nrp,
    days: data,
    isLoading,
    poll,
    /** Missing where nobody knows which ticket it is, or whose. */
    ...(isKnown && {
      submit: (message: NewMessage) =>
        submitHelpdeskChat({ baseUrl: helpDeskRoot(), ticketId: id, userId: nrp, ...message }),
      close: () => closeHelpdeskTicket(helpDeskRoot(), id, nrp),
    }),
  };
}
