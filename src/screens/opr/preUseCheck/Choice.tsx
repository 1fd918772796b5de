/*
 * Keeps whether a `ChoiceDialog` is open, so callers pass neither `visible` nor `onClose`. The
 * `opener` receives the function that opens it; choosing or closing shuts it again.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { ChoiceDialog } from './ChoiceDialog';

type Props<Item> = Omit<ComponentProps<typeof ChoiceDialog<Item>>, 'visible' | 'onClose'> & {
  /** Draws what opens the choices. */
  opener: (open: () => void) => ReactNode;
};

/** Something to press, and the choices behind it. */
export function Choice<Item>({ opener, onChoose, ...dialog }: Props<Item>) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      {opener(() => setIsOpen(true))}
      <ChoiceDialog
        {...dialog}
        visible={isOpen}
        onChoose={(item) => {
          // Were this to throw, the dialog would stay open.
          onChoose(item);
          setIsOpen(false);
        }}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
