import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, ChoiceField, FormContainer, TextInput } from '@/components/kit';
import { OptionSheet } from '@/components/pickers/OptionSheet';
import type { ServerOption } from '@/components/pickers/pickerOption';
import { useLoad } from '@/components/useLoad';
import { useSnackbar } from '@/components/useSnackbar';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { dateTimePicker } from '@/platform/dateTimePicker';
import type { AttendanceRoutes } from '@/routes/attendanceScreens';
import { colors } from '@/theme/colors';
import { formatDate, formatTime, toDay } from '@/utils/attendanceTime';
import { _getTanggal, _stringTimeToDate, getWaktu } from '@/utils/date';
import { fetchRevisionReasons, fetchTimeInOut, submitRevision } from './service';

type Day = NonNullable<AttendanceRoutes['AttendanceRevision']>;

/** Asks the superiors to correct one day of the employee's attendance. */
export function AttendanceRevision({ route }: StaticScreenProps<AttendanceRoutes['AttendanceRevision']>) {
  const { initialDate, initialTimeIn } = route.params ?? { initialDate: '', initialTimeIn: '' };
  return <RevisionForm key={initialDate} initialDate={initialDate} initialTimeIn={initialTimeIn} />;
}

function RevisionForm({ initialDate, initialTimeIn }: Day) {
  const navigation = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const { snackbar, show } = useSnackbar({ duration: 4000, actionText: 'Tutup' });
  const tellFailure = () => show('Terjadi Kesalahan!');

  const [tanggal, setTanggal] = useState(initialDate || _getTanggal(new Date()));
  const [chosen, setChosen] = useState<{ in?: string; out?: string }>({});
  const [reason, setReason] = useState<ServerOption>();
  const [remark, setRemark] = useState('');
  const [isChoosingReason, setIsChoosingReason] = useState(false);
  const [isSending, setIsSending] = useState(false);

  const reasons = useLoad(fetchRevisionReasons, []);
  const recorded = useLoad(() => fetchTimeInOut(nrp, tanggal), [nrp, tanggal], { onFailure: tellFailure });
  const known = recorded.data ?? { masuk: tanggal === initialDate ? initialTimeIn : '', keluar: '' };
  const timeIn = chosen.in ?? formatTime(known.masuk);
  const timeOut = chosen.out ?? formatTime(known.keluar);

  async function pickDate() {
    const day = await dateTimePicker.pick({ mode: 'date', value: toDay(tanggal), maximumDate: new Date() });
    if (!day) return;
    setTanggal(_getTanggal(day));
    setChosen({}); // the times of another day
  }

  async function pickTime(field: 'in' | 'out', time: string) {
    const picked = await dateTimePicker.pick({ mode: 'time', value: time ? _stringTimeToDate(time) : new Date() });
    if (picked) setChosen((times) => ({ ...times, [field]: getWaktu(picked) }));
  }

  async function handleSubmit() {
    const day = recorded.data ?? (await recorded.load()); // only the site knows whether the day can be revised
    if (!day) return;
    if (!timeIn || !timeOut || !remark) return show('Isian tidak lengkap!');
    if (tanggal > _getTanggal(new Date())) return show('Tanggal tidak valid!');
    if (!day.hasWorkingHours) return show('Tidak dapat revisi pada tanggal tersebut (Roster)');

    setIsSending(true);
    try {
      const message = await submitRevision({ nrp, tanggal, in: timeIn, out: timeOut, reason: reason?.code, remark });
      if (navigation.isFocused())
        navigation.popTo('Absensi', {
          revisionSuccess: true,
          revisionMessage: message && `Success, ${message}`,
          revisedDate: tanggal,
        });
    } catch {
      setIsSending(false);
      tellFailure();
    }
  }

  const isBusy = isSending || recorded.isLoading;
  return (
    <>
      <FormContainer
        title="Revisi Kehadiran"
        subtitle="Ajukan revisi untuk kehadiran Anda"
        onBack={navigation.goBack}
        submitLabel="KIRIM"
        onSubmit={handleSubmit}
        canSubmit={reason !== undefined && remark !== '' && !isBusy}
        isBusy={isBusy}
        isLocked={isBusy}
      >
        <Card>
          <ChoiceField label="Tanggal Kehadiran" value={formatDate(tanggal)} icon="calendar" onPress={pickDate} />
          <View style={styles.times}>
            <ChoiceField
              label="Checkin"
              value={timeIn}
              icon="clock-outline"
              onPress={() => pickTime('in', timeIn)}
              containerStyle={styles.time}
            />
            <ChoiceField
              label="Checkout"
              value={timeOut}
              icon="clock-outline"
              onPress={() => pickTime('out', timeOut)}
              containerStyle={styles.time}
            />
          </View>
          <ChoiceField
            label="Alasan"
            value={reason?.name ?? ''}
            onPress={() => setIsChoosingReason(true)}
            disabled={reasons.isLoading}
            placeholder={reasons.isLoading ? 'Loading...' : undefined}
          />
          <TextInput
            label="Penjelasan Alasan"
            value={remark}
            onChangeText={setRemark}
            placeholder="Tuliskan penjelasan alasan"
            multiline
            numberOfLines={6}
          />
        </Card>
      </FormContainer>
      {snackbar}
      <OptionSheet
        visible={isChoosingReason}
        onClose={() => setIsChoosingReason(false)}
        options={reasons.data ?? []}
        onSelect={(option) => {
          setReason(option);
          setIsChoosingReason(false);
        }}
        title="Pilih Alasan"
        noun="alasan"
        icon="file-document-edit-outline"
        itemIcon="text-box-outline"
        color={colors.primary}
        backgroundColor="#FEE2E2"
        emptyText="Alasan tidak ditemukan"
      />
    </>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', gap: 12 },
  time: { flexShrink: 1, width: '50%' },
});
