/*
 * Lays out the induction form, from the read-only data of the employee to the date, the vital
 * signs, the screening and the materials. It keeps no state: the inputs show their part of entries
 * and call onEnter with just the field that changed. Nothing is validated here; toSubmission
 * judges the entries as a whole.
 */
import { StyleSheet, View } from 'react-native';
import { Text, TextInput, TypedField, ValueBox } from '@/components/kit';
import { dateTimePicker } from '@/platform/dateTimePicker';
import type { Inductee } from '@/services/hse/induction';
import { greys } from '@/theme/greys';
import { _getTanggal } from '@/utils/date';
import { textOf } from '@/utils/reply';
import { Materials, Screening } from './Answers';
import type { InductionEntries } from './induction';

type Props = { inductee: Inductee; entries: InductionEntries; onEnter: (change: InductionEntries) => void };

export function InductionFields({ inductee, entries, onEnter }: Props) {
  const { awalIzin } = entries;

  // Opens the picker on the day chosen before, or on today the first time.
  async function showTglAwalIzin() {
    const chosen = await dateTimePicker.pick({ mode: 'date', value: awalIzin ?? new Date() });
    // A picker that returns nothing leaves the earlier day in place.
    if (chosen) onEnter({ awalIzin: chosen });
  }

  // Builds the field for one entry and stores the text unparsed. This is called as a plain
  // function on purpose: a component defined inside the render would be a new type each time, and
  // its input would be remounted and lose focus while typing.
  const entry = (name: 'note' | 'nadi' | 'suhu' | 'pernafasan' | 'saturasi', label: string) => (
    <TypedField
      label={label}
      value={entries[name]}
      onChangeText={(text) => onEnter({ [name]: text })}
      multiline={name === 'note'}
      keyboardType={name === 'note' ? undefined : 'numeric'}
    />
  );
  // The two halves of the blood pressure are separate entries until toSubmission joins them: 120
  // and 80 become 120/80. The fallback for value keeps the input controlled before anything is
  // typed.
  const pressure = (name: 'tkn_darah_atas' | 'tkn_darah_bawah', label: string, placeholder: string) => (
    <TextInput
      aria-label={label}
      placeholder={placeholder}
      keyboardType="numeric"
      value={entries[name] ?? ''}
      onChangeText={(text) => onEnter({ [name]: text })}
      containerStyle={styles.pressure}
    />
  );

  return (
    <View style={styles.fields}>
      <ValueBox label="Nama" value={textOf(inductee.nama)} />
      <ValueBox label="NRP" value={textOf(inductee.nrp)} />
      <ValueBox label="JABATAN" value={textOf(inductee.posisi)} />
      <ValueBox label="Tanggal Induksi Terakhir" value={textOf(inductee.induksi_terakhir)} />
      <ValueBox
        label="Tanggal Induksi"
        icon="calendar"
        value={awalIzin && _getTanggal(awalIzin)}
        onPress={showTglAwalIzin}
      />
      {entry('note', 'Alasan terlambat datang cuti')}
      <View>
        <Text style={styles.caption}>Tekanan Darah</Text>
        <View style={styles.pressures}>
          {pressure('tkn_darah_atas', 'Tekanan Darah atas', '---')}
          <Text style={styles.caption}>/</Text>
          {pressure('tkn_darah_bawah', 'Tekanan Darah bawah', '   ---')}
        </View>
      </View>
      {entry('nadi', 'Nadi')}
      {entry('suhu', 'Suhu Tubuh')}
      {entry('pernafasan', 'Pernafasan')}
      {entry('saturasi', 'Saturasi Oksigen')}
      <Screening value={entries.screening} onChange={(screening) => onEnter({ screening })} />
      <Materials entries={entries} onEnter={onEnter} />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { alignSelf: 'center', gap: 16, width: '100%', maxWidth: 632, paddingTop: 12, paddingHorizontal: 16 },
  pressures: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 4 },
  caption: { fontSize: 15, color: greys.text },
  pressure: { width: 96 },
});
