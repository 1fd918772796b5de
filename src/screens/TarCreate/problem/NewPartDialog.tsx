/*
 * Asks for the four texts of a failed part in an overlay and hands them to the caller on saving.
 * What is typed is kept here as a draft, and the buttons appear only once no field is empty. There
 * are two ways out: the overlay's own closing leaves the draft alone, while the cross, Cancel and
 * a finished save clear it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton, Overlay, ScrollView, Text, TextButton, TextInput, useSinglePress } from '@/components/kit';
import { colors } from '@/theme/colors';
import { titleFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { isFilled, noMainPart, type TarMainPart } from './tarReport';

type Props = { visible: boolean; onClose: () => void; onSave: (part: TarMainPart) => void };

/**
 * Serves as the overlay's label and as the visible heading, so both read the same.
 */
const TITLE = 'Add New Part Problem';

/** Asks for a part that has failed. The system's back button keeps what is typed for the next time. */
export function NewPartDialog({ visible, onClose, onSave }: Props) {
  const [part, setPart] = useState(noMainPart);
  // The props that tie one input to its field of the draft. The quantity stays text here too and
  // is read as a number only when the report is built.
  const entry = (field: keyof TarMainPart) => ({
    value: part[field],
    onChangeText: (text: string) => setPart((part) => ({ ...part, [field]: text })),
  });
  // Clears before closing, because the component stays mounted and would otherwise show the old
  // draft when it opens again.
  function discard() {
    setPart(noMainPart);
    onClose();
  }
  // The part is handed over before the draft is cleared. A single press matters because each run
  // adds a part to the caller's list.
  const save = useSinglePress(() => {
    onSave(part);
    discard();
  });
  return (
    <Overlay visible={visible} label={TITLE} onClose={onClose} style={styles.card}>
      <View style={styles.header}>
        <Text role="heading" maxFontSizeMultiplier={titleFontLimit} style={styles.title}>
          {TITLE}
        </Text>
        <CloseButton onPress={discard} />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll} contentContainerStyle={styles.fields}>
        <TextInput {...entry('partName')} label="Part Name" placeholder="Enter part name" />
        <TextInput {...entry('partNumber')} label="Part Number" placeholder="Enter part number" autoCorrect={false} />
        <TextInput {...entry('qty')} label="Quantity" placeholder="Enter quantity" keyboardType="numeric" />
        <TextInput
          {...entry('remarkProblem')}
          label="Remark Problem"
          placeholder="Describe the problem"
          multiline
          numberOfLines={2}
        />
      </ScrollView>
      {isFilled(part) && (
        <View style={styles.buttons}>
          <TextButton title="Cancel" type="secondary" onPress={discard} style={styles.button} />
          <TextButton title="Save" onPress={save} style={styles.button} />
        </View>
      )}
    </Overlay>
  );
}

/**
 * The card takes at most 94% of the height. The fields do not grow beyond their content but shrink
 * and scroll when space is short, so the heading and the buttons stay in view.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    width: '92%',
    maxWidth: 480,
    maxHeight: '94%',
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    paddingBottom: 4,
    paddingHorizontal: 16,
  },
  title: { flex: 1, fontSize: 17, fontWeight: '700', color: greys.title },
  scroll: { flexGrow: 0, flexShrink: 1 },
  fields: { gap: 14, padding: 16, paddingTop: 8 },
  buttons: { flexDirection: 'row', gap: 12, padding: 12, borderTopWidth: 1, borderTopColor: greys.line },
  button: { flex: 1, minHeight: 44 },
});
