import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DownloadModal } from '@/components/download/DownloadModal';
import { Icon, PageContainer } from '@/components/kit';
import { LoadedContent } from '@/components/LoadedContent';
import { EmptyListAbsensi } from '@/components/older/EmptyListAbsensi';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { useSnackbar } from '@/components/useSnackbar';
import { type PageProps, useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { haptics } from '@/platform/haptics';
import { fetchAttendanceRecords, toAttendanceRecords } from '@/services/attendance/records';
import { tailwindColors } from '@/theme/tailwindColors';
import { isRecorded } from '@/utils/attendanceTime';
import { failureText } from '@/utils/failure';
import { AttendanceCards } from './AttendanceCards';
import { AttendanceTable } from './AttendanceTable';
import { useOvertimeDownload } from './useOvertimeDownload';

/** Null when the site says that there is nothing: false, 0 or "". */
async function loadRecords() {
  const attendance = await fetchAttendanceRecords();
  return [false, 0, ''].includes(attendance as '') ? null : toAttendanceRecords(attendance);
}

/** The employee's own attendance, day by day, and the way to have a day corrected. */
export function Absensi({ route }: PageProps<'Absensi'>) {
  const navigation = useStack();
  const records = useLoad(loadRecords, [], {
    onFailure: (failure) => alert(failureText(failure)),
    reloadsOnReturn: true,
  });
  const { data, load } = records;
  const [isTable, setIsTable] = useState(true);
  const [highlighted, setHighlighted] = useState<{ tanggal?: string }>({});
  const { snackbar, show } = useSnackbar({
    duration: 4000,
    actionText: 'Tutup',
    actionTextColor: tailwindColors.white,
    style: styles.snackbar,
  });
  const { downloadProgress, isDownloading, cancelDownload, downloadOvertime } = useOvertimeDownload();

  const { revisionSuccess, revisionMessage, revisedDate } = route.params ?? {};
  useEffect(() => {
    if (!revisionSuccess) return;
    show(revisionMessage || 'Revision successful');
    setHighlighted({ tanggal: revisedDate });
    navigation.setParams({ revisionSuccess: undefined, revisionMessage: undefined, revisedDate: undefined });
  }, [revisionSuccess, revisionMessage, revisedDate, show, navigation]);

  useEffect(() => {
    if (!highlighted.tanggal) return;
    const timer = setTimeout(() => setHighlighted({}), 5000);
    return () => clearTimeout(timer);
  }, [highlighted]);

  function reviseDay(tanggal: string, masuk: string) {
    haptics.play('impactMedium');
    navigation.navigate('AttendanceRevision', {
      initialDate: tanggal,
      initialTimeIn: isRecorded(masuk) ? masuk : '',
    });
  }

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
            <Icon name={isTable ? 'view-agenda-outline' : 'table-large'} size={24} color="#1A1A1A" />
          </Pressable>
        }
      >
        <View style={styles.content}>
          <LoadedContent {...records}>
            {data ? (
              <Days
                data={data}
                refreshing={records.isRefreshing}
                onRefresh={load}
                onItemLongPress={reviseDay}
                highlightedDate={highlighted.tanggal}
              />
            ) : (
              <EmptyListAbsensi />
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

const styles = StyleSheet.create({
  content: { flex: 1 },
  pressed: { opacity: 0.5 },
  buttons: { position: 'absolute', left: 10, right: 10, bottom: 10, flexDirection: 'row', gap: 10 },
  download: { width: 56, minHeight: 56, borderRadius: 28, backgroundColor: tailwindColors.white },
  revise: { flex: 1, gap: 12, minHeight: 56, borderRadius: 28, backgroundColor: '#F44336' },
  label: { flexShrink: 1, fontSize: 14, fontWeight: '600', letterSpacing: 0.5, color: tailwindColors.white },
  snackbar: { marginBottom: 66 }, // above the buttons
});
