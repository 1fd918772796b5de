/*
 * Puts the conversation about one ticket on the page, together with the input bar, the closing
 * dialog and the picture viewer. `useTicketChat` loads and polls the days, `toChatItems` turns
 * them into one flat list of badges and messages, and the number of messages tells
 * `useNewestInView` when to scroll to the end. After a send the input bar calls `showNews`, which
 * reloads and then scrolls. Whether the dialog is open and which picture is shown is state kept
 * here, set by the header, the card and the messages.
 */
import { useEffect, useMemo, useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EmptyData, PictureViewer, ScrollView, useKeyboardHeight, Waiting } from '@/components/kit';
import { type PageProps, useStack } from '@/context/navigation';
import { noTicket } from '@/services/helpCenter/tickets';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { ChatHeader } from './ChatHeader';
import { CloseTicketDialog } from './CloseTicketDialog';
import { toChatItems } from './chatItems';
import { DayBadge } from './DayBadge';
import { InputBar } from './InputBar';
import { Message } from './Message';
import { TicketCard } from './TicketCard';
import { useNewestInView } from './useNewestInView';
import { useTicketChat } from './useTicketChat';

/** What the employee and a department write to each other about one ticket. */
export function TicketChat({ route }: PageProps<'TicketChat'>) {
  const { ticket = noTicket, ...params } = route.params ?? {};
  // The key mounts a fresh `Conversation` for another ticket id, so the draft, the open picture
  // and the highest message count of one ticket don't carry over to the next.
  return <Conversation key={ticket.id} ticket={ticket} {...params} />;
}

type Params = NonNullable<PageProps<'TicketChat'>['route']['params']>;

function Conversation({
  ticket,
  title,
  status,
  department,
  userName = 'Pengguna',
}: Pick<Params, 'ticket'> & Partial<Params>) {
  const { goBack } = useStack();
  const { bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const [isClosing, setIsClosing] = useState(false);
  const [openPicture, setOpenPicture] = useState<string>();

  // Hides the input bar. It looks at the ticket alone, whereas the status shown in the header may
  // come from the route.
  const isClosed = ticket.status === 'CLOSED';
  const shownTitle = ticket.title || title || 'Tiket Bantuan';
  // The route's `status` comes first; without it, CLOSED gives "Selesai" and any other status
  // "Aktif". The header gets an `onClose` only when the result is exactly "Aktif", so a change of
  // that word has to be made in both places.
  const shownStatus = status || (isClosed ? 'Selesai' : 'Aktif');

  const { nrp, days, isLoading, poll, submit, close } = useTicketChat(ticket);
  const items = useMemo(() => toChatItems(days ?? [], nrp), [days, nrp]);
  // Only messages are counted: a badge for a new day does not cause a scroll by itself.
  const { scrolling, showNewest } = useNewestInView(items.filter((item) => 'message' in item).length);

  const newest = items.at(-1);
  // Empty if the last item is a badge or the user's own message, or if there is none. The effect
  // below depends on this string, so a poll that brings the same last message again does not
  // repeat the announcement.
  const news = newest && 'message' in newest && !newest.message.isOwn ? newest.message.text : '';
  useEffect(() => {
    if (news) AccessibilityInfo.announceForAccessibility(news); // browsers read out a log by themselves
  }, [news]);

  // The reload is awaited first, so that the scroll is timed from when the new message has
  // arrived. `showNewest` scrolls whether or not the count has grown.
  async function showNews() {
    await poll();
    showNewest();
  }

  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom + keyboardHeight }]}>
      <ChatHeader
        title={shownTitle}
        status={shownStatus}
        onBack={goBack}
        onClose={shownStatus === 'Aktif' ? () => setIsClosing(true) : undefined}
      />
      {isLoading ? (
        <Waiting text="Memuat chat..." style={styles.ground} />
      ) : (
        <ScrollView
          {...scrolling}
          keyboardShouldPersistTaps="handled"
          style={styles.ground}
          contentContainerStyle={styles.conversation}
        >
          <TicketCard
            ticket={ticket}
            title={shownTitle}
            department={ticket.departmentDestinationName || department || 'Departemen'}
            userName={userName}
            onOpenPicture={setOpenPicture}
          />
          {days?.length ? (
            <View role="log" aria-label="Percakapan">
              {items.map((item) =>
                'day' in item ? (
                  <DayBadge key={item.key} day={item.day} />
                ) : (
                  <Message key={item.key} {...item.message} onOpenPicture={setOpenPicture} />
                ),
              )}
            </View>
          ) : (
            <View>
              <EmptyData text="Belum ada chat." />
            </View>
          )}
        </ScrollView>
      )}
      {!isClosed && <InputBar submit={submit} showNews={showNews} />}
      <CloseTicketDialog visible={isClosing} close={close} onClose={() => setIsClosing(false)} />
      <PictureViewer
        url={openPicture}
        alt="Gambar"
        closesByTap
        closeSide="left"
        onClose={() => setOpenPicture(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  ground: { flex: 1, backgroundColor: greys.page },
  conversation: { flexGrow: 1, justifyContent: 'flex-end', padding: 16 },
});
