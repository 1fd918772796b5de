/*
 * A sheet that lists accommodation options and lets them be added, removed and annotated. It holds
 * no choices of its own: the caller passes them in, and the cards report changes back through
 * three callbacks. A card learns from its note alone whether it is chosen.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Card,
  EmptyListAbsensi,
  List,
  LoadingIndicator,
  Sheet,
  SheetHeader,
  Text,
  TextButton,
  TextInput,
} from '@/components/kit';
import { shield } from '@/platform/shield';
import type { AccommodationChoice, AccommodationOption } from '@/services/ess/trips';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

/** By the option's name. They last from drawing to drawing. */
type Change = {
  onAdd: (name: string) => void;
  onRemove: (name: string) => void;
  onNote: (name: string, note: string) => void;
};

/**
 * Options and choices are matched by name, so two options with the same name would be chosen and
 * noted together. The list also gets chosen as extraData, because its data stays the same when a
 * choice changes and the rows would otherwise not be drawn again.
 */
type Props = Change & {
  visible: boolean;
  onClose: () => void;
  options: { data?: AccommodationOption[]; isLoading: boolean };
  chosen: AccommodationChoice[];
};

/**
 * The position keeps keys apart when an id occurs twice: "7 0" and "7 1".
 */
const keyOf = ({ id }: AccommodationOption, position: number) => `${id} ${position}`;

/** All accommodations of the site. What is chosen here, and what is noted to it, is in the form at once. */
export const AccommodationSheet = ({ visible, onClose, options, chosen, ...change }: Props) => (
  <Sheet visible={visible} onClose={onClose} label="List Akomodasi" style={styles.sheet}>
    <SheetHeader title="List Akomodasi" closeLetter="X" onClose={onClose} />
    {options.isLoading ? (
      <LoadingIndicator />
    ) : (
      <List
        data={options.data}
        extraData={chosen}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <OptionCard option={item} note={chosen.find(({ name }) => name === item.name)?.user_note} {...change} />
        )}
        ListEmptyComponent={EmptyListAbsensi}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.cards}
      />
    )}
  </Sheet>
);

type OptionProps = Change & {
  option: AccommodationOption;
  /** Only what is chosen has one, be it "". */
  note?: string;
};

/** What is typed into one card draws that card alone. */
const OptionCard = memo(({ option: { name, description }, note, onAdd, onRemove, onNote }: OptionProps) => {
  // Tested against undefined and not for truth, since a newly added option may have the note ""
  // and still counts as chosen.
  const isChosen = note !== undefined;
  function toggle() {
    shield(); // the button does the opposite now
    if (isChosen) onRemove(name);
    else onAdd(name);
  }
  // The field needs a text even when nothing is chosen, hence the empty one, and it stays disabled
  // until the option is added. A note can thus be typed only for a chosen option.
  return (
    <Card role="group" aria-label={name} style={styles.card}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text style={styles.name}>{name}</Text>
          {description ? <Text style={styles.description}>{description}</Text> : null}
        </View>
        <TextButton
          title={isChosen ? 'Hapus' : 'Tambahkan'}
          onPress={toggle}
          style={[styles.button, isChosen && styles.red]}
          textStyle={styles.buttonText}
        />
      </View>
      <TextInput
        value={note ?? ''}
        onChangeText={(note) => onNote(name, note)}
        placeholder="Add note"
        disabled={!isChosen}
        multiline
        numberOfLines={4}
        inputStyle={styles.note}
      />
    </Card>
  );
});

/**
 * Equal minimum and maximum heights fix the note at 84, so a long note doesn't stretch its card
 * and push the others down while it is typed.
 */
const styles = StyleSheet.create({
  sheet: { flexGrow: 1, backgroundColor: greys.page },
  cards: { flexGrow: 1, gap: 12, padding: 16 },
  card: { gap: 12, minHeight: 200 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  texts: { flex: 1, minWidth: 0 },
  name: { fontSize: 15, fontWeight: '600', color: greys.title },
  description: { fontSize: 13, color: greys.muted },
  note: { minHeight: 84, maxHeight: 84, marginVertical: 8, fontSize: 14 },
  button: { minHeight: 40, paddingHorizontal: 14 },
  buttonText: { fontSize: 14 },
  red: { backgroundColor: colors.red },
});
