/*
 * Opens a sheet for the given ticket and closes it when there is none. Two things start from the
 * same ticket id and nrp, neither waiting for the other: the chat is fetched and cut down to its
 * latest reply, and an unread ticket is marked as read.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { Sheet, SheetHeader, useLoad, Waiting } from '@/components/kit';
import { useApp } from '@/context';
import { helpDeskRoot } from '@/context/helpDeskRoot';
import { fetchHelpdeskChats, markHelpdeskChatsAsRead, type UiTicket } from '@/services/helpCenter/tickets';
import { FeedbackDetail } from './FeedbackDetail';
import { GlidingHeight } from './GlidingHeight';
import { latestReply } from './reply';

type Props = { ticket?: UiTicket; onClose: () => void };

/** What the employee has suggested, and what an administrator says to it. */
export function FeedbackModal({ ticket, onClose }: Props) {
  const nrp = useApp(({ userData }) => userData.nrp);
  // The defaults let the hooks below run on every drawing, even without a ticket; the empty id
  // then keeps both from sending a request.
  const { id = '', highlight: isUnread = false } = ticket ?? {};

  const { data: reply, isLoading } = useLoad(
    async () => (id && nrp ? latestReply(await fetchHelpdeskChats(helpDeskRoot(), id, nrp), nrp) : ''),
    [id, nrp],
  );

  useEffect(() => {
    // A ticket already read causes no request.
    if (!id || !nrp || !isUnread) return;
    markHelpdeskChatsAsRead(helpDeskRoot(), id, nrp).catch(() => {}); // it stays green, and the next look tries again
  }, [id, nrp, isUnread]);

  // GlidingHeight stays mounted around both branches, so the change from waiting to detail is a
  // glide and not a jump.
  return (
    <Sheet
      visible={ticket !== undefined}
      onClose={onClose}
      dim="rgba(0, 0, 0, 0.4)"
      label="Detail Feedback"
      closesByDrag
    >
      <SheetHeader
        icon="message-text-outline"
        color="#2196F3"
        backgroundColor="#E3F2FD"
        title="Detail Feedback"
        onClose={onClose}
      />
      <ScrollView style={styles.scroll}>
        <GlidingHeight>
          {ticket && !isLoading ? (
            <FeedbackDetail ticket={ticket} reply={reply} onClose={onClose} />
          ) : (
            <Waiting text="Memuat data..." style={styles.waiting} />
          )}
        </GlidingHeight>
      </ScrollView>
    </Sheet>
  );
}

/**
 * Without flexGrow: 0 the ScrollView would stretch beyond a short reply.
 */
const styles = StyleSheet.create({ scroll: { flexGrow: 0 }, waiting: { minHeight: 140 } });
