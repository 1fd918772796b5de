import { useCallback, useState } from 'react';
import { useLoad } from '@/components/kit';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { underway } from '@/context/underway';
import { alert } from '@/platform/alerts';
import { afterSending } from '@/services/http';
import { fetchLoaderUnits, updateLoaderActivity } from '@/services/quarn/loaderActivity';
import { _getTanggal } from '@/utils/date';
import { failureText } from '@/utils/failure';
import { type LoaderActivityRow, toBoard } from './board';

/** While the calendar closes. */
const REFETCH_DELAY = 150;

const today = () => ({ tanggal: _getTanggal(new Date()), isPicked: false });

type Answer = { tanggal: string; rows: LoaderActivityRow[] };

/** The loaders of one day, with what has been pressed since they came. They stay while another day loads. */
export function useLoaderBoard() {
  const [asked, setAsked] = useState(today);
  const [board, setBoard] = useState<{ answer: Answer; rows: LoaderActivityRow[] }>();
  const { data, isLoading, hasFailed } = useLoad(
    async (): Promise<Answer> => {
      const { tanggal, isPicked } = asked;
      if (isPicked) await new Promise((resolve) => setTimeout(resolve, REFETCH_DELAY));
      return { tanggal, rows: toBoard(await fetchLoaderUnits(tanggal)) };
    },
    [asked],
    {
      onFailure() {
        setBoard(undefined);
        alert('ANDA TIDAK MEMILIKI AKSES !');
      },
    },
  );
  if (data && data !== board?.answer) setBoard({ answer: data, rows: data.rows });

  const { isFocused } = useStack();
  const sendActivityUpdate = useCallback(
    async (tanggal: string, code: string, cn: string) => {
      const { userData, setLoading } = appStore.getState();
      try {
        const message = await underway(() => updateLoaderActivity(tanggal, cn, code));
        if (!isFocused()) return;
        setLoading(false);
        alert('Activity berhasil diupdate !', message);
      } catch (failure) {
        // Whoever has left still believes in the change. The next user of the phone has nothing to do with it.
        if (appStore.getState().userData.nrp === userData.nrp) alert(`error${failureText(afterSending(failure))}`);
      }
    },
    [isFocused],
  );

  const shownDay = board?.answer.tanggal;
  const setActivity = useCallback(
    (row: LoaderActivityRow, code: string) => {
      if (!shownDay) return;
      const change = (other: LoaderActivityRow) => (other === row ? { ...row, activityId: code } : other);
      setBoard((board) => board && { ...board, rows: board.rows.map(change) });
      void sendActivityUpdate(shownDay, code, row.cn);
    },
    [shownDay, sendActivityUpdate],
  );

  return {
    /** The day that has been asked for last. */
    tanggal: asked.tanggal,
    rows: board?.rows,
    isLoading,
    hasFailed,
    /** Begins anew, with the day that it is by now. */
    reload: () => setAsked(today()),
    tglConfirm: (tanggal: string) => setAsked({ tanggal, isPicked: true }),
    setActivity,
  };
}
