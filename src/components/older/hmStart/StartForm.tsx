/*
 * Lets an operator pick an activity, then one of its sub-activities, and then type the unit's
 * starting reading. Each choice reveals the next field, so the reading can't be typed before a
 * sub-activity is known. Activities come from the host, while the sub-activities are fetched
 * through the choice hook. The finished pair goes to the host through `onSend`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/kit/Button';
import { MeterField } from '@/components/kit/MeterField';
import { InputOption } from '@/components/kit/pickers/InputOption';
import { useActivityChoice } from '@/components/useActivityChoice';
import { alert } from '@/platform/alerts';
import { ScrollView } from '@/platform/ScrollView';
import { fetchSiteSubActivities } from '@/services/operation/activities';
import { colors } from '@/theme/colors';
import type { ServerOption } from '@/utils/serverOption';

type Props = {
  activities?: ServerOption[];
  /**
   * Concerns the activities alone; the sub-activities have a loading flag of their own in `subs`.
   */
  isLoading: boolean;
  /** An earlier start is still on its way. */
  isSending: boolean;
  onSend: (subActivity: ServerOption, hm: string) => void;
};

/** What a unit does, and its reading when it begins. */
export function StartForm({ activities, isLoading, isSending, onSend }: Props) {
  // The rest stays bundled in `subs` because its `isLoading` would clash with the prop of that
  // name.
  const { activity, subActivity, chooseActivity, chooseSubActivity, ...subs } =
    useActivityChoice(fetchSiteSubActivities);
  const [hm, setHm] = useState('');

  // Only the sub-activity is required here: an empty reading is handed on as it is, as unparsed
  // text.
  function handleKirim() {
    if (subActivity) onSend(subActivity, hm);
    else alert('Oops!', 'Lengkapi isian.');
  }

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      <InputOption
        label="Activity"
        value={activity?.name}
        optionData={activities}
        isLoading={isLoading}
        useIndexReturn
        hasHelper={false}
        onOptionChoose={(index) => void chooseActivity(activities?.[index])}
      />
      {activity && (
        <InputOption
          label="Sub Activity"
          value={subActivity?.name}
          optionData={subs.subActivities}
          isLoading={subs.isLoading}
          useIndexReturn
          hasHelper={false}
          onOptionChoose={(index) => chooseSubActivity(subs.subActivities?.[index])}
        />
      )}
      {subActivity && <MeterField placeholder="HM Start " value={hm} onChangeText={setHm} />}
      <Button
        label="Kirim"
        backgroundColor={colors.darkOrange}
        loading={isSending}
        disabled={isSending}
        onPress={handleKirim}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ form: { gap: 16, padding: 20 } });
