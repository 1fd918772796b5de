/*
 * Asks how long the employee slept two days ago, one day ago and in the last 24 hours, with the
 * same three choices each time. The values and the callbacks belong to the caller.
 */
import { View } from 'react-native';
import { Card, SectionHeader } from '@/components/kit';
import type { FtwFormState } from '../rules';
import { type Choice, RadioGroup } from './RadioGroup';

type Hours = NonNullable<FtwFormState['jamTidur']>;

type Props = Pick<FtwFormState, 'jamTidurMin2' | 'jamTidurMin1' | 'jamTidur'> &
  Record<'onJamTidurMin2Change' | 'onJamTidurMin1Change' | 'onJamTidurChange', (hours: Hours) => void>;

/**
 * The middle label is short and gives up width: the shares 1, 0.75 and 1 add up to 2.75, so it
 * gets about 27% of the free width and the others about 36% each. A recorded 6 preselects the
 * first tile, while a recorded 7 selects none, though isFormComplete accepts it for yesterday.
 */
const hours: Choice<Hours>[] = [
  { value: 6, label: 'lebih 6 jam' },
  { value: 5, label: '5 jam', share: 0.75 },
  { value: 4, label: 'kurang 5 jam' },
];

export const SleepHoursSection = ({
  jamTidurMin2,
  jamTidurMin1,
  jamTidur,
  onJamTidurMin2Change,
  onJamTidurMin1Change,
  onJamTidurChange,
}: Props) => (
  <View>
    <SectionHeader title="JAM TIDUR" indicatorColor="#2196F3" />
    <Card>
      <RadioGroup
        question="Jumlah jam tidur 2 hari yang lalu"
        choices={hours}
        value={jamTidurMin2}
        onChange={onJamTidurMin2Change}
        variant="small"
      />
      <RadioGroup
        question="Jumlah jam tidur 1 hari yang lalu"
        choices={hours}
        value={jamTidurMin1}
        onChange={onJamTidurMin1Change}
        variant="small"
      />
      <RadioGroup
        question="Jumlah jam tidur 24 jam terakhir"
        choices={hours}
        value={jamTidur}
        onChange={onJamTidurChange}
        variant="small"
      />
    </Card>
  </View>
);
