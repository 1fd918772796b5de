/*
 * A form for correcting the attendance of one day. The chosen date drives the loading of the
 * recorded times, and the times on show are worked out at each drawing from the employee's own
 * choice, the record and the route's first values. One check serves twice: while drawing it names
 * the field to mark, and on submit it stops the request and gives the message. A successful
 * request goes back to the page Absensi with the message and the revised date.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  aboveSubmit,
  Card,
  DateField,
  FormContainer,
  OptionField,
  TextInput,
  TimeField,
  useLoad,
  useMistake,
  useSending,
  useSnackbar,
} from '@/components/kit';
import { appStore, useApp } from '@/context';
import { type PageProps, useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import {
  fetchRevisionReasons,
  fetchTimeInOut,
  type RecordedTimes,
  submitRevision,
} from '@/services/attendance/revision';
import { colors } from '@/theme/colors';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { toTime } from '@/utils/attendanceTime';
import { _getTanggal } from '@/utils/date';
import type { ServerOption } from '@/utils/serverOption';

/** What keeps a day from being revised, and why. */
function findMistake(entries: { tanggal: string; in: string; out: string; remark: string }, day?: RecordedTimes) {
  // The search stops at the first empty entry in the order in, out, remark, so one mistake is
  // reported at a time. With in "05:30", out "" and remark "", the answer names out.
  const incomplete = (['in', 'out', 'remark'] as const).find((entry) => !entries[entry]);
  if (incomplete) return [incomplete, 'Isian tidak lengkap!'] as const;
  // This compares texts, which agrees with the calendar as long as both dates are written year
  // first with padded numbers: "2026-03-10" sorts after "2026-03-09". Today itself passes.
  if (entries.tanggal > _getTanggal(new Date())) return ['tanggal', 'Tanggal tidak valid!'] as const;
  // The comparison with false matters: a day that is still loading is undefined and must not be
  // marked as having no working hours.
  if (day?.hasWorkingHours === false) return ['tanggal', 'Tidak dapat revisi pada tanggal tersebut (Roster)'] as const;
}

type Day = NonNullable<PageProps<'AttendanceRevision'>['route']['params']>;

/** Asks the superiors to correct one day of the employee's attendance. */
export function AttendanceRevision({ route }: PageProps<'AttendanceRevision'>) {
  const { initialDate, initialTimeIn } = route.params ?? { initialDate: '', initialTimeIn: '' };
  // Another initialDate changes the key, so React mounts a fresh form and the entries start over.
  // Without the key the state below would keep the date of the earlier route.
  return <RevisionForm key={initialDate} initialDate={initialDate} initialTimeIn={initialTimeIn} />;
}

