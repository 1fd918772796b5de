import { useEffect, useState } from 'react';
import { useLoad } from '@/components/kit';
import { appStore } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { getCycleComparisonData } from '@/services/quarn/deviceData';
import { _getTanggal } from '@/utils/date';
import { type ComparisonUnit, modelsOf, todayString, toUnits } from './comparison';

const PAUSE = 400;
const none: ComparisonUnit[] = [];

/** One day of the chosen site: today, and each day that is confirmed, after a pause. What was there stays until then. */
export function useComparison() {
  const [picked, setPicked] = useState(() => ({ date: todayString() }));
  const [asked, setAsked] = useState(picked);
  useEffect(() => {
    if (picked === asked) return;
    const timer = setTimeout(() => setAsked(picked), PAUSE);
    return () => clearTimeout(timer);
  }, [picked, asked]);

  const { data, isLoading, hasFailed, reload } = useLoad(async () => {
    const publicName = publicNameOf(appStore.getState());
    return publicName ? toUnits(await getCycleComparisonData(asked.date, publicName), asked.date) : none;
  }, [asked]);

  /** Of the last answer: they outlast a failure. */
  const [choice, setChoice] = useState({ data, models: [] as string[], model: 'HD785-7' });
  if (data && data !== choice.data) {
    const models = modelsOf(data);
    const model = models.includes(choice.model) ? choice.model : (models[0] ?? choice.model);
    setChoice({ data, models, model });
  }

  const { models, model } = choice;
  return {
    date: picked.date,
    /** The same day again loads again. */
    confirm: (day: Date) => setPicked({ date: _getTanggal(day) }),
    reload,
    isLoading: isLoading || picked !== asked,
    models,
    model,
    choose: (model: string) => setChoice({ ...choice, model }),
    /** Those of the chosen model. */
    units: isLoading || hasFailed ? none : (data ?? none).filter((unit) => unit.model === model),
  };
}
