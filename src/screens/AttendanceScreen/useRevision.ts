import { useState } from 'react';
import { useLoad } from '@/components/useLoad';
import { useApp } from '@/context';
import { alert } from '@/platform/alerts';
import { dateTimePicker } from '@/platform/dateTimePicker';
import { fetchRevisionReasons, fetchTimeInOut, submitRevision } from '@/services/attendance/revision';
import { toDay } from '@/utils/attendanceTime';
import { _getTanggal, _stringTimeToDate, getWaktu } from '@/utils/date';
import { failureText } from '@/utils/failure';

const pickTime = async (time: string) => {
  const picked = await dateTimePicker.pick({ mode: 'time', value: _stringTimeToDate(time) });
  return picked ? getWaktu(picked) : time;
};

/** The entries of the dialog: a day as 2026-03-02, times as 05:30. They stay when they have been sent. */
export function useRevision(onHide: () => void) {
  const nrp = useApp((app) => app.userData.nrp);
  const { data: reasons, isLoading: isLoadingReasons } = useLoad(fetchRevisionReasons, []);
  const [tanggal, setTanggal] = useState(() => _getTanggal(new Date()));
  const [timeIn, setTimeIn] = useState(() => getWaktu(new Date()));
  const [timeOut, setTimeOut] = useState(timeIn);
  const [reasonIndex, setReasonIndex] = useState(-1);
  const [remark, setRemark] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const reason = reasons?.[reasonIndex];

  async function getTimeInOut(day: string) {
    setIsBusy(true);
    try {
      const { masuk, keluar } = await fetchTimeInOut(nrp, day);
      const now = getWaktu(new Date());
      setTimeIn(masuk || now);
      setTimeOut(keluar || now);
    } catch {
      // The employee knows the times: those that are shown stay.
    }
    setIsBusy(false);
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
    if (!reason || !remark) return alert('Oops!', 'Lengkapi isian.');
    setIsBusy(true);
    try {
      const message = await submitRevision({ nrp, tanggal, in: timeIn, out: timeOut, reason: reason.code, remark });
      alert('Success', message, [{ text: 'OK', onPress: onHide }]);
    } catch (failure) {
      alert('Oops!', failureText(failure));
    }
    setIsBusy(false);
  }

  return {
    tanggal,
    timeIn,
    timeOut,
    reasons,
    isLoadingReasons,
    reason,
    remark,
    isBusy,
    setReasonIndex,
    setRemark,
    onChangeDate,
    onChangeTimeIn,
    onChangeTimeOut,
    handleKirim,
  };
}
