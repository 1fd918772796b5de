import { useCallback, useEffect, useState } from 'react';
import { type Notice, useLoad, useSending } from '@/components/kit';
import { appStore, useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { fetchP2hForm, type P2hForm, submitP2h } from '@/services/operation/preUseCheck';
import { toAnswerText, toChecklist } from '@/utils/checklist';
import { failureText } from '@/utils/failure';
import { type Answer, type CheckRow, isComplete, unanswered, type Verdict } from './answers';

type Options = {
  /** Has to come true before the check goes out: it records the operation to which the check belongs. */
  kirim?: () => Promise<boolean>;
  onIncomplete: () => void;
  /** Beside the alert. */
  onFailure?: () => void;
};

/** What `kirim` has refused, it has explained. */
const refused = new Error('Start of operation refused');

/** The check of the unit that the shared `activityData` names: its form, the answers, and the way to the server. */
export function usePreUseCheck({ kirim, onIncomplete, onFailure }: Options) {
  const navigation = useStack();
  /** Whatever unit is named later, this check stays with its own. */
  const [cn] = useState(() => appStore.getState().activityData.cn ?? '');
  const nrp = useApp((app) => app.userData.nrp);
  const { isSending, send } = useSending();

  useEffect(() => void appStore.getState().getOprData(), []);
  const form = useLoad(() => fetchP2hForm(cn, nrp), [cn, nrp], {
    onFailure: () => alert('Anda harus memiliki SIMPER dan pastikan sudah melakukan checkin unit !'),
  });

  /** A form that has been loaded again begins without answers. */
  const [check, setCheck] = useState<{ form?: P2hForm; rows: CheckRow[] }>({ rows: [] });
  if (form.data && check.form !== form.data)
    setCheck({ form: form.data, rows: toChecklist(form.data.itemCheck, unanswered) });

  /** The damaged row whose remark is asked for, and what has been typed so far. The row stays as it was until then. */
  const [asked, setAsked] = useState<{ index: number; text: string }>();
  const showRemarkDialog = useCallback((index: number) => setAsked({ index, text: '' }), []);

  const setDamage = useCallback((index: number, isDamage: Answer['isDamage'], remark = '') => {
    const answer = { isDamage, remark };
    setCheck((check) => ({
      ...check,
      rows: check.rows.map((row, place) => (place === index ? { ...row, answer } : row)),
    }));
    setAsked(undefined);
  }, []);

  const remarkDialog = {
    visible: asked !== undefined,
    text: asked?.text ?? '',
    onChangeText: (text: string) => setAsked((asked) => asked && { ...asked, text }),
    onChoose: (remark: string) => asked && setDamage(asked.index, true, remark),
    onClose: () => setAsked(undefined),
  };

  async function sendPreUseCheck(verdict: Verdict) {
    const { rows } = check;
    if (!form.data || !isComplete(rows, verdict)) return onIncomplete();
    const { doc, unitType } = form.data;
    const { remark, opr_status = '', hazard = '', gl } = verdict;

    async function submit() {
      if (kirim && !(await kirim())) throw refused;
      const { id_hm } = appStore.getState(); // of the operation that has just begun
      const response = toAnswerText(rows);
      return submitP2h({ id_hm, shift: 'D', type: unitType, nrp, cn, doc, remark, opr_status, hazard, gl, response });
    }
    await send(submit, {
      success: (message): Notice => ['P2H berhasil disimpan !', message],
      failure: (cause): Notice => [cause === refused ? '' : `error${failureText(cause)}`],
      onOk: () => navigation.navigate('Home'),
      onFailure([text]) {
        if (!text) return;
        alert(text);
        onFailure?.();
      },
    });
  }

  return { cn, form, rows: check.rows, setDamage, showRemarkDialog, remarkDialog, isSending, sendPreUseCheck };
}
