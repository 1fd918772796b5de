/*
 * Loads one attendance report and shows it from top to bottom: the employee, the summary figures,
 * then the daily index as a table. Summary names come from the reply's own keys, with underscores
 * turned into spaces. An empty figure becomes a dash; without the trim check it would count as
 * zero and read 0.00.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomHeader, LoadingIndicator, ScrollView, Text, useLoad } from '@/components/kit';
import { appStore } from '@/context';
import { siteApiOf } from '@/context/useSites';
import { fetchAttendanceReport } from '@/services/attendance/records';
import { tailwindColors } from '@/theme/tailwindColors';
import { describeFailure } from '@/utils/failure';
import { DataTable } from './DataTable';
import { UserInformation } from './UserInformation';

/**
 * Reads the store when it is called, not when the module loads, so the site is the one current at
 * that moment.
 */
const handleGetDataDetail = () => fetchAttendanceReport(siteApiOf(appStore.getState()));

/** 20 is shown as 20.00, and what is no number as it came. */
const formatFigure = (figure: string) =>
  figure.trim() && Number.isFinite(Number(figure)) ? Number(figure).toFixed(2) : figure || '-';

/** The employee's attendance in figures, and the index behind them. What could not be loaded stays empty. */
export function AttendanceRecordDetail() {
  // The empty list means that no changing value triggers another load. A failure is only logged:
  // `data` is then undefined, and the fallbacks below draw an empty summary and no table.
  const { data, isLoading } = useLoad(handleGetDataDetail, [], {
    onFailure: (failure) => console.error('error', describeFailure(failure)),
  });
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      <CustomHeader title="Attendance Record Detail" back="Back to ESS Menu" color="#C01825" />
      {isLoading ? (
        <LoadingIndicator />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <UserInformation dataInfo={data?.employee} />
          <View style={styles.rule} />
          <View style={styles.summary}>
            <Text role="heading" aria-level={2} style={styles.title}>
              Summary :
            </Text>
            {Object.entries(data?.summary ?? {}).map(([name, figure]) => (
              <Text key={name} style={styles.figure}>
                {name.replaceAll('_', ' ')}: {formatFigure(figure)}
              </Text>
            ))}
          </View>
          <DataTable attendanceIndex={data?.index ?? []} />
        </ScrollView>
      )}
    </View>
  );
}

/**
 * `flexGrow` on the content lets it fill a tall screen, which gives the table's grid height to
 * grow into.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: tailwindColors.white },
  content: { flexGrow: 1 },
  rule: { height: 1, marginHorizontal: 16, backgroundColor: tailwindColors.grey300 },
  summary: { gap: 4, padding: 16 },
  title: { fontSize: 15, fontWeight: '600', color: tailwindColors.grey900 },
  figure: { fontSize: 14, color: tailwindColors.grey700 },
});
