import { type ComponentRef, type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import { scrollToField, useLoad, type useSending } from '@/components/kit';
import { appStore, useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { fetchP2hForm, type P2hForm, submitP2h } from '@/services/operation/preUseCheck';
import { toAnswerText, toChecklist } from '@/utils/checklist';
import { failureText } from '@/utils/failure';
import { type Answer, type Entries, type Entry, findMissing, unanswered } from './answers';

/** With what they answer: who checks which unit, and the rows of its form. */
export type Answered = Entries & { question: string };

type Options = {
  /** The page's own, which lasts when a failure takes the check from view. */
  sending: ReturnType<typeof useSending>;
  /** Where the page keeps the entries meanwhile. */
  kept?: RefObject<Answered | undefined>;
  /** The page in which the check lies. */
  scroll: RefObject<ComponentRef<typeof ScrollView> | null>;
  /** Has to come true before the check goes out: it records the operation to which the check belongs. */
  kirim?: () => Promise<boolean>;
  /** Once that has been read, the page shows what is missing. */
  onIncomplete: () => Promise<void> | void;
  /** Beside the alert. */
  onFailure?: () => void;
};

/** What `kirim` has refused, it has explained. */
const refused = new Error('Start of operation refused');

/** The check of the unit that the shared `activityData` names: its form, the answers, and the way to the server. */
export function usePreUseCheck({ sending, kept, scroll, kirim, onIncomplete, onFailure }: Options) {
  const navigation = useStack();
  /** Whatever unit is named later, this check stays with its own. */
  const [cn] = useState(() => appStore.getState().activityData.cn ?? '');
  const nrp = useApp((app) => app.userData.nrp);

  useEffect(() => void appStore.getState().getOprData(), []);
  const form = useLoad(() => fetchP2hForm(cn, nrp), [cn, nrp], {
    onFailure: () => alert('Anda harus memiliki SIMPER dan pastikan sudah melakukan checkin unit !'),
  });

  /** A form begins blank, unless the page has kept what was entered into the very same. */
  const [check, setCheck] = useState<{ form?: P2hForm; entries?: Answered }>({});
  if (form.data && check.form !== form.data) {
    const { itemCheck } = form.data;
    const question = JSON.stringify([nrp, cn, itemCheck]);
    const blank = { question, rows: toChecklist(itemCheck, unanswered), note: '' };
    setCheck({ form: form.data, entries: kept?.current?.question === question ? kept.current : blank });
  }
  const { entries } = check;
  useEffect(() => {
    if (kept && entries) kept.current = entries;
  }, [kept, entries]);

  const enter = useCallback(
    (change: Partial<Entries> | ((entries: Entries) => Partial<Entries>)) =>
      setCheck(({ form, entries }) => ({
        form,
        entries: entries && { ...entries, ...(typeof change === 'function' ? change(entries) : change) },
      })),
    [],
  );

  /** The damaged row whose remark is asked for, and what has been typed so far. The row stays as it was until then. */
  const [asked, setAsked] = useState<{ index: number; text: string }>();
  const showRemarkDialog = useCallback((index: number) => setAsked({ index, text: '' }), []);

  const setDamage = useCallback(
    (index: number, isDamage: Answer['isDamage'], remark = '') => {
      const answer = { isDamage, remark };
      enter(({ rows }) => ({ rows: rows.map((row, place) => (place === index ? { ...row, answer } : row)) }));
      setAsked(undefined);
    },
    [enter],
  );

  const remarkDialog = {
    visible: asked !== undefined,
    text: asked?.text ?? '',
    onChangeText: (text: string) => setAsked((asked) => asked && { ...asked, text }),
    onChoose: (remark: string) => asked && setDamage(asked.index, true, remark),
    onClose: () => setAsked(undefined),
  };

  /** How often the check was to go out incomplete. From then on it says what is missing, and each time shows the first. */
  const [refusals, setRefusals] = useState(0);
  const missing = refusals > 0 && entries ? findMissing(entries) : [];
  const firstMissing = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (refusals > 0) scrollToField(scroll.current, firstMissing.current);
  }, [refusals, scroll]);
  const needs = (entry: Entry) => ({
    isMissing: missing.includes(entry),
    ref: entry === missing[0] ? firstMissing : undefined,
  });

  async function sendPreUseCheck() {
    if (!form.data || !entries || findMissing(entries).length > 0) {
      await onIncomplete();
      return setRefusals((refusals) => refusals + 1);
    }
    const { doc, unitType } = form.data;
    const { rows, note: remark, status, hazard, leader } = entries;

    async function submit() {
      if (kirim && !(await kirim())) throw refused;
      const { id_hm } = appStore.getState(); // of the operation that has just begun
      return submitP2h({
        id_hm,
        shift: 'D',
        type: unitType,
        nrp,
        cn,
        doc,
        remark,
        opr_status: status?.code,
        hazard: hazard?.code,
        gl: leader?.nrp,
        response: toAnswerText(rows),
      });
    }
    await sending.send(submit, {
      success: (message) => ['P2H berhasil disimpan !', message],
      failure: (cause) => (cause === refused ? undefined : [`error${failureText(cause)}`]),
      onOk: () => navigation.navigate('Home'),
      onFailure(notice) {
        if (!notice) return;
        alert(...notice);
        onFailure?.();
      },
    });
  }

  return {
    cn,
    form,
    /** Nothing until the form has arrived. */
    entries,
    enter,
    needs,
    setDamage,
    showRemarkDialog,
    remarkDialog,
    isSending: sending.isSending,
    sendPreUseCheck,
  };
}
