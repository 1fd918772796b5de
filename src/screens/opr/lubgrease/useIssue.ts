/*
 * Holds the state of a form that issues a lubricant: the lists on offer, the choices, the meter
 * reading and the volume. Choices are matched against the latest lists on each render, and the
 * last reading is fetched on request for the chosen unit. The confirmation leads to `handleKirim`,
 * which builds the transaction and sends it; success empties part of the form and loads history
 * and lists again. The reading is loaded through the history's `follow`, so both share one
 * progress.
 */
import { useRef, useState } from 'react';
import { useLoad, useSending } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { fetchLubricants, fetchOilGreaseForm, submitOilGrease } from '@/services/operation/lubrication';
import { fetchLastHm } from '@/services/operation/units';
import { describeFailure, failureText } from '@/utils/failure';
import type { Quantity } from '@/utils/quantity';
import { textOf } from '@/utils/reply';
import { toReading } from '@/utils/sanitizeHm';
import type { ServerOption } from '@/utils/serverOption';
import { type Choices, type IssueEntries, isFilled, toTransaction } from './issue';
import { useHistoryArea } from './useHistoryArea';

type Name = keyof Choices;

/** A choice lasts as long as the site offers it, wherever its list has moved it. */
const find = (options?: ServerOption[], chosen?: ServerOption) =>
  chosen && (options?.includes(chosen) ? chosen : options?.find(({ code }) => code === chosen.code));

const warn = (failure: unknown) => console.warn('Oil & Grease:', describeFailure(failure));

/** One lubricant for one unit, with what the site offers for it. After each the form is open for the next. */
export function useIssue(goLubHistory?: () => void) {
  const nrp = useApp((app) => app.userData.nrp);
  const storage = useApp((app) => app.oilGreaseStorage) ?? '';
  const publicName = useApp(publicNameOf);
  const form = useLoad(() => fetchOilGreaseForm(nrp), [nrp], { onFailure: warn });
  const history = useHistoryArea(nrp);
  const types = useLoad(() => fetchLubricants(nrp, storage, publicName), [nrp, storage, publicName], {
    onFailure: warn,
  });
  // `type` is spread last, so the lubricants loaded for this storage win over a `type` in the
  // form's data.
  const options: Partial<Record<Name, ServerOption[]>> = { ...form.data, type: types.data };

  const [chosen, setChosen] = useState<Choices>({});
  const [volume, setVolume] = useState<Quantity>();
  const [reading, setReading] = useState<IssueEntries['reading']>();
  const [isReading, setIsReading] = useState(false);
  // A choice that its list no longer offers, or whose list has not arrived, is undefined here, yet
  // `chosen` keeps it and it returns once a list offers its code again.
  const choices = Object.fromEntries(
    Object.entries(chosen).map(([name, choice]) => [name, find(options[name as Name], choice)]),
  ) as Choices;
  const { unit, type } = choices;
  const entries: IssueEntries = { choices, reading: unit && reading, volume };

  /** Another unit has another meter: its reading is loaded anew, and one that is still on its way is for nobody. */
  const newestReading = useRef<object>(undefined);
  function choose(name: Name, choice: ServerOption) {
    setChosen((others) => ({ ...others, [name]: choice }));
    if (name !== 'unit') return;
    newestReading.current = undefined;
    setReading(undefined);
    // A dropped request returns before it lowers this flag, so without this line `getLastHm` would
    // refuse to read the new unit.
    setIsReading(false);
  }

  async function getLastHm() {
    if (!unit || isReading) return;
    // An object equals only itself, so this one marks this very request.
    const asked = {};
    newestReading.current = asked;
    const isAwaited = () => newestReading.current === asked;
    setIsReading(true);
    const lastHm = await history.follow(fetchLastHm(textOf(unit.code)), isAwaited);
    if (!isAwaited()) return;
    setIsReading(false);
    // The loaded value fills both fields; `setHm` later changes `hm` alone.
    if (textOf(lastHm)) setReading({ hm: lastHm, lastHm });
  }

  /** Without a signal neither has come. */
  function retry() {
    void form.load();
    if (types.hasFailed) void types.load();
  }

  /** The next lubricant is mostly for the same place at the same unit. */
  function goBack() {
    // Other choices are dropped, while `reading` stands, since only `choose` clears it.
    setChosen(({ unit, position }) => ({ unit, position }));
    setVolume(undefined);
    void history.getLubHistory();
    void form.load();
    void types.load();
  }

  const { isSending, send } = useSending({ servesAgain: true });
  function handleKirim() {
    const transaction = toTransaction(entries, nrp, storage);
    if (!transaction) return alert('Oops!', 'Input tidak lengkap /invalid HM !');
    void send(() => submitOilGrease(transaction), {
      success: (message) => ['Success', message],
      failure: (cause) => ['Error', failureText(cause)],
      onRead: goLubHistory,
      onOk: goBack,
    });
  }

  const uom = textOf(type?.record.uom);
  function showSendConfirm() {
    const text = `CN:${textOf(unit?.code)}  HM:${toReading(textOf(reading?.hm))}  Volume:${volume} ${uom}`;
    // `handleKirim` belongs to the render that made the text, so what is confirmed is what is
    // sent.
    alert('Confirmation', `Apakah pengisian sudah benar ?      ${text}`, [
      { text: 'Confirm', onPress: handleKirim },
      { text: 'Cancel', style: 'cancel' },
    ]);
  }

  return {
    storage,
    form,
    options,
    areTypesLoading: types.isLoading,
    retry,
    ...entries,
    choose,
    setVolume,
    uom,
    // Until a reading has been loaded there is nothing to edit, and `last` stays undefined.
    setHm: (hm: string) => setReading((last) => last && { ...last, hm }),
    getLastHm,
    isReading,
    history,
    isFilled: isFilled(entries),
    isSending,
    showSendConfirm,
  };
}
