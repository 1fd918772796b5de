/*
 * Shows the chosen code on a card that opens the list of codes when pressed. The caller holds the
 * value; one with `isAlarming`, such as hazard 'H', gives the icon the colour of damage, and
 * without a value it stays grey.
 */
import { type GlyphName, Icon } from '@/components/kit';
import { greys } from '@/theme/greys';
import type { Code } from '../preUseCheck/answers';
import { DAMAGED } from '../preUseCheck/CheckMarks';
import { Choice } from '../preUseCheck/Choice';
import { SelectorCard } from './SelectorCard';

type Props = {
  label: string;
  icon: GlyphName;
  codes: Code[];
  value?: Code;
  onChange: (code: Code) => void;
};

export const CodeSelector = ({ label, icon, codes, value, onChange }: Props) => (
  <Choice
    title={label}
    items={codes}
    labelOf={({ label }) => label}
    onChoose={onChange}
    opener={(open) => (
      <SelectorCard
        label={label}
        value={value?.label}
        glyph={<Icon name={icon} size={24} color={value?.isAlarming ? DAMAGED : greys.muted} />}
        isAlarming={value?.isAlarming}
        onPress={open}
      />
    )}
  />
);
