import { useCallback, useState } from 'react';
import type { Reply } from '@/utils/reply';
import { type BatchKind, type Code, choose, firstChoice, REJECTED } from './batch';

/** What is said to each row, and the dialog that asks why one is rejected. */
export function useChoices(kind: BatchKind, rows: Reply[], show: (message: string) => void) {
  const [choices, setChoices] = useState(() => rows.map((row) => firstChoice(kind, row)));
  /** The row that wants a reason, with the one that it had before. */
  const [rejected, setRejected] = useState<{ position: number; lastReason: unknown }>();

  /** `lastReason` comes from the row, so that this function lasts. */
  const answer = useCallback(
    (position: number, code: Code, lastReason: unknown) => {
      setChoices((all) => all.map((choice, place) => (place === position ? choose(kind, choice, code) : choice)));
      if (code !== REJECTED) return;
      const asked = { position, lastReason: kind.forgetsReason ? '' : lastReason };
      setRejected((open) => (open?.position === position ? open : asked)); // a second tap finds the reason emptied
    },
    [kind],
  );

  function close() {
    setRejected(undefined);
    show(''); // what it has asked for is of no use on the page
  }
  function giveReason(reason: unknown) {
    if (!reason) return show(kind.pickFirst ?? 'Pilih remark terlebih dahulu');
    setChoices((all) =>
      all.map((choice, place) => (place === rejected?.position ? { code: REJECTED, reason } : choice)),
    );
    close();
  }

  const reasonDialog = {
    visible: rejected !== undefined,
    reasons: kind.reasons,
    onPick: giveReason,
    onOk: () => giveReason(rejected?.lastReason),
    onClose: close,
  };
  return { choices, answer, reasonDialog };
}
