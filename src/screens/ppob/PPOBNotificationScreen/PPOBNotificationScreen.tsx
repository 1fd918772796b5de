/*
 * Lists the wallet's notifications and marks them as read, one by one on a press or all at once
 * from the header. Read marks are kept by useNotifications on top of the loaded list, so rows
 * change without loading it again. A press may also lead on to the transaction that the
 * notification is about.
 */
import { useCallback } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';
import { Icon, PageContainer, StyledButton, useSending } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { markAllRead, markAsRead, type PpobNotification } from '@/services/wallet/wallet';
import { colors } from '@/theme/colors';
import { look } from '../look';
import { WalletList } from '../WalletList';
import { NotificationRow } from './NotificationRow';
import { useNotifications } from './useNotifications';

const empty = { icon: 'bell-off', text: 'Tidak ada notifikasi' } as const;

/** What has happened in the employee's wallet, with the way to each transaction. */
export function PPOBNotificationScreen() {
  const { navigate, goBack } = useStack();
  const { list, isUnread, setRead, setAllRead } = useNotifications();
  const { send } = useSending({ servesAgain: true });

  const open = useCallback(
    (notification: PpobNotification, isUnread: boolean) => {
      const { id, referenceType, referenceId } = notification;
      // The local mark doesn't wait for the service. It holds against the list in view: read at
      // 5000 ms in a list asked for at 3000, it counts as read; once a list asked for at 8000 is
      // there, that list's own readAt decides.
      if (isUnread) {
        markAsRead(id).catch(() => {}); // it is unread again once the list has loaded anew
        setRead(notification);
      }
      // Other notifications, and those without an id to go to, are only marked as read.
      if (referenceType === 'TRANSACTION' && referenceId)
        navigate('PPOBTransactionDetail', { transactionId: referenceId });
    },
    [navigate, setRead],
  );
  // isUnread changes identity with each new mark or fresh list, and this function with it, which
  // is what lets the rows show the new state.
  const renderNotification: ListRenderItem<PpobNotification> = useCallback(
    ({ item }) => <NotificationRow notification={item} isUnread={isUnread(item)} onOpen={open} />,
    [isUnread, open],
  );
  const readAll = () =>
    send(markAllRead, {
      success: () => undefined,
      onRead: setAllRead,
      failure: () => ['Error', 'Gagal menandai semua dibaca'],
    });

  // The header button depends on the loaded items alone and goes away as soon as none of them is
  // unread.
  return (
    <PageContainer
      title="Notifikasi"
      subtitle="Pemberitahuan terbaru"
      onBack={goBack}
      rightActions={
        list.items.some(isUnread) && (
          <StyledButton
            aria-label="Tandai semua dibaca"
            rippleColor={colors.almostTransparentBlack}
            onPress={readAll}
            style={styles.readAll}
          >
            <Icon name="check-all" size={24} color={look.accent} />
          </StyledButton>
        )
      }
    >
      <WalletList list={{ ...list, hasFailed: false }} renderItem={renderNotification} empty={empty} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({ readAll: { width: 44, height: 44, borderRadius: 22 } });
