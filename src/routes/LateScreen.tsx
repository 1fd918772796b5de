import { type ComponentType, useEffect, useState } from 'react';

export type LateModule<Props> = {
  load: () => Promise<{ default: ComponentType<Props> }>;
  /** Set once the module has been loaded. */
  Screen?: ComponentType<Props>;
};

/** Loads a screen's module before somebody opens it. */
export async function loadScreen<Props>(module: LateModule<Props>) {
  module.Screen ??= (await module.load()).default;
  return module.Screen;
}

/**
 * A screen whose module loads when it is first opened. React's own `lazy` would keep a failed load for ever, and hold a
 * loaded screen back for 300 ms.
 */
export function LateScreen<Props extends object>({ module, props }: { module: LateModule<Props>; props: Props }) {
  const [Screen, setScreen] = useState(() => module.Screen);
  const [failure, setFailure] = useState<unknown>();

  useEffect(() => {
    if (Screen) return;
    loadScreen(module).then((loaded) => setScreen(() => loaded), setFailure);
  }, [module, Screen]);

  if (failure) throw failure; // the wrapper around every screen offers another try and the way back
  return Screen ? <Screen {...props} /> : null;
}
