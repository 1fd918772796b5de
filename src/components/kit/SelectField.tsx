/*
 * Joins a field that shows the chosen word with a sheet that offers the options. Pressing the
 * field opens the sheet; a choice goes straight to `onChange`, and the caller passes it back as
 * the field's `value`.
 */
import { type ComponentProps, useState } from 'react';
import { ChoiceField } from './ChoiceField';
import { ChoiceSheet } from './ChoiceSheet';

type Props = Omit<ComponentProps<typeof ChoiceField>, 'onPress'> & {
  /** Of the sheet, if it isn't called like the field. */
  title?: string;
  options: readonly string[];
  onChange: (option: string) => void;
};

/** One of a few words. */
export function SelectField({ title, options, onChange, ...field }: Props) {
  // Only the sheet's visibility is kept here, never the choice.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ChoiceField {...field} onPress={() => setIsOpen(true)} />
      <ChoiceSheet
        visible={isOpen}
        title={title ?? field.label}
        onClose={() => setIsOpen(false)}
        choices={options}
        toText={(primary) => ({ primary })}
        isChosen={(option) => option === field.value}
        onChoose={onChange}
      />
    </>
  );
}
