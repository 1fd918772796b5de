/*
 * Tries the dialogs that surround stopping an operation. They are driven in three ways: the stop
 * dialog by a hook that supplies its opener, its props and a snackbar, the parking dialog by a
 * ref, and the update notice by a flag held here. All of them are rendered beside the scrolling
 * page.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Button } from '@/components/kit';
import { DialogParkingLocation } from '@/screens/older/home/DialogParkingLocation';
import { DialogStopOperasi } from '@/screens/older/home/DialogStopOperasi';
import { ModalUpdate } from '@/screens/older/home/ModalUpdate';
import { useStopOperation } from '@/screens/older/home/useStopOperation';
import { Example, Examples } from './Example';
import { actAsOperator } from './practiceOperator';
import { tell } from './tell';

export function Operation() {
  // The three parts belong together: the button calls the opener, and both the dialog's props and
  // the snackbar must be rendered for its results to be seen.
  const { showHmStopDialog, dialog, snackbar } = useStopOperation();
  // The dialog keeps its own visibility, so confirming has to hide it through this ref; the chosen
  // location is told, not stored.
  const parkingDialog = useRef<ComponentRef<typeof DialogParkingLocation>>(null);
  const [isUpdating, setIsUpdating] = useState(false);
  useEffect(actAsOperator, []);

  // The notice is given no way to close it, so a timer takes it away after 1.5 seconds.
  function update() {
    setIsUpdating(true);
    setTimeout(() => setIsUpdating(false), 1500);
  }

  return (
    <>
      <Examples title="Operation">
        <Example title="DialogStopOperasi">
          <Button label="Stop operasi" onPress={showHmStopDialog} />
        </Example>
        <Example title="DialogParkingLocation">
          <Button label="Lokasi parkir" onPress={() => parkingDialog.current?.show()} />
        </Example>
        <Example title="ModalUpdate">
          <Button label="Perbarui" onPress={update} />
        </Example>
      </Examples>
      <DialogStopOperasi {...dialog} />
      <DialogParkingLocation
        ref={parkingDialog}
        setParkingLocation={(location) => tell('setParkingLocation', location)}
        confirmParkingLocation={() => parkingDialog.current?.hide()}
      />
      <ModalUpdate reportWarnDialogVisible={isUpdating} />
      {snackbar}
    </>
  );
}
