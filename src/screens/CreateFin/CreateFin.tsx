/*
 * Shows a form of three pickers, two dates and a row of text fields, and sends what was entered as
 * one adjustment. All values live in a single entries object, and small helpers produce the value
 * and handler props that tie a field to its key. On submit the entries are checked and converted
 * together with the user's nrp; an incomplete form ends in an alert and nothing is sent. While a
 * request runs, the fields are locked and the button shows that it is loading.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BackArrowPage, Button, DateField, Lockable, TextInput, useSending } from '@/components/kit';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { createAdjustment, type Master } from '@/services/fin/adjustments';
import { colors } from '@/theme/colors';
import { toLocalDate } from '@/utils/date';
import type { ServerOption } from '@/utils/serverOption';
import { type Entries, noEntries, toNewAdjustment } from './adjustment';
import { MasterPicker } from './MasterPicker';

/** Records an adjustment of an account's amount. The form stays as it is, for the next one. */
export function CreateFin() {
  const { navigate } = useStack();
  // The function itself is passed, not its result, so React calls it once, on mount: both dates
  // start as the day on which the form was opened.
  const [entries, setEntries] = useState(noEntries);
  const { isSending, send } = useSending({ servesAgain: true });

  // Merges into the latest state rather than the one this render saw, so two changes in quick
  // succession both survive.
  const enter = (entry: Partial<Entries>) => setEntries((others) => ({ ...others, ...entry }));
  // Props for a picker; the value is undefined until something is chosen, which is what the submit
  // check looks for.
  const choice = (master: Master) => ({
    master,
    value: entries[master],
    onChoose: (choice: ServerOption) => enter({ [master]: choice }),
  });
  // The type leaves out the three picked fields, because those hold an option and not a string.
  const text = (name: Exclude<keyof Entries, Master>) => ({
    value: entries[name],
    onChangeText: (text: string) => enter({ [name]: text }),
  });
  const day = (name: 'period' | 'dateInpt') => ({
    value: entries[name],
    onChange: (day: string) => enter({ [name]: day }),
    format: toLocalDate,
  });

  // The user's info may be absent, in which case nrp becomes an empty string. The completeness
  // check covers the entries but not nrp.
  function handleSubmitData() {
    const { nrp = '' } = appStore.getState().userInfo || {};
    const adjustment = toNewAdjustment(entries, nrp);
    if (!adjustment) return alert('lengkapi data');
    void send(() => createAdjustment(adjustment), { success: () => undefined });
  }

  return (
    <BackArrowPage ke="Home" title="Create Fin" onKeyPress={(home) => navigate(home)}>
      <Lockable isLocked={isSending} style={styles.fields}>
        <MasterPicker label="Company" {...choice('company')} />
        <MasterPicker label="Site" {...choice('site')} />
        <MasterPicker label="Division" {...choice('division')} />
        <TextInput label="Chart Account" keyboardType="numeric" {...text('chartAccount')} />
        <DateField label="Period" {...day('period')} />
        <TextInput label="Account Name" {...text('accountName')} />
        <TextInput label="Original Amount" keyboardType="numeric" {...text('originalAmount')} />
        <TextInput label="Adjustment" keyboardType="numeric" {...text('adjustment')} />
        <TextInput label="User Id" keyboardType="numeric" {...text('userId')} />
        <TextInput label="Cost Center" keyboardType="numeric" {...text('costCenter')} />
        <DateField label="Date input" {...day('dateInpt')} />
        <TextInput label="Ref" {...text('ref')} />
        <Button
          label="Simpan"
          backgroundColor={colors.kw7orange}
          loading={isSending}
          disabled={isSending}
          onPress={handleSubmitData}
        />
      </Lockable>
    </BackArrowPage>
  );
}

const styles = StyleSheet.create({
  fields: { alignSelf: 'center', gap: 16, width: '100%', maxWidth: 600, padding: 16 },
});
