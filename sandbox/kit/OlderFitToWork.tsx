/*
 * Holds back the older fit-to-work screen until an effect has set up an operator with the matching
 * jabatan, so the screen's first render comes after both.
 */
import { useEffect, useState } from 'react';
import { appStore } from '@/context';
import { FitToWorkScreenOld } from '@/screens/FitToWorkOld/FitToWorkScreenOld';
import { actAsOperator } from './practiceOperator';

/** An older page that no route opens. */
export function OlderFitToWork() {
  const [isSomebody, setIsSomebody] = useState(false);
  useEffect(() => {
    actAsOperator();
    // Read after actAsOperator, so that the spread below copies the user data as that call left
    // it.
    const { userData, setUserData } = appStore.getState();
    setUserData({ ...userData, jabatan: 'OPERATOR' });
    setIsSomebody(true);
  }, []);
  return isSomebody && <FitToWorkScreenOld />;
}
