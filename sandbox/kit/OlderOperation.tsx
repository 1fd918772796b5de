/*
 * Tries the older operation dialogs and the pulse menu as an operator would meet them. The dialogs
 * open from this page's state, the approval dialog through its ref, and the pulse menu is given
 * its situation by way of the app's store. The whole page is wrapped in forOperator.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { Button, SegmentedControl } from '@/components/kit';
import { ChangeActivityDialog, HmStartDialog, Pulse, SendDataDialog } from '@/components/older/ComponentHub';
import { appStore } from '@/context';
import { Example, Examples } from './Example';
import { forOperator } from './forOperator';
import { tell } from './tell';

/**
 * The position in this list is the segment's index, so the labels and the flags cannot drift
 * apart. The flags are numbers, 0 or 1.
 */
const days = [
  { text: 'Belum masuk', isCheckedIn: 0, isOperatingUnit: 0 },
  { text: 'Sudah masuk', isCheckedIn: 1, isOperatingUnit: 0 },
  { text: 'Unit berjalan', isCheckedIn: 1, isOperatingUnit: 1 },
];

export const OlderOperation = forOperator(() => {
  // Null until the dialog has mounted, hence the optional call on the button below.
  const approval = useRef<ComponentRef<typeof SendDataDialog>>(null);
  // One value for two dialogs, so they cannot be open together and can share one close function.
  const [open, setOpen] = useState<'start' | 'change'>();
  const [day, setDay] = useState(0);

  // Keeps the segment and the store in step. Choosing index 2 marks the third segment and puts
  // isCheckedIn 1 and isOperatingUnit 1 in the store.
  function live(day: number) {
    setDay(day);
    const { oprData } = appStore.getState();
    // The old operator data is spread first to keep its other fields, and the chosen day comes
    // last so that its flags win.
    appStore.setState({ oprData: { ...oprData, ...days[day] } });
  }

  const close = () => setOpen(undefined);
  return (
    <>
      <Examples title="OlderOperation">
        <Example title="HmStartDialog">
          <Button label="Mulai operasi" onPress={() => setOpen('start')} />
        </Example>
        <Example title="ChangeActivityDialog">
          <Button label="Ganti aktivitas" onPress={() => setOpen('change')} />
        </Example>
        <Example title="Pulse">
          <SegmentedControl options={days.map(({ text }) => text)} selectedIndex={day} onValueChange={live} />
          <Pulse onKeyPress={(route) => tell('onKeyPress', route)} />
        </Example>
        <Example title="SendDataDialog">
          <SendDataDialog ref={approval} />
          <Button label="Simpan persetujuan" onPress={() => approval.current?.showConfirmation(true)} />
        </Example>
      </Examples>
      <HmStartDialog isVisible={open === 'start'} onHide={close} />
      <ChangeActivityDialog isVisible={open === 'change'} onHide={close} />
    </>
  );
});
