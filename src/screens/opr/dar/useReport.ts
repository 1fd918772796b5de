/*
 * Holds the entries of one report in a single state and loads what depends on them in steps: the
 * form by worker, the day by its date, and the details by the breakdown chosen from that day. An
 * earlier choice that changes goes through `replaceDay`, which drops the later ones nested in it.
 * On every render `toSubmission` joins the entries with the loaded data, and its result decides
 * both whether the report can be sent and what is sent.
 */
import { useState } from 'react';
import { useLoad, useSending } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alert, alertFailure } from '@/platform/alerts';
import { dateTimePicker } from '@/platform/dateTimePicker';
import {
  DarRefusal,
  fetchBreakdownDetail,
  fetchDarDay,
  fetchDarForm,
  submitDar,
} from '@/services/operation/dailyReport';
import { _getTanggal, _stringTimeToDate, getWaktu, toDay } from '@/utils/date';
import { describeFailure, failureText } from '@/utils/failure';
import type { ServerOption } from '@/utils/serverOption';
import {
  breakdownsFor,
  type DarEntries,
  nothing,
  type ReportedBreakdown,
  replaceDay,
  toSubmission,
} from './dailyReport';

/**
 * One shared object, recognised by identity in `tellOfDay`. A day without a roster thus gets its
 * own advice to pick another date, and other failures go to `alertFailure`.
 */
const withoutRoster = new Error('No roster on this day');

function tellOfDay(failure: unknown) {
  if (failure !== withoutRoster) return alertFailure(failure);
  const text = 'DATA AKTIVITAS TIDAK DITEMUKAN , SILAKAN PILIH TANGGAL LAIN !!';
  alert(text, undefined, [{ text: 'OK , Mengerti' }], { cancelable: true });
}

/** The entries of a report, with what the site offers for them. Lists of an earlier date or breakdown never arrive. */
export function useReport() {
  const navigation = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const [entries, setEntries] = useState(nothing);
  const { jenisWo } = entries;
  const { date, breakdown } = entries.day ?? {};
  const chosen = breakdown?.option;

  const form = useLoad(() => fetchDarForm(nrp), [nrp], {
    onFailure: (failure) => console.warn('Failed to load the report form:', describeFailure(failure)),
  });

  async function getIdBdList() {
    // A date that is not asked loads nothing, so no breakdowns are offered for it.
    if (!date?.isAsked) return;
    const day = await fetchDarDay(nrp, date.tanggal);
    if (!day) throw withoutRoster;
    return day;
  }
  const day = useLoad(getIdBdList, [nrp, date], { onFailure: tellOfDay });

  async function getBdByCn() {
    if (!date || !chosen || !jenisWo) return;
    return fetchBreakdownDetail({ id_bd: chosen.code, tanggal: date.tanggal, nrp, jenis_wo: jenisWo.name });
  }
  const detail = useLoad(getBdByCn, [nrp, jenisWo, date, chosen], { onFailure: alertFailure });

  // The change is laid over the entries as they are at that moment. What was entered while a
  // picker stood open is therefore kept.
  const enter = (change: Partial<DarEntries>) => setEntries((entries) => ({ ...entries, ...change }));
  const changeDay = (day: DarEntries['day']) => setEntries((entries) => replaceDay(entries, day));

  /** A day to come becomes today, which is then confirmed anew. */
  function repairDateConfirm(chosen: Date) {
    const [tanggal, today] = [_getTanggal(chosen), _getTanggal(new Date())];
    // Dates written year first compare correctly as text: "2026-03-05" > "2026-03-01".
    const isToCome = tanggal > today;
    // If today is 2026-03-01 and the fifth is picked, the entry becomes 2026-03-01 with `isAsked`
    // false, and picking the date once more loads it. A date picked before the type of work is not
    // asked either.
    changeDay({ date: { tanggal: isToCome ? today : tanggal, isAsked: !isToCome && jenisWo !== undefined } });
  }

  async function chooseDate() {
    const chosen = await dateTimePicker.pick({ mode: 'date', value: date ? toDay(date.tanggal) : new Date() });
    if (chosen) repairDateConfirm(chosen);
  }

  async function chooseTime(name: 'timeStart' | 'timeStop') {
    const value = entries[name] ? _stringTimeToDate(entries[name]) : new Date();
    const chosen = await dateTimePicker.pick({ mode: 'time', value });
    if (chosen) enter({ [name]: getWaktu(chosen) });
  }

  // The button and the sending share this value, so `canSend` cannot be true for a report that
  // `handleKirim` would not send.
  const submission = toSubmission(entries, { nrp, day: day.data, detail: detail.data });
  const { isSending, isLocked, send } = useSending();
  const handleKirim = () =>
    submission &&
    void send(() => submitDar(submission), {
      success: (message) => ['Information !', message],
      // A refusal carries its own message, which is shown as it is. Another failure is put into
      // words by `failureText`.
      failure: (cause) =>
        cause instanceof DarRefusal ? ['Information !', cause.message] : [`error${failureText(cause)}`],
      onOk: () => navigation.navigate('Home'),
    });

  return {
    form,
    entries,
    enter,
    // The day goes as a whole, because the breakdowns on offer depend on the type. The section,
    // times, component, damage and remark stay.
    chooseJenisWo: (jenisWo: ServerOption) => setEntries((entries) => ({ ...replaceDay(entries, undefined), jenisWo })),
    chooseDate,
    chooseTime,
    breakdowns: { data: jenisWo && day.data && breakdownsFor(jenisWo, day.data), isLoading: day.isLoading },
    // The new breakdown starts without activity, status and supervisor, as those came from the
    // lists of the one before.
    chooseBreakdown: (option: ServerOption) => date && changeDay({ date, breakdown: { option: { ...option } } }), // asks for it anew
    // `date` and `option` stay the same objects here, so choosing an activity does not load the
    // details again.
    pick: (choice: Partial<ReportedBreakdown>) =>
      date && breakdown && enter({ day: { date, breakdown: { ...breakdown, ...choice } } }),
    detail,
    canSend: submission !== undefined,
    isSending,
    isLocked,
    handleKirim,
  };
}
