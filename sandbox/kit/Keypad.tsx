/*
 * Tries the number pads in two settings: a volume entry inside a card that can be selected, and a
 * bare numeric input that tells its keys. The selected card lives in the app's store, while the
 * volume and its unit are this page's own state and feed both the card's idle view and the entry
 * within it.
 */
import { useState } from 'react';
import { Button } from '@/components/kit';
import { AutoResizeCard, NumericInput, Volume } from '@/components/older/ComponentHub';
import { useApp } from '@/context';
import { colors } from '@/theme/colors';
import { Example, Examples } from './Example';
import { tell } from './tell';

/**
 * Serves as the card's id and as the value stored on a press, so the two must stay the same for
 * the card to count as selected.
 */
const VOLUME_CARD = 3;

export function Keypad() {
  const selectedCard = useApp((app) => app.selectedCard);
  const setSelectedCard = useApp((app) => app.setSelectedCard);
  // Undefined until the entry first sets it, so the card has no idle value to begin with.
  const [volume, setVolume] = useState<string>();
  // Switching the unit changes the label alone: an entered 12 goes from 12 Liter to 12 Kg without
  // conversion.
  const [uom, setUom] = useState('Liter');
  return (
    <Examples title="Keypad">
      <Example title="Volume in an AutoResizeCard">
        <AutoResizeCard
          id={VOLUME_CARD}
          selected={selectedCard}
          onPress={() => setSelectedCard(VOLUME_CARD)}
          idleVal={volume}
          idleTitle={uom}
        >
          <Volume val={volume} onSet={setVolume} uom={uom} />
        </AutoResizeCard>
        <Button label="Ganti satuan" onPress={() => setUom(uom === 'Liter' ? 'Kg' : 'Liter')} />
      </Example>
      <Example title="NumericInput">
        <NumericInput
          inputVal="1234567890.12345"
          title="Volume"
          subtitle="Drum 200 L"
          color={colors.forestBlue}
          onKeyPress={(key) => tell('onKeyPress', key)}
          enterPress={(card) => tell('enterPress', card)}
        />
      </Example>
    </Examples>
  );
}
