import { StyleSheet, View } from 'react-native';
import { MeterField, SectionHeader } from '@/components/kit';
import { LoadingModal } from '@/components/LoadingModal';
import { BackArrowPage } from '@/components/older/BackArrowPage';
import { InputBox } from '@/components/older/pickers/InputBox';
import { useStack } from '@/context/navigation';
import { greys } from '@/theme/greys';
import type { ActivitySource } from '../activitySource';
import { SendBar } from '../SendBar';
import { RunningOperation } from './RunningOperation';
import { useMoveActivity } from './useMoveActivity';

/** Of the page's content on a tablet. On a phone the pickers end with it. */
const FULL_WIDTH = 600;

type Props = { title: string; source: ActivitySource };

/** Moves the running unit to another activity without stopping it. */
export function MoveActivityPage({ title, source }: Props) {
  const navigation = useStack();
  const { running, activities, choice, hm, setHm, isBusy, handleKirim } = useMoveActivity(source);
  const { activity, subActivities, subActivity, chooseActivity, chooseSubActivity } = choice;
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
            <InputBox
              label="Activity"
              value={activity?.name}
              optionData={activities}
              useIndexReturn
              isSearchable
              onOptionChoose={(position) => void chooseActivity(activities?.[position])}
              width={FULL_WIDTH}
              hasHelper={false}
              style={styles.picker}
            />
            {activity && (
              <InputBox
                label="Sub Activity"
                value={subActivity?.name}
                optionData={subActivities}
                useIndexReturn
                onOptionChoose={(position) => chooseSubActivity(subActivities?.[position])}
                width={FULL_WIDTH}
                hasHelper={false}
                style={styles.picker}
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
  content: { alignSelf: 'center', gap: 24, width: '100%', maxWidth: FULL_WIDTH + 32, padding: 16 },
  next: { gap: 12 },
  heading: { marginBottom: 0 },
  picker: {
    height: 60,
    paddingLeft: 16,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 12,
  },
  reading: { fontSize: 20, fontWeight: '600' },
});
