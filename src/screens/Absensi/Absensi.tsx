/*
 * Shows the employee's attendance as a table or as cards, and leads to the form that corrects a
 * day. `useLoad` holds the records and their `reload`, which serves both the list's refresh and
 * `useRevisionResult`, the hook that reads the route's parameters. A long press on a day opens the
 * form filled in, while the button below opens it empty. The overtime report is downloaded on its
 * own, with its progress in a modal.
 */
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  DownloadModal,
  EmptyData,
  Icon,
  LoadedContent,
  PageContainer,
  StyledButton,
  Text,
  useLoad,
} from '@/components/kit';
import { type PageProps, useStack } from '@/context/navigation';
import { alertFailure } from '@/platform/alerts';
import { haptics } from '@/platform/haptics';
import { fetchAttendanceRecords, toAttendanceRecords } from '@/services/attendance/records';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { isRecorded } from '@/utils/attendanceTime';
import { AttendanceCards } from './AttendanceCards';
import { AttendanceTable } from './AttendanceTable';
import { useOvertimeDownload } from './useOvertimeDownload';
import { useRevisionResult } from './useRevisionResult';

/** Null when the site says that there is nothing: false, 0 or "". */
async function loadRecords() {
  const attendance = await fetchAttendanceRecords();
  // `includes` compares strictly, so an empty array isn't caught here and goes on to
  // `toAttendanceRecords`. The cast only satisfies the compiler, since the list's element type is
  // narrower than the answer's.
  return [false, 0, ''].includes(attendance as '') ? null : toAttendanceRecords(attendance);
}

/** The employee's own attendance, day by day, and the way to have a day corrected. */
export function Absensi({ route }: PageProps<'Absensi'>) {
  const navigation = useStack();
  const records = useLoad(loadRecords, [], { onFailure: alertFailure, reloadsWhenLate: true });
  const { data, reload } = records;
  const [isTable, setIsTable] = useState(true);
  // A date to highlight and a message come back through the route's parameters, so this must stay
  // after `useLoad`, which supplies `reload`.
  const { snackbar, highlightedDate } = useRevisionResult(route.params, reload);
  const { downloadProgress, isDownloading, cancelDownload, downloadOvertime } = useOvertimeDownload();

  // Kept from drawing to drawing, as the rows are.
  const reviseDay = useCallback(
    (tanggal: string, masuk: string) => {
      haptics.play('impactMedium');
      // A day without a recorded check-in sends an empty time, so that the form doesn't start with
      // a placeholder as if it were a time.
      navigation.navigate('AttendanceRevision', {
        initialDate: tanggal,
        initialTimeIn: isRecorded(masuk) ? masuk : '',
      });
    },
    [navigation],
  );

  // Table and cards are different components with the same props. Switching therefore mounts the
  // other one afresh, and state kept inside the list, such as its scroll position, is lost.
  const Days = isTable ? AttendanceTable : AttendanceCards;
  return (
    <>
      <PageContainer
        title="Catatan Kehadiran"
        subtitle={`${data?.length ?? 0} catatan kehadiran`}
        onBack={navigation.goBack}
        pageBackgroundColor={tailwindColors.grey100}
        safeAreaBackgroundColor={tailwindColors.grey100}
        rightActions={
          <Pressable
            role="button"
            aria-label={isTable ? 'Tampilkan kartu' : 'Tampilkan tabel'}
            hitSlop={12}
            onPress={() => setIsTable(!isTable)}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <Icon name={isTable ? 'view-agenda-outline' : 'table-large'} size={24} color={greys.title} />
          </Pressable>
        }
      >
        <View style={styles.content}>
          <LoadedContent {...records}>
            {data ? (
              <Days data={data} onRefresh={reload} onItemLongPress={reviseDay} highlightedDate={highlightedDate} />
            ) : (
              <EmptyData icon="history" text="No Data" />
            )}
          </LoadedContent>
          <View style={styles.buttons}>
            <StyledButton aria-label="Unduh laporan lembur" onPress={downloadOvertime} style={styles.download}>
              <Icon name="download" size={24} color="#bd3228ff" />
            </StyledButton>
            <StyledButton onPress={() => navigation.navigate('AttendanceRevision')} style={styles.revise}>
              <Icon name="pencil" size={24} color={tailwindColors.white} />
              <Text style={styles.label}>REVISI KEHADIRAN</Text>
            </StyledButton>
          </View>
        </View>
      </PageContainer>
      {snackbar}
      <DownloadModal visible={isDownloading} progress={downloadProgress} onClose={cancelDownload} />
    </>
  );
}

/**
 * The buttons float over the list and cover its lowest 66 points: 56 of height and 10 of margin. A
 * radius of 28, half of 56, makes the download button a circle and rounds the ends of the other.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  pressed: { opacity: 0.5 },
  buttons: { position: 'absolute', left: 10, right: 10, bottom: 10, flexDirection: 'row', gap: 10 },
  download: { width: 56, minHeight: 56, borderRadius: 28, backgroundColor: tailwindColors.white },
  revise: { flex: 1, gap: 12, minHeight: 56, borderRadius: 28, backgroundColor: '#F44336' },
  label: { flexShrink: 1, fontSize: 14, fontWeight: '600', letterSpacing: 0.5, color: tailwindColors.white },
});
