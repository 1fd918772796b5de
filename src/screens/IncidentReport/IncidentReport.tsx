/*
 * Keeps one report in state, shows it in cards of fields and sends it as a whole. Fields pass
 * their changes to enter, while useIncidentForm supplies the lists to choose from and the site's
 * name for the submission. Submitting runs post through send, and the outcome is told in the
 * snackbar. Success alone sets isSent, which closes the submit button and starts the timer that
 * leaves the screen.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  aboveSubmit,
  Card,
  DateField,
  FormContainer,
  PhotoField,
  SectionHeader,
  TextInput,
  TimeField,
  useLoad,
  useSending,
  useSnackbar,
} from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { useOnFocus } from '@/context/useOnFocus';
import { publicApiOf } from '@/context/useSites';
import { getIncidentForm, submitIncidentReport } from '@/services/hse/incident';
import { IN_DOUBT, isInDoubt } from '@/services/http';
import { describeFailure, failureText } from '@/utils/failure';
import { ListField } from './ListField';
import { RowsCard } from './RowsCard';
import { canSend, newReport, type Report, SHORTEST_TEXT, toSubmission } from './report';

/** Long enough to read that the report has arrived. */
const CLOSES_AFTER_MS = 2000;

/** Tells the head office of an accident or a near miss. */
export function IncidentReport() {
  const navigation = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const form = useIncidentForm(nrp);
  // The function runs for the first render only, so date and time start at the moment the screen
  // was opened and don't move on while the report is being written.
  const [report, setReport] = useState(() => newReport(new Date()));
  // Builds on the latest state and not on the report of this render, so that two changes in quick
  // succession are both kept.
  const enter = (change: Partial<Report>) => setReport((report) => ({ ...report, ...change }));

  const { snackbar, show } = useSnackbar({ duration: 4000, actionText: 'Tutup', style: aboveSubmit });
  const { isSending, send } = useSending();
  const [isSent, setIsSent] = useState(false);
  // useCallback hands over a new function only when isSent or navigation changes. Otherwise each
  // render, such as that for the snackbar, would bring a new one and could start the wait over.
  useOnFocus(
    useCallback(() => {
      if (!isSent) return;
      const closing = setTimeout(navigation.goBack, CLOSES_AFTER_MS);
      // A timer left running could call goBack after the user has already moved on, and close
      // another screen.
      return () => clearTimeout(closing);
    }, [isSent, navigation]),
  );

  async function post() {
    await submitIncidentReport(toSubmission(report, nrp, form.data?.siteName ?? ''));
    // Reached only when the submission has not thrown. After a failure isSent stays false, so the
    // same report can be sent again.
    setIsSent(true);
  }
  const handlePostIncident = () =>
    send(post, {
      success: () => ['Data berhasil disimpan! Terimakasih atas partisipasi anda'],
      failure(cause) {
        console.warn('Error:', describeFailure(cause));
        // The log gets the described failure, the user a short text: IN_DOUBT where isInDoubt
        // holds for the cause, and the failure's own text otherwise.
        return [`Error: ${textOfThreeLines(cause)}`];
      },
      onSuccess: ([text]) => show(text),
      onFailure: ([text]) => show(text),
    });

  return (
    <>
      <FormContainer
        title="Pelaporan Kecelakaan"
        subtitle="Pelaporan Kecelakaan dan Nyaris Celaka"
        onBack={navigation.goBack}
        submitLabel="KIRIM"
        onSubmit={handlePostIncident}
        canSubmit={canSend(report) && !isSent}
        isBusy={isSending}
      >
        <View>
          <SectionHeader title="FOTO KEJADIAN" indicatorColor="#FF9800" />
          <Card>
            <PhotoField
              value={report.image}
              onChange={(image) => enter({ image })}
              helperText="Upload foto bukti kecelakaan"
            />
          </Card>
        </View>
        <View>
          <SectionHeader title="WAKTU KEJADIAN" indicatorColor="#2196F3" />
          <Card style={styles.moment}>
            <DateField
              label="Tanggal"
              value={report.tanggal}
              onChange={(tanggal) => enter({ tanggal })}
              format={String}
              containerStyle={styles.date}
            />
            <TimeField
              label="Waktu"
              value={report.waktu}
              onChange={(waktu) => enter({ waktu })}
              containerStyle={styles.time}
            />
          </Card>
        </View>
        <View>
          <SectionHeader title="DETAIL KEJADIAN" indicatorColor="#F44336" />
          <Card>
            <ListField
              list="jenisKejadian"
              form={form}
              label="Jenis Kejadian"
              value={report.jenis_kejadian}
              onChange={(jenis_kejadian) => enter({ jenis_kejadian })}
            />
            <TextInput
              label="Deskripsi Kejadian"
              value={report.uraian}
              onChangeText={(uraian) => enter({ uraian })}
              {...lengthOf(report.uraian)}
              multiline
              numberOfLines={6}
            />
          </Card>
        </View>
        <RowsCard
          list="korban"
          form={form}
          label="Pelaku / Korban"
          rows={report.korban}
          onChange={(korban) => enter({ korban })}
        />
        <RowsCard
          list="units"
          form={form}
          label="Alat Berat (Bila Ada)"
          rows={report.unit}
          onChange={(unit) => enter({ unit })}
        />
        <Card>
          <ListField
            list="lokasi"
            form={form}
            label="Lokasi"
            value={report.tempat_kejadian}
            onChange={(tempat_kejadian) => enter({ tempat_kejadian })}
          />
          <TextInput
            label="Detail Lokasi"
            value={report.detail_tempat_kejadian}
            onChangeText={(detail_tempat_kejadian) => enter({ detail_tempat_kejadian })}
            {...lengthOf(report.detail_tempat_kejadian)}
            multiline
            numberOfLines={6}
          />
        </Card>
      </FormContainer>
      {snackbar}
    </>
  );
}

