import { useCallback, useState } from 'react';
import { getNotifications, type PpobNotification } from '@/services/wallet/wallet';
import { useWalletPages } from '../useWalletPages';

/** With the time of the question: its answer doesn't know what has been read since. */
async function fetchNotifications(page: number) {
  const askedAt = performance.now();
  return { ...(await getNotifications({ page, perPage: 20 })), askedAt };
}

/** The wallet's notifications, and which of them are unread. What is read here stays so until the list has loaded anew. */
export function useNotifications() {
  const list = useWalletPages(fetchNotifications, 'Gagal memuat notifikasi');
  const [allReadAt, setAllReadAt] = useState(0);
  const [readAt, setReadAt] = useState<ReadonlyMap<PpobNotification['id'], number>>(new Map());
  const { askedAt = 0 } = list.first ?? {};
  const isUnread = useCallback(
    (notification: PpobNotification) =>
      !notification.readAt && Math.max(allReadAt, readAt.get(notification.id) ?? 0) <= askedAt,
    [allReadAt, readAt, askedAt],
  );
  const setRead = useCallback(
    ({ id }: PpobNotification) => setReadAt((all) => new Map(all).set(id, performance.now())),
    [],
  );
  return { list, isUnread, setRead, setAllRead: () => setAllReadAt(performance.now()) };
}
