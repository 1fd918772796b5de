/*
 * Feeds the achievement panel: it keeps the chosen period, reads the employee's figures from the
 * app's record and turns them into cards that open their own screens. Targets without a plan are
 * left out of the cards, yet while the figures are still the initial ones they count among the
 * expected.
 */
import { useState } from 'react';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { initialRecord } from '@/context/record';
import { getTargets, type Period, safetyFiguresOf } from './achievements';

export type AchievementData = { label: string; actual: number | string; plan: number; onPress: () => void };

export function useAchievementData() {
  const navigation = useStack();
  const [period, setPeriod] = useState<Period>('week');
  const record = useApp(({ sapWtd, sapYtd, atrMtd, atrYtd, userData, siteId }) => ({
    sapWtd,
    sapYtd,
    atrMtd,
    atrYtd,
    userData,
    siteId,
  }));
  const targets = getTargets(record, period);
  // Compared by identity, not by content: an equal object that was loaded later no longer counts
  // as awaited.
  const isAwaited = safetyFiguresOf(record, period) === initialRecord.sapWtd; // every period begins with these
  // The screen is taken out of the target and lives on only inside the press handler.
  const filteredAchievements: AchievementData[] = targets
    .filter(({ plan }) => plan > 0)
    .map(({ screen, ...target }) => ({ ...target, onPress: () => navigation.navigate(screen) }));

  return {
    period,
    setPeriod,
    filteredAchievements,
    /** How many cards may still come, so that the panel keeps their room. */
    expected: isAwaited ? targets.length : 0,
  };
}
