import { useEffect, useState } from 'react';
import { useApp } from '@/context';
import { type AttendanceRecord, fetchAttendanceRecords, toAttendanceRecords } from '@/services/attendance';
import { _getTanggal } from '@/utils/date';
import { describeFailure } from '@/utils/failure';
import { getTodayAttendance } from './todayAttendance';
import { useTimer } from './useTimer';

/** How long the button waits for the times of a check-out: a lost connection may never answer. */
const PATIENCE = 10_000;

const readToday = () => _getTanggal(new Date());

/** How the employee's day stands, and what the card's button offers next. */
export function useCheckInCard() {
  const hasCheckedIn = useApp((app) => app.oprData.isCheckedIn === 1);
  const isOperatingUnit = useApp((app) => app.oprData.isOperatingUnit === 1);
  const isPublicNetwork = useApp((app) => app.isPublicNetwork === true);
  const today = useTimer(readToday);
  const [records, setRecords] = useState<AttendanceRecord[]>([]);

  /** After a check-out the shift stays until its times are there, or the card would offer a check-in for a moment. */
  const [isCheckedIn, setIsCheckedIn] = useState(hasCheckedIn);
  if (hasCheckedIn && !isCheckedIn) setIsCheckedIn(true);
  const isEnding = isCheckedIn && !hasCheckedIn;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new day brings new times
  useEffect(() => {
    let isNewest = true;
    async function load() {
      try {
        const loaded = toAttendanceRecords(await fetchAttendanceRecords());
        if (isNewest) setRecords(loaded);
      } catch (failure) {
        console.error('Error fetching today attendance:', describeFailure(failure));
      }
      if (isNewest) setIsCheckedIn(hasCheckedIn);
    }
    void load();
    const giveUp = setTimeout(() => setIsCheckedIn(hasCheckedIn), PATIENCE);
    return () => {
      isNewest = false;
      clearTimeout(giveUp);
    };
  }, [hasCheckedIn, today]);

  const todayAttendance = getTodayAttendance(records, today, isCheckedIn);
  const isComplete = Boolean(todayAttendance.masuk && todayAttendance.keluar);

  function renderLabel() {
    if (isComplete) return 'Kamu telah Absen';
    if (isOperatingUnit) return 'Change Activity';
    return isCheckedIn ? 'Absen Keluar' : 'Absen Masuk';
  }

  /** Checking in and out needs the site's own network. */
  const isButtonDisabled = () => !isOperatingUnit && (isPublicNetwork || isComplete);

  return { todayAttendance, isCheckedIn, isEnding, isPublicNetwork, renderLabel, isButtonDisabled };
}
