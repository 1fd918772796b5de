import { useState } from 'react';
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
      <StyledButton aria-label="Nomor tersimpan" hitSlop={8} onPress={kind && (() => setIsOpen(true))}>
        <Icon name="bookmark-multiple" color={greys.muted} />
      </StyledButton>
      {kind && <SavedNumberSheet kind={kind} visible={isOpen} onClose={() => setIsOpen(false)} onPick={onPick} />}
    </>
  );
}
