import { useEffect, useState } from 'react';
import { OlderMoveActivityScreen } from '@/screens/opr/changeact/OlderMoveActivityScreen';
import { actAsOperator } from './practiceOperator';

/** An older page that no route opens. Its unit is that of whoever has signed in. */
export function OlderMoveActivity() {
  const [isSomebody, setIsSomebody] = useState(false);
  useEffect(() => {
    actAsOperator();
    setIsSomebody(true);
  }, []);
  return isSomebody && <OlderMoveActivityScreen />;
}