/** More than that the strip doesn't show, and this is what matters. */
const textOfThreeLines = (cause: unknown) => (isInDoubt(cause) ? IN_DOUBT : failureText(cause));

/**
 * Built from the same limit that canSend checks, so the hint and the check can't drift apart:
 * "Minimal 6 karakter". It serves as placeholder and as error message.
 */
const SHORTEST = `Minimal ${SHORTEST_TEXT} karakter`;

/** The first letter hides the placeholder, but the text has to grow on. */
const lengthOf = (text: string) => ({
  placeholder: SHORTEST,
  error: text !== '' && text.length < SHORTEST_TEXT,
  errorMessage: SHORTEST,
});

/** What the site offers. What has arrived stays, even if the site's address changes under a report that is being written. */
function useIncidentForm(nrp: string) {
  const publicApi = useApp(publicApiOf);
  const { data, hasFailed, load } = useLoad(() => getIncidentForm(publicApi, nrp), [publicApi, nrp], {
    keepsInView: true,
    onFailure: (failure) => console.warn('Error loading incident form:', describeFailure(failure)),
  });
  // Kept apart from the load's own state, so that only a repeated request shows as loading in the
  // fields, not the first one.
  const [isAskingAgain, setIsAskingAgain] = useState(false);
  // Takes the place of load for the fields. The flag is up while the request runs and comes down
  // before the result is returned.
  async function askAgain() {
    setIsAskingAgain(true);
    await load();
    setIsAskingAgain(false);
    return true; // the choices open in any case, and are empty after another failure
  }
  // A failure counts only as long as there is no data: once lists have arrived, a later load that
  // fails leaves them open to choose from.
  return { data, isLoading: isAskingAgain, hasFailed: hasFailed && !data, load: askAgain };
}

const styles = StyleSheet.create({
  moment: { flexDirection: 'row', gap: 12 },
  /** A narrow phone has room for the whole date only if the time gives way. */
  date: { flex: 4, width: 'auto' },
  time: { flex: 3, width: 'auto' },
});
