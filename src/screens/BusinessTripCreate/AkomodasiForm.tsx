/*
 * Shows the accommodations chosen for a trip as a row of cards and opens a sheet where they are
 * added, removed and annotated. The choices belong to the parent's form, under `accomodation`;
 * this component holds only the options to choose from and whether the sheet is open. The sheet
 * gets one callback for each kind of change, and each hands the form an updater, so a change
 * builds on the latest list and not on the one last drawn.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView, Text } from '@/components/kit';
import type { AccommodationChoice } from '@/services/ess/trips';
import { greys } from '@/theme/greys';
import { AccommodationSheet } from './AccommodationSheet';
import type { FieldProps } from './businessTripForm';
import { EmptyBox } from './EmptyBox';
import { FieldHeader } from './FieldHeader';
import { useGetAkomodasi } from './useGetAkomodasi';

/**
 * The name identifies a choice. The result is a new array, with the same entries if the name isn't
 * among them.
 */
const without = (chosen: AccommodationChoice[], name: string) => chosen.filter((choice) => choice.name !== name);

/** Where the employee would like to stay. */
export function AkomodasiForm({ formData, handleSetFormData }: FieldProps) {
  const chosen = formData.accomodation;
  const options = useGetAkomodasi();
  const [isOpen, setIsOpen] = useState(false);

  function open() {
    // A failed load gets another try on opening. The sheet doesn't wait for it.
    if (options.hasFailed) void options.load();
    setIsOpen(true);
  }

  const handleDeleteChoosenAkomodasi = useCallback(
    (name: string) => handleSetFormData('accomodation', (chosen) => without(chosen, name)),
    [handleSetFormData],
  );
  // Taking the name out first keeps names unique, which the keys of the cards need. Adding A again
  // to [A, B] gives [B, A], with A's note empty.
  const handleAddChoosenAkomodasi = useCallback(
    (name: string) =>
      handleSetFormData('accomodation', (chosen) => [...without(chosen, name), { name, user_note: '' }]),
    [handleSetFormData],
  );
  // The order stays, and a name that isn't chosen changes nothing.
  const handleSetNoteChoosenAkomodasi = useCallback(
    (name: string, user_note: string) =>
      handleSetFormData('accomodation', (chosen) =>
        chosen.map((choice) => (choice.name === name ? { ...choice, user_note } : choice)),
      ),
    [handleSetFormData],
  );

  return (
    <>
      <FieldHeader label="Akomodasi" button="List Akomodasi" onPress={open} />
      {chosen.length === 0 ? (
        <EmptyBox text="Silahkan Pilih Akomodasi" onPress={open} />
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {chosen.map(({ name, user_note }) => (
            <View key={name} style={styles.card}>
              <Text style={styles.name}>{name}</Text>
              {user_note ? <Text style={styles.note}>{user_note}</Text> : null}
            </View>
          ))}
        </ScrollView>
      )}
      <AccommodationSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        options={options}
        chosen={chosen}
        onAdd={handleAddChoosenAkomodasi}
        onRemove={handleDeleteChoosenAkomodasi}
        onNote={handleSetNoteChoosenAkomodasi}
      />
    </>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 12 },
  card: { maxWidth: 220, padding: 12, borderWidth: 1, borderColor: greys.line, borderRadius: 12 },
  name: { fontSize: 14, fontWeight: '600', color: greys.title },
  note: { fontSize: 13, color: greys.muted },
});
