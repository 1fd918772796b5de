import { createContext, type PropsWithChildren, use, useEffect, useMemo, useState } from 'react';
import { useHasLasted } from '@/components/useHasLasted';
import { useApp } from '@/context';
import { initialOprData } from '@/context/record';
import { type AttendanceRecord, fetchAttendanceRecords, toAttendanceRecords } from '@/services/attendance/records';
import { describeFailure } from '@/utils/failure';
import { hasOpenShift } from './nightShift';
import { useToday } from './useTimer';

type Attendance = {
  /** None until the site has answered, or has failed to. */
  records?: AttendanceRecord[];
  isCheckedIn: boolean;
  /** How the day stands is not known yet. */
  isWaiting: boolean;
};

const AttendanceContext = createContext<Attendance>({ isCheckedIn: false, isWaiting: true });

/** A lost connection may never answer. */
const PATIENCE = 10_000;

type Props = PropsWithChildren<{
  /** Another name loads the days again. */
  load: string;
  /** The home data will not come: only the days can tell. */
  hasFailed: boolean;
}>;

/** Loads the employee's days for the blocks that show them: when the page opens, and after each check-in and check-out. */
export function AttendanceProvider({ load, hasFailed, children }: Props) {
  const hasCheckedIn = useApp((app) => app.oprData.isCheckedIn === 1);
  const isUnknown = useApp((app) => app.oprData === initialOprData);
  const [records, setRecords] = useState<AttendanceRecord[]>();
  const today = useToday();
  const isIn = isUnknown ? hasOpenShift(records ?? [], today) : hasCheckedIn;

  /** After a check-out the shift stays until its times are there, or the card would offer a check-in for a moment. */
  const [wasIn, setWasIn] = useState(isIn);
  if (isIn && !wasIn) setWasIn(true);
  const isIncomplete = (isUnknown && !(hasFailed && records)) || wasIn !== isIn;
  const isWaiting = !useHasLasted(isIncomplete, PATIENCE) && isIncomplete;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each load has a name of its own
  useEffect(() => {
    let isNewest = true;
    void fetchAttendanceRecords()
      .then(toAttendanceRecords)
      .catch((failure) => console.error('Error fetching attendance:', describeFailure(failure)))
      .then((loaded) => {
        if (!isNewest) return;
        setRecords((last) => loaded ?? last ?? []);
        setWasIn(isIn);
      });
    return () => {
      isNewest = false;
    };
  }, [isIn, load]);

  const isCheckedIn = isIn || (isWaiting && wasIn);
  const attendance = useMemo(() => ({ records, isCheckedIn, isWaiting }), [records, isCheckedIn, isWaiting]);
  return <AttendanceContext value={attendance}>{children}</AttendanceContext>;
}

export const useAttendance = () => use(AttendanceContext);
