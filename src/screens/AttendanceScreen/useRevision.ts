/*
 * Keeps the entries of the revision dialog and does its loading, picking and sending. Picking a
 * day fetches its recorded times and overwrites both time fields, so times picked by hand belong
 * after the date. Sending reads the entries as they stand and calls onSent through onOk.
 */
import { useState } from 'react';
import { useLoad, useSending } from '@/components/kit';
import { useApp } from '@/context';
import { alert } from '@/platform/alerts';
import { dateTimePicker } from '@/platform/dateTimePicker';
import { fetchRevisionReasons, fetchTimeInOut, submitRevision } from '@/services/attendance/revision';
import { _getTanggal, _stringTimeToDate, getWaktu, toDay } from '@/utils/date';
import { failureJson } from '@/utils/failure';
import type { ServerOption } from '@/utils/serverOption';

const pickTime = async (time: string) => {
  const picked = await dateTimePicker.pick({ mode: 'time', value: _stringTimeToDate(time) });
  // A dismissed picker hands back the old time, so the callers can set the result without a check.
  return picked ? getWaktu(picked) : time;
};

/** The entries of the dialog: a day as 2026-03-02, times as 05:30. They stay when they have been sent. */
export function useRevision(onSent: () => void) {
  const nrp = useApp((app) => app.userData.nrp);
  const { data: reasons, isLoading: isLoadingReasons } = useLoad(fetchRevisionReasons, []);
  const [tanggal, setTanggal] = useState(() => _getTanggal(new Date()));
  const [timeIn, setTimeIn] = useState(() => getWaktu(new Date()));
  const [timeOut, setTimeOut] = useState(timeIn);
  const [reason, setReason] = useState<ServerOption>();
  const [remark, setRemark] = useState('');
  const [isLoadingTimes, setIsLoadingTimes] = useState(false);
  const { isSending, send } = useSending({ servesAgain: true });

  // Takes the day as an argument because tanggal still holds the old one right after setTanggal.
  async function getTimeInOut(day: string) {
    setIsLoadingTimes(true);
    try {
      const { masuk, keluar } = await fetchTimeInOut(nrp, day);
      const now = getWaktu(new Date());
      // An empty time becomes the present one: at 14:10, masuk "05:30" with an empty keluar gives
      // 05:30 and 14:10.
      setTimeIn(masuk || now);
      setTimeOut(keluar || now);
    } catch {
      // The employee knows the times: those that are shown stay.
    }
    // Reached after a failure too, since the catch swallows it; otherwise the dialog would stay
    // busy.
    setIsLoadingTimes(false);
  }

  /** A dismissed calendar brings back the recorded times of its day. */
  async function onChangeDate() {
    const picked = await dateTimePicker.pick({ mode: 'date', value: toDay(tanggal) });
    const day = picked ? _getTanggal(picked) : tanggal;
    setTanggal(day);
    await getTimeInOut(day);
  }

  const onChangeTimeIn = async () => setTimeIn(await pickTime(timeIn));
  const onChangeTimeOut = async () => setTimeOut(await pickTime(timeOut));

  async function handleKirim() {
    // Date and times start out filled, so the reason and the remark are what can be missing.
    if (!reason || !remark) return alert('Oops!', 'Lengkapi isian.');
    const request = { nrp, tanggal, in: timeIn, out: timeOut, reason: reason.code, remark };
    await send(() => submitRevision(request), {
      success: (message) => ['Success', message],
      failure: (cause) => ['Oops!', failureJson(cause)],
      onOk: onSent,
    });
  }

  return {
    tanggal,
    timeIn,
    timeOut,
    reasons,
    isLoadingReasons,
    reason,
    remark,
    isBusy: isSending || isLoadingTimes,
    setReason,
    setRemark,
    onChangeDate,
    onChangeTimeIn,
    onChangeTimeOut,
    handleKirim,
  };
}
