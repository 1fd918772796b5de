import { useCallback } from 'react';
import { isAnythingUnderway } from '@/context/underway';
import { useOnFocus } from '@/context/useOnFocus';
import { useAlerts } from '@/platform/alerts';
import { engine } from '@/platform/engine';
import { isInForeground, onForeground } from '@/platform/foreground';
import { validateToken } from '@/services/auth/accounts';
import { readToken } from '@/services/auth/session';

/** Where the application has started. Unknown until the start is over, since the question holds a phone up. */
let startZone: string | undefined;

export function noteTimeZone() {
  startZone = engine.readTimeZone();
}

/** Whether dates are those of another place, and a new start would take nothing away from the user. */
const needsRestart = () =>
  startZone !== undefined &&
  isInForeground() &&
  !isAnythingUnderway() &&
  useAlerts.getState().length === 0 &&
  engine.readTimeZone() !== startZone;

/** A start whose token nobody confirms signs the user out: the site is asked before. */
async function restartElsewhere(isInView: () => boolean) {
  if (!needsRestart()) return;
  const { nrp } = await validateToken(await readToken());
  if (!nrp || !isInView() || !needsRestart()) return;
  noteTimeZone(); // another question may be on its way
  await engine.restart();
}

/** Whoever flies home on leave gets the time of home there, once the home page is in front and nothing else goes on. */
export function useLocalTime() {
  useOnFocus(
    useCallback(() => {
      let isInView = true;
      const check = () => void restartElsewhere(() => isInView).catch(() => {}); // the next time will do
      check();
      const off = onForeground(check);
      return () => {
        isInView = false;
        off();
      };
    }, []),
  );
}
