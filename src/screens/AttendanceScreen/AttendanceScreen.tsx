/*
 * Loads the attendance days of the signed-in employee and lists them under fixed column titles. A
 * floating button opens the revision dialog, which sits beside the table and not inside it. The
 * titles lie outside the loaded content, so they don't depend on the state of the load.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Divider, EmptyListAbsensi, FabButton, Icon, List, LoadedContent, TopBar, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alertFailure } from '@/platform/alerts';
import { fetchAttendanceDays } from '@/services/attendance/records';
import { colors } from '@/theme/colors';
import { AttendanceRevision } from './AttendanceRevision';
import { ColumnTitles, DayRow } from './DayRow';

/** The employee's attendance as a plain table, with a dialog that asks for corrections. */
export function AttendanceScreen() {
  const { goBack } = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  // The number is a dependency, so the days are loaded for another employee when it changes.
  const days = useLoad(() => fetchAttendanceDays(nrp), [nrp], { onFailure: alertFailure });
  // This flag is passed on as visibility and doesn't decide whether the dialog is mounted.
  // Mounting it on demand would throw away the entries at each closing.
  const [isRevising, setIsRevising] = useState(false);
  const { bottom } = useSafeAreaInsets();
  // The bottom inset is padding on the whole page, which lifts both the list and the floating
  // button above the system's bar.
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      <TopBar title="Attendance Record" onBack={goBack} />
      <View style={styles.body}>
        <View role="table" style={styles.body}>
          <ColumnTitles />
          <LoadedContent {...days}>
            {days.data ? (
              <List
                role="rowgroup"
                data={days.data}
                renderItem={({ item }) => <DayRow day={item} />}
                ItemSeparatorComponent={Divider}
                contentContainerStyle={styles.rows}
              />
            ) : (
              <EmptyListAbsensi />
            )}
          </LoadedContent>
        </View>
        <FabButton aria-label="Ajukan revisi" onPress={() => setIsRevising(true)}>
          <Icon name="pencil" size={24} color={colors.white} />
        </FabButton>
      </View>
      <AttendanceRevision isVisible={isRevising} onHide={() => setIsRevising(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  body: { flex: 1 },
  rows: { paddingBottom: 90 }, // the last day can be scrolled clear of the button
});
