import { memo, useLayoutEffect, useRef } from 'react';
import { useApp } from '@/context';
import { colors } from '@/theme/colors';
import { pressKey, type Quantity } from '@/utils/quantity';
import { NumericInput } from './NumericInput';

type Props = {
  val: Quantity;
  /** The host keeps what it is given. */
  onSet: (quantity: Quantity) => void;
  /** The unit of measure. */
  uom: string;
};

/** Keys a quantity that its host keeps. Enter folds the card around it. */
export const Volume = memo(({ val, onSet, uom }: Props) => {
  const setSelectedCard = useApp((app) => app.setSelectedCard);
  /** Fast taps arrive together, before the host could hand back what the first has made. */
  const newest = useRef(val);
  useLayoutEffect(() => {
    newest.current = val;
  }, [val]);

  function press(key: string) {
    newest.current = pressKey(newest.current, key);
    onSet(newest.current);
  }

  return (
    <NumericInput
      inputVal={val}
      title="Volume"
      subtitle={uom}
      color={colors.deepgray}
      onKeyPress={press}
      enterPress={setSelectedCard}
    />
  );
});
