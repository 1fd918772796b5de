/*
 * Holds SelectUnitPage back until an effect has signed in the practice operator, so the page's
 * first render comes after that.
 */
import { useEffect, useState } from 'react';
import { SelectUnitPage } from '@/screens/SelectUnitPage';
import { actAsOperator } from './practiceOperator';

/** An older page that no route opens. */
export function SelectUnit() {
  const [isSomebody, setIsSomebody] = useState(false);
  useEffect(() => {
    actAsOperator();
    setIsSomebody(true);
  }, []);
  return isSomebody && <SelectUnitPage />;
}
