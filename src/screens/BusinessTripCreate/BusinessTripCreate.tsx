/*
 * Collects a business trip in one form object, sends it and tells the result in a dialog. The
 * fields share that object and its setter through `field`, so what they show always comes from
 * this component's state. Submitting checks that the form is complete and then goes through
 * `send`, whose callbacks set the dialog. Closing the dialog after a success leaves for the list
 * of trips, while after a failure the page stays.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, CustomDialog, FormContainer, TextInput, useSending } from '@/components/kit';
import { useApp } from '@/context';
import type { StackNavigation } from '@/context/navigation';
import { publicNameOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { createBusinessTrip } from '@/services/ess/trips';
import { colors } from '@/theme/colors';
import { describeFailure } from '@/utils/failure';
import { AkomodasiForm } from './AkomodasiForm';
import { type FieldProps, initialState, isComplete } from './businessTripForm';
import { CategoryForm } from './CategoryForm';
import { DateForm } from './DateForm';
import { InputFile } from './InputFile';

const submitColors = { enabled: colors.blue, disabled: '#d1d5db' };

/** Asks for a business trip, with the invitation and the wanted accommodations. */
export function BusinessTripCreate() {
  const navigation = useNavigation<StackNavigation>();
  const nrp = useApp(({ userData }) => userData.nrp);
  const publicName = useApp(publicNameOf);
  const { isSending, isLocked, send } = useSending();
  // Undefined means that no dialog is open; visibility is derived from it and has no state of its
  // own.
  const [dialog, setDialog] = useState<{ type: 'success' | 'error'; message: string }>();

  // The function itself is passed, so React calls it for the first drawing only, and the dates
  // start at that day.
  const [formData, setFormData] = useState(initialState);
  // A function as entry receives the field's value from the latest form, so two changes in a row
  // both count: adding A and then B to an empty list gives [A, B]. The empty dependency list keeps
  // the setter the same between drawings, which the callbacks in AkomodasiForm depend on to stay
  // the same, too.
  const handleSetFormData: FieldProps['handleSetFormData'] = useCallback(
    (field, entry) =>
      setFormData((form) => ({ ...form, [field]: typeof entry === 'function' ? entry(form[field]) : entry })),
    [],
  );
  const field = { formData, handleSetFormData };

  // Accommodations may stay empty: the check covers title, type, location, budget and the
  // attachment's uri. After a failure the entries are kept for another try; after a success a
  // fresh form takes their place, with its dates worked out anew.
  function handleSubmit() {
    if (!isComplete(formData)) return alert('Lengkapi Data!');
    void send(() => createBusinessTrip(publicName, nrp, formData), {
      success: () => ['Success', 'Success Create Business Trip'],
      failure(cause) {
        console.error('error', describeFailure(cause));
        return ['Error', 'Whoops something went wrong'];
      },
      onSuccess([, message = '']) {
        setFormData(initialState());
        setDialog({ type: 'success', message });
      },
      onFailure: ([, message = '']) => setDialog({ type: 'error', message }),
    });
  }

  // `dialog` is still the value from this drawing after the state is cleared, so its type can be
  // read afterwards. An error only closes the dialog.
  function closeDialog() {
    setDialog(undefined);
    if (dialog?.type === 'success') navigation.replace('BusinessTrip'); // a new history, above the one that led here
  }

  return (
    <>
      <FormContainer
        title="Create Business Trip"
        subtitle="Fill in the business trip details"
        onBack={navigation.goBack}
        submitLabel="Submit"
        onSubmit={handleSubmit}
        canSubmit={isComplete(formData)}
        submitColors={submitColors}
        isBusy={isSending}
        isLocked={isLocked}
      >
        <Card>
          <TextInput
            label="Agenda"
            value={formData.title}
            onChangeText={(title) => handleSetFormData('title', title)}
          />
          <CategoryForm {...field} />
          <View style={styles.dates}>
            <DateForm {...field} title="Awal Dinas" />
            <DateForm {...field} title="Terakhir Dinas" />
          </View>
          <TextInput
            label="Tempat"
            value={formData.location}
            onChangeText={(location) => handleSetFormData('location', location)}
          />
          <TextInput
            label="Uang Dinas"
            value={formData.budget}
            onChangeText={(budget) => handleSetFormData('budget', budget)}
            keyboardType="numeric"
          />
        </Card>
        <Card>
          <InputFile {...field} />
        </Card>
        <Card>
          <AkomodasiForm {...field} />
        </Card>
      </FormContainer>
      <CustomDialog message="" {...dialog} visible={dialog !== undefined} onClose={closeDialog} />
    </>
  );
}

const styles = StyleSheet.create({
  /** One under the other on a phone where a date doesn't fit into half the width. */
  dates: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
