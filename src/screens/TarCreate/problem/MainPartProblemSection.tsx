/*
 * Lists the failed parts as cards and offers a tile that opens the dialog for a new one. The list
 * belongs to the caller: a saved part goes up through one handler, a deletion through the other.
 * Only whether the dialog is open is kept here.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/components/kit';
import { shield } from '@/platform/shield';
import { emptyPlace } from '@/theme/emptyPlace';
import { greys } from '@/theme/greys';
import { MainPartCard } from './MainPartCard';
import { NewPartDialog } from './NewPartDialog';
import { Section } from './Section';
import type { TarMainPart } from './tarReport';

type Props = {
  mainParts: TarMainPart[];
  handleSetMainParts: (part: TarMainPart) => void;
  handleDeleteMainParts: (partNumber: string) => void;
};

/** The parts that have failed. */
export function MainPartProblemSection({ mainParts, handleSetMainParts, handleDeleteMainParts }: Props) {
  // The dialog stays mounted and merely turns visible, so a half typed part outlives a closing
  // that does not discard it.
  const [isAdding, setIsAdding] = useState(false);
  // The shield has to be up before the list changes, or a second tap could land on the delete
  // button of the card that has moved up.
  function remove(partNumber: string) {
    shield(); // the next card moves up under the finger
    handleDeleteMainParts(partNumber);
  }
  return (
    <Section title="MAIN PART PROBLEM">
      {mainParts.map((part, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two parts may be alike, and the cards keep nothing
        <MainPartCard key={place} part={part} onDelete={() => remove(part.partNumber)} />
      ))}
      <Pressable
        role="button"
        aria-label="Add New Part Problem"
        onPress={() => setIsAdding(true)}
        style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
      >
        <Text style={styles.plus}>+</Text>
        <Text style={styles.label}>Add New Part Problem</Text>
      </Pressable>
      <NewPartDialog visible={isAdding} onClose={() => setIsAdding(false)} onSave={handleSetMainParts} />
    </Section>
  );
}

/**
 * The spread of emptyPlace comes last, so a key that it shares with the lines above it wins.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    padding: 12,
    ...emptyPlace,
  },
  pressed: { opacity: 0.6 },
  plus: { fontSize: 26, lineHeight: 34, color: greys.muted },
  label: { fontSize: 14, fontWeight: '500', textAlign: 'center', color: greys.text },
});
