/*
 * Lists the numbers that one employee keeps for one kind, with a field to add another. Adding and
 * removing both pass their write to `change`, which waits for it and then loads the list again, so
 * the rows come from storage and not from a copy kept here. Picking hands the number to the parent
 * and asks it to close. The texts, icons and keyboard are looked up in `variants` by kind.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, ScrollView, Sheet, StyledButton, Text, TextInput, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { alert } from '@/platform/alerts';
import { shield } from '@/platform/shield';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { look } from '../look';
import { hintSize } from './hintSize';
import {
  getSavedNumbers,
  isValidNumber,
  normalizePhone,
  removeSavedNumber,
  type SavedNumberKind,
  saveSavedNumber,
} from './savedNumbers';
import { variants } from './variants';

type Props = { kind: SavedNumberKind; visible: boolean; onClose: () => void; onPick: (number: string) => void };

/** The customer numbers that an employee keeps: one is picked, others are added and removed by hand. */
export function SavedNumberSheet({ kind, visible, onClose, onPick }: Props) {
  // A missing number becomes an empty text, for which `getSavedNumbers` gives an empty list
  // without asking the storage.
  const nrp = useApp((app) => String(app.userData.nrp ?? ''));
  // Reads again when the employee or the kind changes. While there is no data, the default list
  // draws the notice that nothing is saved.
  const { data: numbers = [], load } = useLoad(() => getSavedNumbers(nrp, kind), [nrp, kind], {
    reloadsOnReturn: 'quietly',
  });
  // Holds digits only, since the field strips the rest as it is typed or pasted: "0811-22 33" is
  // kept as "08112233".
  const [entry, setEntry] = useState('');
  const { title, placeholder, keyboard, icons, hint, refusal } = variants[kind];

  /** What the phone can't write stays as it was. */
  async function change(written: Promise<unknown>, onWritten?: () => void) {
    // The caller has already started the write; only its outcome is awaited here. If it fails, the
    // return skips `onWritten`, so the typed number stays in the field for another try.
    try {
      await written;
    } catch {
      return;
    }
    shield(); // other buttons move under the finger
    onWritten?.();
    // The list that the write resolves with isn't used, as the rows are drawn from a new read.
    void load();
  }
  // The length has to be checked here, because `saveSavedNumber` passes over a wrong one without
  // an error and the field would be cleared as if it were saved. For pln, 9 digits raise the
  // refusal and 10 are written. A number already kept moves to the front, and an eleventh pushes
  // out the oldest.
  function add() {
    if (!isValidNumber(entry, kind)) alert('Error', refusal);
    else if (nrp) void change(saveSavedNumber(nrp, entry, kind), () => setEntry(''));
  }
  // Saves nothing, so picking leaves the order of the list as it is.
  function pick(number: string) {
    onPick(number);
    onClose();
  }

  // A number can serve as the key of its row because saving drops an equal one first. Removal gets
  // it exactly as stored, since it compares whole texts. With taps set to "handled", a row reacts
  // to the first tap even while the keyboard is open.
  return (
    <Sheet visible={visible} onClose={onClose} label={title} dim="rgba(0, 0, 0, 0.4)">
      <View style={styles.handle} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.entry}>
        <TextInput
          value={entry}
          onChangeText={(text) => setEntry(normalizePhone(text))}
          placeholder={placeholder}
          keyboardType={keyboard}
          maxFontSizeMultiplier={columnFontLimit} // the whole number is to be seen
          inputStyle={!entry && styles.empty}
          prefix={<Icon name={icons.add} color={look.accent} />}
          containerStyle={styles.field}
        />
        <StyledButton aria-label="Tambah" disabled={!entry} onPress={add} style={[styles.add, !entry && styles.off]}>
          <Icon name="plus" size={24} color="#FFFFFF" />
        </StyledButton>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.list} contentContainerStyle={styles.rows}>
        {numbers.length === 0 && (
          <View style={styles.none}>
            <Icon name={icons.none} size={48} color={greys.mark} />
            <Text style={styles.noneText}>Belum ada nomor tersimpan</Text>
            <Text style={styles.hint}>{hint}</Text>
          </View>
        )}
        {numbers.map((number) => (
          <View key={number} style={styles.row}>
            <Pressable
              role="button"
              onPress={() => pick(number)}
              style={({ pressed }) => [styles.pick, pressed && styles.pressed]}
            >
              <Icon name={icons.row} color={look.accent} />
              <Text style={styles.number}>{number}</Text>
            </Pressable>
            <StyledButton
              aria-label={`Hapus ${number}`}
              hitSlop={8}
              onPress={() => void change(removeSavedNumber(nrp, number, kind))}
              style={styles.remove}
            >
              <Icon name="close" color={greys.muted} />
            </StyledButton>
          </View>
        ))}
      </ScrollView>
    </Sheet>
  );
}

/**
 * The remove button is centred below the add button: 22 + 44 / 2 and 16 + 56 / 2 are both 44 from
 * the right edge, so these sizes change together. The list shows about six rows of 52 before it
 * scrolls at 320.
 */
const styles = StyleSheet.create({
  handle: { alignSelf: 'center', width: 40, height: 4, marginTop: 10, borderRadius: 2, backgroundColor: greys.line },
  title: { marginVertical: 12, marginHorizontal: 16, fontSize: 18, fontWeight: '700', color: greys.title },
  entry: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  field: { flex: 1 },
  empty: { fontSize: hintSize },
  add: { width: 56, borderRadius: 12, backgroundColor: look.accent },
  off: { opacity: 0.5 },
  list: { flexGrow: 0, maxHeight: 320, marginTop: 8 },
  rows: { paddingBottom: 16 },
  /** Glyphs and digits stand below those of the field. */
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 22 },
  pick: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minWidth: 0,
    minHeight: 52,
    paddingLeft: 33,
  },
  pressed: { opacity: 0.7 },
  number: { flex: 1, minWidth: 0, fontSize: 16, color: greys.title },
  remove: { width: 44, height: 44 },
  none: { alignItems: 'center', gap: 4, paddingVertical: 24, paddingHorizontal: 32 },
  noneText: { marginTop: 8, textAlign: 'center', fontSize: 15, fontWeight: '600', color: greys.text },
  hint: { textAlign: 'center', fontSize: 13, color: greys.muted },
});
