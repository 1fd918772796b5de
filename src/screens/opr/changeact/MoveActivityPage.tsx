/*
 * Lays out the form for a change of activity: the running operation on top, then the next
 * activity, its sub activity and the meter reading, where the later fields wait for the choice
 * before them. State, loading and sending live in useMoveActivity, which works with whatever
 * source the page is given.
 */
import { StyleSheet, View } from 'react-native';
import { BackArrowPage, LoadingModal, MeterField, PickerBox, SectionHeader, SendBar } from '@/components/kit';
import { useStack } from '@/context/navigation';
import type { ActivitySource } from '../activitySource';
import { RunningOperation } from './RunningOperation';
import { useMoveActivity } from './useMoveActivity';

/**
 * The source should stay the same object between renders, since its getActivityList is among the
 * dependencies of a load.
 */
type Props = { title: string; source: ActivitySource };

/** Moves the running unit to another activity without stopping it. */
export function MoveActivityPage({ title, source }: Props) {
  const navigation = useStack();
  const { running, activities, choice, hm, setHm, isBusy, handleKirim } = useMoveActivity(source);
  const { activity, subActivities, subActivity, chooseActivity, chooseSubActivity } = choice;
  // The send bar needs both a sub activity and a reading, so clearing the meter field takes the
  // bar away. While something loads or is being sent the modal is visible, and closing it goes
  // back a page.
  return (
    <>
      <BackArrowPage
        title={title}
        ke="Home"
        onKeyPress={(home) => navigation.navigate(home)}
        foot={subActivity && hm !== '' && <SendBar onPress={handleKirim} />}
      >
        <View style={styles.content}>
          <RunningOperation {...running} />
          <View style={styles.next}>
            <SectionHeader title="Operasi berikutnya" containerStyle={styles.heading} />
            <PickerBox
              label="Activity"
              options={activities}
              value={activity}
              onChoose={(activity) => void chooseActivity(activity)}
            />
            {activity && (
              <PickerBox
                label="Sub Activity"
                options={subActivities}
                value={subActivity}
                onChoose={chooseSubActivity}
                isSearchable={false}
              />
            )}
            {subActivity && (
              <MeterField label="Perkiraan HM Sekarang" value={hm} onChangeText={setHm} inputStyle={styles.reading} />
            )}
          </View>
        </View>
      </BackArrowPage>
      <LoadingModal isVisible={isBusy} onClose={navigation.goBack} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { alignSelf: 'center', gap: 24, width: '100%', maxWidth: 632, padding: 16 },
  next: { gap: 12 },
  heading: { marginBottom: 0 },
  reading: { fontSize: 20, fontWeight: '600' },
});
