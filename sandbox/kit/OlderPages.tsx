import { type ComponentType, useEffect, useState } from 'react';
import {
  FitToWorkScreenOld,
  MoveActivityScreen,
  SelectUnitPage,
  StartOperationScreen,
  StopOperationScreen,
} from '@/screens';
import { actAsOperator } from './practiceOperator';
import { tell } from './tell';

/** An older page that no route opens. It finds somebody signed in. */
const forOperator = (Page: ComponentType) =>
  function OlderPage() {
    const [isSomebody, setIsSomebody] = useState(false);
    useEffect(() => {
      actAsOperator();
      setIsSomebody(true);
    }, []);
    return isSomebody && <Page />;
  };

const stop = { params: { goHome: () => tell('goHome') } };

export const OlderFitToWork = forOperator(FitToWorkScreenOld);
export const OlderStart = forOperator(StartOperationScreen);
export const OlderStopOperation = forOperator(() => <StopOperationScreen route={stop} />);
export const OlderMoveActivity = forOperator(MoveActivityScreen);
export const SelectUnit = forOperator(SelectUnitPage);
