/*
 * Tries the record pickers inside a confirm dialog. A generic host owns the open state and the
 * choice for one picker, so the three on the page do not affect one another. Pressing the button
 * opens the dialog, the picker sets the choice, and having a choice is what allows confirming.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { Button, EquipmentList, PickerDialog, RosterList } from '@/components/kit';
import type { RecordPickerProps } from '@/components/kit/recordPicker/RecordPicker';
import { ManpowerList } from '@/components/older/recordPicker/ManpowerList';
import type { ManpowerRecord } from '@/services/older/records';
import { Example, Examples } from './Example';
import { actAsOperator } from './practiceOperator';
import { tell } from './tell';

/**
 * Ties the picker to the same record type as the choice, and lets it take or ignore a logout
 * handler.
 */
type HostProps<Item> = { title: string; Picker: ComponentType<RecordPickerProps<Item> & { onLogout?: () => void }> };

/** Holds the choice, as the pickers' pages do. */
function Host<Item extends object>({ title, Picker }: HostProps<Item>) {
  const [isOpen, setIsOpen] = useState(false);
  // Closing the dialog leaves this alone, so opening it again shows the earlier choice.
  const [choice, setChoice] = useState<Item>();
  return (
    <Example title={title}>
      <Button label={title} onPress={() => setIsOpen(true)} />
      <PickerDialog visible={isOpen} title={title} canConfirm={choice !== undefined} onClose={() => setIsOpen(false)}>
        <Picker val={choice} onSet={setChoice} onLogout={logOut} />
      </PickerDialog>
    </Example>
  );
}

/**
 * Declared below its use, which works because the host reads it when rendering, after the module
 * has run.
 */
const logOut = () => tell('onLogout');

/**
 * The fixed props come after the spread, so the logout handler passed by the host is replaced with
 * undefined. It is defined outside the page to keep one component type; made anew in a render, it
 * would remount and lose its state.
 */
const Pic = (props: RecordPickerProps<ManpowerRecord>) => (
  <ManpowerList {...props} menu="ttaForm" onLogout={undefined} />
);

export function RecordPickers() {
  // The pickers mount together with this page's dialogs, so the operator is set up on mounting and
  // not when a dialog opens.
  useEffect(actAsOperator, []);
  return (
    <Examples title="Record pickers">
      <Host title="Pilih Alat" Picker={EquipmentList} />
      <Host title="Pilih Kegiatan" Picker={RosterList} />
      <Host title="PIC" Picker={Pic} />
    </Examples>
  );
}
