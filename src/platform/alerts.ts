import { create } from 'zustand';
import { failureText } from '@/utils/failure';

export type AlertButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void };
export type Alert = { id: number; title: string; text?: string; buttons: AlertButton[]; cancelable: boolean };

/** The open alerts, the oldest first. `AlertHost` shows one after the other, above everything. */
export const useAlerts = create<Alert[]>(() => []);

let count = 0;

/** The toolkit's own alert shows nothing in a browser and at most three buttons on a phone. */
export function alert(
  title: string,
  text?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable = false }: { cancelable?: boolean } = {},
) {
  const onlyTells = (buttons: AlertButton[]) => !buttons.some(({ onPress }) => onPress);
  const isToldAlready = (alert: Alert) => alert.title === title && alert.text === text && onlyTells(alert.buttons);
  if (onlyTells(buttons) && useAlerts.getState().some(isToldAlready)) return; // a server that fails again and again
  useAlerts.setState((alerts) => [...alerts, { id: ++count, title, text, buttons, cancelable }], true);
}

/** Says why something has failed. */
export const alertFailure = (failure: unknown) => alert(failureText(failure));

/** For when their reader has gone: nobody else is told, or may answer. */
export const dropAlerts = () => useAlerts.setState([], true);

/** It answers once: taps that have queued up arrive together. */
export function closeAlert(alert: Alert, button?: AlertButton) {
  if (!useAlerts.getState().includes(alert)) return;
  useAlerts.setState((alerts) => alerts.filter((other) => other !== alert), true);
  button?.onPress?.();
}
