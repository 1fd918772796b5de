import { type ComponentType, useEffect, useState } from 'react';
import { actAsOperator } from './practiceOperator';

/** For what reads who is signed in as soon as it opens. */
export const forOperator = (Page: ComponentType) =>
  function OperatorPage() {
    const [isSomebody, setIsSomebody] = useState(false);
    useEffect(() => {
      actAsOperator();
      setIsSomebody(true);
    }, []);
    return isSomebody && <Page />;
  };
