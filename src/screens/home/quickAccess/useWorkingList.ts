import { useState } from 'react';
import { useApp } from '@/context';
import { getShowDevMenu, getShowWfaMenu } from '@/context/employee';
import { alert } from '@/platform/alerts';
import { QUICK_ACCESS_SLOT_COUNT } from './defaultPins';
import { useQuickAccess } from './useQuickAccess';

/** The pins while they are rearranged: the phone keeps them as they were until `save`. */
export function useWorkingList() {
  const isAnalyst = useApp(({ userData }) => getShowWfaMenu(userData));
  const isDeviceUser = useApp(({ userData }) => getShowDevMenu(userData));
  const { pinnedIds, setPinnedIds, reload } = useQuickAccess(isAnalyst, isDeviceUser);

  // Changes hold for the list that they began with: one that is read from the phone later takes their place.
  const [draft, setDraft] = useState({ of: pinnedIds, ids: pinnedIds });
  const ids = draft.of === pinnedIds ? draft.ids : pinnedIds;
  const change = (ids: string[]) => setDraft({ of: pinnedIds, ids });
  const isFull = ids.length >= QUICK_ACCESS_SLOT_COUNT;

  function add(id: string) {
    if (ids.includes(id)) return alert('Info', 'Item ini sudah ada di Quick Access');
    if (!isFull) return change([...ids, id]);
    alert(
      'Batas Tercapai',
      `Quick Access sudah penuh (maksimal ${QUICK_ACCESS_SLOT_COUNT} item). Hapus item terlebih dahulu.`,
    );
  }

  return {
    ids,
    isFull,
    add,
    remove: (id: string) => change(ids.filter((pinned) => pinned !== id)),
    save: () => setPinnedIds(ids),
    reload,
  };
}
