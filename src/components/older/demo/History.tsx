/*
 * Sends two independent requests once, at mount: one field of the first attendance record becomes
 * the text, and the hour meters go to an alert. Each has its own `catch`, so one may fail without
 * stopping the other.
 */
import { useEffect, useState } from 'react';
import { Text } from '@/components/Text';
import { alert, alertFailure } from '@/platform/alerts';
import { fetchAttendanceRecords } from '@/services/attendance/records';
import { fetchHourMeters } from '@/services/operation/hourMeters';
import { listOf } from '@/utils/reply';

/** What the site answers, as it stands. */
export function History() {
  // Stays empty when there is no first record or it lacks `sp`: `JSON.stringify(undefined)` gives
  // undefined, which `??` turns into ''.
  const [sayapeduli, setSayapeduli] = useState('');
  useEffect(() => {
    fetchAttendanceRecords()
      .then((listAbsensi) => setSayapeduli(JSON.stringify(listOf(listAbsensi)[0]?.sp) ?? ''))
      .catch(alertFailure);
    fetchHourMeters()
      .then((listHm) => alert(JSON.stringify(listHm)))
      .catch(alertFailure);
  }, []);
  return <Text>{sayapeduli}</Text>;
}
