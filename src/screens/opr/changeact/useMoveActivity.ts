/*
 * Holds the state behind the page for changing activity. The form of the running operation loads
 * first; its unit then opens the list of activities, and a chosen activity that of its sub
 * activities. The meter reading starts as an estimate, and after it has been sent with the sub
 * activity's code, confirming the success message leads to Home.
 */
import { useState } from 'react';
import { useActivityChoice, useLoad, useSending } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { fetchMoveActivityForm, submitMoveActivity } from '@/services/operation/run';
import { describeFailure, failureText } from '@/utils/failure';
import type { ActivitySource } from '../activitySource';
import { estimateHm } from './estimateHm';

/** On the page itself nothing tells of a failure: it stays as it is. */
const warn = (failure: unknown) => console.warn('Change of activity:', describeFailure(failure));

export function useMoveActivity({ getActivityList, getSubActivityList }: ActivitySource) {
  const navigation = useStack();
  const { data: running, isLoading } = useLoad(fetchMoveActivityForm, [], { onFailure: warn });
  const unit = running?.unit;
  // Without a unit nothing is requested; the unit is a dependency, so its arrival starts the real
  // load.
  const activities = useLoad(async () => (unit ? getActivityList(unit) : undefined), [unit, getActivityList], {
    onFailure: warn,
  });
  const choice = useActivityChoice((activity) => getSubActivityList(unit ?? '', activity));
  const { isSending, send } = useSending({ servesAgain: true });
  const [typedHm, setHm] = useState<string>();
  // A field cleared by hand stays empty: "" counts as typed, and just undefined falls back to the
  // estimate.
  const hm = typedHm ?? (running ? estimateHm(running) : '');

  const handleKirim = () =>
    void send(() => submitMoveActivity(hm, choice.subActivity?.code), {
      success: (message) => ['Data berhasil disimpan !!', message],
      failure(cause) {
        warn(cause);
        return ['Oops!', failureText(cause)];
      },
      onFailure() {}, // only an operator who has left the page is told
      onOk: () => navigation.navigate('Home'),
    });

  return {
    running,
    activities: activities.data,
    choice,
    hm,
    setHm,
    isBusy: isLoading || activities.isLoading || choice.isLoading || isSending,
    handleKirim,
  };
}
