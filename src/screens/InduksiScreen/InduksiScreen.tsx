/*
 * Loads the employee's data, collects the entries and sends them after a confirmation. Whether the
 * form can be sent is not stored: toSubmission runs on each render, and its result is both the
 * condition for the send bar and the body of the request. A press on the bar opens the dialog, and
 * its OK starts the sending.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BackArrowPage,
  ConfirmDialog,
  LoadedContent,
  SendBar,
  StatusBand,
  useLoad,
  useSending,
} from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { fetchInductee, submitInduction } from '@/services/hse/induction';
import { colors } from '@/theme/colors';
import { describeFailure, failureText } from '@/utils/failure';
import { InductionFields } from './InductionFields';
import { type InductionEntries, toSubmission } from './induction';

/** Records the induction of somebody who is back from leave, with the vital signs of that day. */
export function InduksiScreen() {
  const { navigate } = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const form = useLoad(() => fetchInductee(nrp), [nrp], {
    onFailure: (failure) => console.warn('Failed to load the induction form:', describeFailure(failure)),
  });
  // An empty object counts as incomplete, so there is no send bar at first. Changes are merged
  // into the latest state, so quick ones don't undo each other.
  const [entries, setEntries] = useState<InductionEntries>({});
  const [isMessageVisible, showConfirmation] = useState(false);

  // It is undefined until the employee's data is there and the entries pass. Typing 70.1 as suhu
  // takes the send bar away again.
  const submission = form.data && toSubmission(entries, form.data);
  const { isSending, send } = useSending();
  // The dialog is closed first, before any message about the sending. The check also narrows the
  // type for submitInduction.
  function handleKirim() {
    showConfirmation(false);
    if (!submission) return;
    void send(() => submitInduction(submission), {
      success: (message) => ['Info !', message],
      failure: (cause) => [`error${failureText(cause)}`],
      onOk: () => navigate('Home'),
    });
  }

  // While isSending holds, the bar is removed and the content counts as loading, so the bar can't
  // start a second request.
  return (
    <View style={styles.page}>
      <StatusBand color="#0F4C75" />
      <BackArrowPage
        title="Form Induksi"
        ke="Home"
        onKeyPress={(home) => navigate(home)}
        contentContainerStyle={styles.content}
        foot={
          submission &&
          !isSending && (
            <SendBar label="Kirim Induksi" color={colors.darkOrange} onPress={() => showConfirmation(true)} />
          )
        }
      >
        <LoadedContent {...form} isLoading={form.isLoading || isSending}>
          {form.data && (
            <InductionFields
              inductee={form.data}
              entries={entries}
              onEnter={(change) => setEntries((entries) => ({ ...entries, ...change }))}
            />
          )}
        </LoadedContent>
      </BackArrowPage>
      <ConfirmDialog
        visible={isMessageVisible}
        question="Data induksi anda sudah benar?"
        onOk={handleKirim}
        onClose={() => showConfirmation(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
});
