import { useCallback, useEffect, useRef, useState } from 'react';
import { appStore } from '@/context';
import { alert } from '@/platform/alerts';
import { fetchFtwForm, fetchJenisObat } from '@/services/attendance/olderFitToWork';
import { failureText } from '@/utils/failure';
import type { ServerOption } from '@/utils/serverOption';

export type FtwLists = Partial<Awaited<ReturnType<typeof fetchFtwForm>> & { jenisObatOptions: ServerOption[] }>;

const REQUESTS = 2;
/** With an action of its own, though an empty one, each failure is told, also in the same words as the other. */
const ok = { text: 'OK', onPress() {} };
const atFirst = { awaited: REQUESTS, hasFailed: false };

/** The lists of the older statement. Two requests bring them, and the first answer already opens the page. */
export function useOldFtwForm() {
  const [{ awaited, hasFailed, ...lists }, setForm] = useState<typeof atFirst & FtwLists>(atFirst);
  const newest = useRef(0);

  const load = useCallback(() => {
    const turn = ++newest.current;
    setForm((last) => ({ ...last, ...atFirst }));
    const receive = (answer: FtwLists & { hasFailed?: boolean }) => {
      if (turn === newest.current) setForm((last) => ({ ...last, ...answer, awaited: last.awaited - 1 }));
    };
    const fail = (failure: unknown) => {
      if (turn === newest.current) alert(`Terjadi kesalahan ftw: ${failureText(failure)}`, undefined, [ok]);
      receive({ hasFailed: true });
    };
    // Without kinds of medicine most employees can still make their statement, without the form nobody can.
    fetchFtwForm(appStore.getState().userData.nrp).then((form) => receive({ ...form, hasFailed: false }), fail);
    fetchJenisObat().then((jenisObatOptions) => receive({ jenisObatOptions }), fail);
  }, []);

  useEffect(() => {
    load();
    return () => {
      newest.current++; // nobody waits for it any more
    };
  }, [load]);

  return { lists, isLoading: awaited === REQUESTS, isComplete: awaited === 0, hasFailed, load };
}
