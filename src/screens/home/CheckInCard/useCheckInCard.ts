import { useApp } from '@/context';
import { useAttendance } from '../AttendanceProvider';
import { useToday } from '../useTimer';
import { getTodayAttendance } from './todayAttendance';

/** How the employee's day stands, and what the card's button offers next. */
export function useCheckInCard() {
  const isOperatingUnit = useApp((app) => app.oprData.isOperatingUnit === 1);
  const isPublicNetwork = useApp((app) => app.isPublicNetwork === true);
  const { records = [], isCheckedIn, isWaiting } = useAttendance();

  const todayAttendance = getTodayAttendance(records, useToday(), isCheckedIn);
  const isComplete = Boolean(todayAttendance.masuk && todayAttendance.keluar);

  function renderLabel() {
    if (isComplete) return 'Kamu telah Absen';
    if (isOperatingUnit) return 'Change Activity';
    return isCheckedIn ? 'Absen Keluar' : 'Absen Masuk';
  }

  /** Checking in and out needs the site's own network. */
  const isButtonDisabled = () => !isOperatingUnit && (isPublicNetwork || isComplete);

  return { todayAttendance, isCheckedIn, isWaiting, isPublicNetwork, renderLabel, isButtonDisabled };
}
