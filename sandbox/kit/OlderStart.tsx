/*
 * Holds back the start-operation screen until an effect has called actAsOperator, so the screen's
 * first render comes after that call.
 */
import { useEffect, useState } from 'react';
import { StartOperationScreen } from '@/screens';
import { actAsOperator } from './practiceOperator';

/** An older page that no route opens. */
export function OlderStart() {
  const [isSomebody, setIsSomebody] = useState(false);
  useEffect(() => {
    actAsOperator();
    setIsSomebody(true);
  }, []);
  return isSomebody && <StartOperationScreen />;
}
