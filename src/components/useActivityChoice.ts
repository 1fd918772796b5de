import { useRef, useState } from 'react';
import { describeFailure } from '@/utils/failure';
import type { ServerOption } from '@/utils/serverOption';

type Choice = {
  activity?: ServerOption;
  /** Nothing until they have arrived for this very activity. */
  subActivities?: ServerOption[];
  subActivity?: ServerOption;
  isLoading: boolean;
};

const nothing: Choice = { isLoading: false };

/**
 * An activity, and one of the sub-activities that belong to it: only the latter is sent. Another activity takes the old
 * list away at once, and choosing it again repeats a load that has failed.
 */
export function useActivityChoice(fetchSubActivities: (activity: string) => Promise<ServerOption[]>) {
  const [choice, setChoice] = useState(nothing);
  const newest = useRef<Choice>(undefined);

  /** Without an activity everything is cleared. */
  async function chooseActivity(activity?: ServerOption) {
    const asked = activity ? { activity, isLoading: true } : nothing;
    newest.current = asked;
    setChoice(asked);
    if (!activity) return;
    const subActivities = await fetchSubActivities(activity.name).catch((failure) => {
      console.warn('Failed to load sub-activities:', describeFailure(failure));
      return undefined;
    });
    if (newest.current === asked) setChoice({ activity, subActivities, isLoading: false });
  }

  const chooseSubActivity = (subActivity?: ServerOption) => setChoice((choice) => ({ ...choice, subActivity }));

  return { ...choice, chooseActivity, chooseSubActivity };
}
