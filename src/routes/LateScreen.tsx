import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { ErrorData } from '@/components/kit/ErrorData';
import { describeFailure } from '@/utils/failure';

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
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const load = useCallback(() => {
    if (module.Screen) return;
    module.load().then(
      (loaded) => {
        module.Screen = loaded.default;
        setState('loaded');
      },
      (failure) => {
        console.error('Failed to load a screen:', describeFailure(failure));
        setState('failed');
      },
    );
  }, [module]);
  useEffect(load, [load]);

  if (module.Screen) return <module.Screen {...props} />;
  return state === 'failed' ? <ErrorData onRetry={load} /> : null;
}
