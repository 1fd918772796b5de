import { useState } from 'react';
import { type GlyphName, Icon } from '@/components/kit';
import { greys } from '@/theme/greys';
import type { Code } from '../preUseCheck/answers';
import { DAMAGED } from '../preUseCheck/CheckMarks';
import { ChoiceDialog } from '../preUseCheck/ChoiceDialog';
import { SelectorCard } from './SelectorCard';

type Props = {
  label: string;
  icon: GlyphName;
  codes: Code[];
  value?: Code;
  onChange: (code: Code) => void;
  /** The choice means that the unit must not run. */
  isAlarming: boolean;
};

export function CodeSelector({ label, icon, codes, value, onChange, isAlarming }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SelectorCard
        label={label}
        value={value?.label}
        glyph={<Icon name={icon} size={24} color={isAlarming ? DAMAGED : greys.muted} />}
        isAlarming={isAlarming}
        onPress={() => setIsOpen(true)}
      />
      <ChoiceDialog
        visible={isOpen}
        title={label}
        items={codes}
        labelOf={({ label }) => label}
        onChoose={(code) => {
          onChange(code);
          setIsOpen(false);
        }}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
