import { type ComponentType, useEffect, useState } from 'react';

export type LateModule<Props> = {
  load: () => Promise<{ default: ComponentType<Props> }>;
  /** Set once the module has been loaded. */
  Screen?: ComponentType<Props>;
};

/**
 * A screen whose module loads when it is first opened. React's own `lazy` would keep a failed load for ever, and hold a
 * loaded screen back for 300 ms.
 */
export function LateScreen<Props extends object>({ module, props }: { module: LateModule<Props>; props: Props }) {
  const [Screen, setScreen] = useState(() => module.Screen);
  const [failure, setFailure] = useState<unknown>();

  useEffect(() => {
    if (Screen) return;
    module.load().then((loaded) => {
      module.Screen = loaded.default;
      setScreen(() => loaded.default);
    }, setFailure);
  }, [module, Screen]);

  if (failure) throw failure; // the wrapper around every screen offers another try and the way back
  return Screen ? <Screen {...props} /> : null;
}
