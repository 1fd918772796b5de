import { TitledCard } from '@/components/TitledCard';
import { AchievementGrid } from './AchievementGrid';
import { PeriodChoice } from './PeriodChoice';
import { useAchievementData } from './useAchievementData';

/** How far the employee has come against plan, in safety and attendance. */
export function Achievement() {
  const { period, setPeriod, filteredAchievements, expected } = useAchievementData();
  return (
    <TitledCard title="Achievement" control={<PeriodChoice period={period} onPeriodChange={setPeriod} />}>
      <AchievementGrid achievements={filteredAchievements} expected={expected} />
    </TitledCard>
  );
}
