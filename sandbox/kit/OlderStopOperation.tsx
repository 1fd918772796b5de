import { useEffect, useState } from 'react';
import { appStore } from '@/context';
import { OlderStopOperationScreen } from '@/screens/opr/stopopr/OlderStopOperationScreen';
import { actAsOperator } from './practiceOperator';
import { tell } from './tell';

const route = { params: { goHome: () => tell('goHome') } };

/** An older page that no route opens. Its unit is that of whoever has signed in. */
export function OlderStopOperation() {
  const [isSomebody, setIsSomebody] = useState(false);
  useEffect(() => {
    actAsOperator();
    const { userData, setUserData } = appStore.getState();
    setUserData({ ...userData, valid_simper: '2026-12-31', exp_mcu: '2026-11-30' });
    setIsSomebody(true);
  }, []);
  return isSomebody && <OlderStopOperationScreen route={route} />;
}