function RevisionForm({ initialDate, initialTimeIn }: Day) {
  const navigation = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const { snackbar, show } = useSnackbar({ duration: 4000, actionText: 'Tutup', style: aboveSubmit });

  const [tanggal, setTanggal] = useState(initialDate || _getTanggal(new Date()));
  // Holds what the employee has picked by hand. A missing entry means that the field still follows
  // the record.
  const [chosen, setChosen] = useState<{ in?: string; out?: string }>({});
  const [reason, setReason] = useState<ServerOption>();
  const [remark, setRemark] = useState('');
  const { isSending, isLocked, send } = useSending();

  const reasons = useLoad(fetchRevisionReasons, []);
  const recorded = useLoad(() => fetchTimeInOut(nrp, tanggal), [nrp, tanggal]);
  // Takes the day as a parameter so that handleSubmit can work out the times from a day that has
  // just arrived, before the next drawing. With masuk "05:30" and nothing chosen, in is "05:30";
  // once "06:00" is picked, that wins. The route's time counts for its own date alone.
  const timesOf = (day?: RecordedTimes) => ({
    in: chosen.in ?? day?.masuk ?? (tanggal === initialDate ? toTime(initialTimeIn) : ''),
    out: chosen.out ?? day?.keluar ?? '',
  });
  const times = timesOf(recorded.data);
  const mistakes = useMistake(findMistake({ tanggal, remark, ...times }, recorded.data)?.[0]);

  function changeDate(day: string) {
    setChosen({}); // the times of another day
    // Setting the same date again would change no state and so start no load, hence the explicit
    // one.
    if (day === tanggal) void recorded.load();
    else setTanggal(day);
  }

  async function handleSubmit() {
    const day = recorded.data ?? (await recorded.load()); // only the site knows whether the day can be revised
    if (!day) {
      // The snackbar belongs to this page, so it is of use while the page has the focus. After
      // that an alert takes over, unless another employee has signed in meanwhile. The store is
      // read directly because nrp here is the one from when the button was pressed.
      if (navigation.isFocused()) show('Terjadi Kesalahan!');
      else if (appStore.getState().userData.nrp === nrp) alert('Terjadi Kesalahan!'); // left, and nothing has been sent
      return;
    }
    const request = { nrp, tanggal, ...timesOf(day), reason: reason?.code, remark };
    // If the times were drawn as "" and the load above brings "05:30", this press ends here and
    // the next one sends.
    if (request.in !== times.in || request.out !== times.out) return; // the employee has yet to see what has arrived
    const [, mistake] = findMistake(request, day) ?? [];
    if (mistake) {
      show(mistake);
      return mistakes.show();
    }

    await send(() => submitRevision(request), {
      success: (reply) => [reply ? `Success, ${reply}` : 'Revision successful'],
      failure: () => ['Terjadi Kesalahan!'],
      onSuccess: ([revisionMessage]) =>
        navigation.popTo('Absensi', { revisionSuccess: true, revisionMessage, revisedDate: tanggal }),
      onFailure: ([text]) => show(text),
    });
  }

  return (
    <>
      <FormContainer
        title="Revisi Kehadiran"
        subtitle="Ajukan revisi untuk kehadiran Anda"
        onBack={navigation.goBack}
        submitLabel="KIRIM"
        onSubmit={handleSubmit}
        canSubmit={reason !== undefined && remark !== ''}
        isBusy={isSending || recorded.isLoading || recorded.isRefreshing}
        isLocked={isLocked}
        scrollRef={mistakes.scroll}
      >
        <Card>
          <DateField
            {...mistakes.markOf('tanggal')}
            label="Tanggal Kehadiran"
            value={tanggal}
            onChange={changeDate}
            maximumDate={new Date()}
          />
          <View style={styles.times}>
            <TimeField
              {...mistakes.markOf('in')}
              label="Checkin"
              value={times.in}
              onChange={(time) => setChosen({ ...chosen, in: time })}
              maxFontSizeMultiplier={columnFontLimit}
              containerStyle={styles.time}
            />
            <TimeField
              {...mistakes.markOf('out')}
              label="Checkout"
              value={times.out}
              onChange={(time) => setChosen({ ...chosen, out: time })}
              maxFontSizeMultiplier={columnFontLimit}
              containerStyle={styles.time}
            />
          </View>
          <OptionField
            label="Alasan"
            value={reason}
            onChange={setReason}
            options={{ ...reasons, load: async () => (await reasons.load()) ?? [] }} // the sheet says that there are none
            title="Pilih Alasan"
            noun="alasan"
            icon="file-document-edit-outline"
            itemIcon="text-box-outline"
            color={colors.primary}
            backgroundColor="#FEE2E2"
            emptyText="Alasan tidak ditemukan"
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
    </>
  );
}

/**
 * Two halves and a gap of 12 are wider than the row. Since React Native doesn't shrink views by
 * default, flexShrink is what makes them fit.
 */
const styles = StyleSheet.create({
  times: { flexDirection: 'row', gap: 12 },
  time: { flexShrink: 1, width: '50%' },
});
