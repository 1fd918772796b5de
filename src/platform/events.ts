import type { Off, PushMessage } from './types';

/** Listeners run at once, in the order in which they subscribed. */
export function createEvents<Events extends object>() {
  const listeners: { name: keyof Events; run: (payload: never) => void }[] = [];
  return {
    emit<Name extends keyof Events>(name: Name, payload: Events[Name]) {
      for (const listener of [...listeners]) if (listener.name === name) listener.run(payload as never);
    },
    on<Name extends keyof Events>(name: Name, run: (payload: Events[Name]) => void): Off {
      const listener = { name, run };
      listeners.push(listener);
      return () => {
        const index = listeners.indexOf(listener);
        if (index >= 0) listeners.splice(index, 1);
      };
    },
  };
}

/** What one part of the application announces to the others. */
export const events = createEvents<{
  'notification:received': PushMessage;
  /** What a form has sent arrived after the user had left it, or may have: the list that shows it may be in front by now. */
  'form:arrivedLate': string | undefined;
}>();
