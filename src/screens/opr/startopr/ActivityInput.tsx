/*
 * Draws a picker for the activity and one for the sub-activity; lists and values belong to the
 * caller, who is told of each choice.
 */
import { PickerBox } from '@/components/kit';
import type { ServerOption } from '@/utils/serverOption';

type Props = {
  activities?: ServerOption[];
  activity?: ServerOption;
  /**
   * The picker does not wait for this promise, so a rejection has to be handled inside.
   */
  chooseActivity: (activity?: ServerOption) => Promise<void>;
  subActivities?: ServerOption[];
  subActivity?: ServerOption;
  chooseSubActivity: (subActivity?: ServerOption) => void;
  /** The site's general lists of sub-activities are short. */
  isGeneral?: boolean;
};

/** What the unit will do, in two steps. */
export function ActivityInput({
  activities,
  activity,
  subActivities,
  subActivity,
  isGeneral = false,
  ...choice
}: Props) {
  // Both boxes share one height: a sub-activity name of 15 characters gives 56, one of 16 gives
  // 80.
  const height = (subActivity?.name ?? '').length > 15 ? 80 : 56;
  return (
    <>
      <PickerBox
        label="Activity"
        options={activities}
        value={activity}
        onChoose={(activity) => void choice.chooseActivity(activity)}
        height={height}
      />
      <PickerBox
        label="Sub Activity"
        options={subActivities}
        value={subActivity}
        onChoose={choice.chooseSubActivity}
        isSearchable={!isGeneral}
        height={height}
      />
    </>
  );
}
