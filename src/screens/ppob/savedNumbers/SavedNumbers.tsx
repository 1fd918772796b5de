import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon, StyledButton } from '@/components/kit';
import { greys } from '@/theme/greys';
import { SavedNumberSheet } from './SavedNumberSheet';
import type { SavedNumberKind } from './savedNumbers';

type Props = {
  /** Without one the button opens nothing. */
  kind?: SavedNumberKind;
  onPick: (number: string) => void;
};

/** Opens the numbers that the employee has paid for before, at the end of a field. */
export function SavedNumbers({ kind, onPick }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <StyledButton
        aria-label="Nomor tersimpan"
        hitSlop={8}
        onPress={kind && (() => setIsOpen(true))}
        style={styles.button}
      >
        <Icon name="bookmark-multiple" color={greys.muted} />
      </StyledButton>
      {kind && <SavedNumberSheet kind={kind} visible={isOpen} onClose={() => setIsOpen(false)} onPick={onPick} />}
    </>
  );
}

/** The field has room to its glyph, which stands above the chevrons of other fields. */
const styles = StyleSheet.create({ button: { marginHorizontal: -10 } });
