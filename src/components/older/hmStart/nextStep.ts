import type { OprData } from '@/context';

/** What an operator does next, and the route that leads there. A check-out has none: the host runs it. */
export function nextStepOf({ isOperatingUnit, isCheckedIn }: OprData, isPublicNetwork: boolean | null) {
  if (isOperatingUnit === 1) return { label: 'Change Activity', route: 'ChangeAct', isDisabled: false };
  // Checking in and out needs the site's own network.
  const isDisabled = Boolean(isPublicNetwork);
  if (isCheckedIn === 1) return { label: 'Checkout', route: '', isDisabled };
  return { label: 'Checkin', route: 'FitToWork', isDisabled };
}
