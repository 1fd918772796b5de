import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { shallow } from 'zustand/shallow';
import { storage } from '@/platform/storage';
import { findToken } from '@/services/auth/session';
import { getDefaultQuickAccessIds, QUICK_ACCESS_SLOT_COUNT } from './defaultPins';

export const ASYNC_STORAGE_KEY = 'quickAccessPinnedIds';
const MIGRATION_KEY = 'quickAccess_murvexFirst_v1';

function toIds(text: string | null): string[] {
  const ids: unknown = text ? JSON.parse(text) : [];
  return Array.isArray(ids) ? ids : [];
}

const firstOf = (ids: string[]) => ids.slice(0, QUICK_ACCESS_SLOT_COUNT);
const store = (ids: string[]) => storage.setItem(ASYNC_STORAGE_KEY, JSON.stringify(ids));

async function persist(ids: string[]) {
  await store(ids).catch((error) => console.warn('Failed to persist quick access pins:', error));
}

/** Puts the wallet before the pins of people who had chosen theirs when it came. Once: they may unpin it. */
async function ensureMurvexFirstMigration() {
  try {
    if (await storage.getItem(MIGRATION_KEY)) return;
    const ids = toIds(await storage.getItem(ASYNC_STORAGE_KEY));
    if (!(await findToken())) return; // signed out meanwhile: the next user finds nothing of this one
    if (ids.length > 0) await store(firstOf(['murvex', ...ids.filter((id) => id !== 'murvex')]));
    await storage.setItem(MIGRATION_KEY, '1');
  } catch (error) {
    console.warn('Failed to run murvex-first migration:', error);
  }
}

/**
 * The pins of the home page, for the `getShowWfaMenu` and `getShowDevMenu` of the signed-in user. Each screen holds its own
 * copy: after a change on another one, `reload` reads the phone's store again.
 */
export function useQuickAccess(showWfaMenu: boolean, showDevMenu: boolean) {
  const defaultIds = useMemo(() => getDefaultQuickAccessIds(showWfaMenu, showDevMenu), [showWfaMenu, showDevMenu]);
  const [chosenIds, setChosenIds] = useState<string[]>(); // none: the defaults
  const [isLoading, setIsLoading] = useState(true);
  const newest = useRef(chosenIds); // for two changes in a row, without a drawing in between

  const choose = useCallback((ids?: string[]) => {
    if (shallow(newest.current, ids)) return; // a reload that finds the same draws nothing
    newest.current = ids;
    setChosenIds(ids);
  }, []);

  const read = useCallback(
    async (task: 'load' | 'reload') => {
      try {
        const text = await storage.getItem(ASYNC_STORAGE_KEY);
        const ids = toIds(text);
        if (ids.length > 0) choose(firstOf(ids));
        else if (!text) choose();
      } catch (error) {
        console.warn(`Failed to ${task} quick access pins:`, error);
      }
    },
    [choose],
  );

  useEffect(() => {
    void ensureMurvexFirstMigration()
      .then(() => read('load'))
      .then(() => setIsLoading(false));
  }, [read]);

  const latestIds = () => newest.current ?? defaultIds;

  function change(ids: string[]) {
    choose(ids);
    return persist(ids);
  }

  return {
    pinnedIds: chosenIds ?? defaultIds,
    isLoading,
    isDefault: !chosenIds || shallow(chosenIds, defaultIds),
    reload: useCallback(() => read('reload'), [read]),
    setPinnedIds: (ids: string[]) => change(firstOf(ids)),
    addItem(id: string) {
      const ids = latestIds();
      if (!ids.includes(id) && ids.length < QUICK_ACCESS_SLOT_COUNT) void change([...ids, id]);
    },
    removeItem: (id: string) => void change(latestIds().filter((pinned) => pinned !== id)),
    async resetToDefault() {
      choose();
      await storage.removeItem(ASYNC_STORAGE_KEY);
    },
  };
}
