import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StyledButton, Text } from '@/components/kit';
import { oneLine } from '@/platform/oneLine';
import { shield } from '@/platform/shield';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { CycleList } from './CycleList';
import { addLap, type Cycle } from './cycles';
import { RunningTime, Time } from './Time';

/** Times a loader at work. Each lap holds the time since the start, and closes a phase of the loader's cycle. */
export function Stopwatch() {
  const [elapsed, setElapsed] = useState(0); // up to the last stop
  const [since, setSince] = useState<number>(); // while it runs: when it would have started without its stops
  const [cycles, setCycles] = useState<readonly Cycle[]>([]);
  const isRunning = since !== undefined;
  const readTime = () => (isRunning ? Date.now() - since : elapsed);

  function startStopwatch() {
    shield(); // the button does the opposite now
    setSince(Date.now() - elapsed);
  }
  function stopStopwatch() {
    shield(); // as above
    setElapsed(readTime());
    setSince(undefined);
  }
  function resetStopwatch() {
    setSince(undefined);
    setElapsed(0);
    setCycles([]);
  }
  function saveLap() {
    if (isRunning) shield(); // no phase is that short: a second tap would put all later laps under the wrong one
    setCycles(addLap(cycles, readTime()));
  }

  return (
    <View role="main" style={styles.page}>
      <View style={styles.time}>{isRunning ? <RunningTime since={since} /> : <Time elapsed={elapsed} />}</View>
      <View style={styles.buttons}>
        <StyledButton onPress={isRunning ? stopStopwatch : startStopwatch} style={[styles.button, styles.start]}>
          <Text {...oneLine} style={styles.label}>
            {isRunning ? 'Stop' : 'Start'}
          </Text>
        </StyledButton>
        <StyledButton
          rippleColor={colors.almostTransparentBlack}
          onPress={resetStopwatch}
          style={[styles.button, styles.reset]}
        >
          <Text {...oneLine} style={[styles.label, styles.resetLabel]}>
            Reset
          </Text>
        </StyledButton>
        <StyledButton onPress={saveLap} style={[styles.button, styles.save]}>
          <Text {...oneLine} style={styles.label}>
            Save Lap
          </Text>
        </StyledButton>
      </View>
      <CycleList cycles={cycles} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 600, paddingHorizontal: 16 },
  time: { flex: 1, justifyContent: 'center' }, // so high that the thumb reaches the buttons
  buttons: { flexDirection: 'row', gap: 12, marginBottom: 16 },
  button: { flex: 1, minHeight: 88, paddingHorizontal: 4, borderRadius: 16 },
  start: { backgroundColor: greys.title },
  reset: { borderWidth: 1, borderColor: greys.mark, backgroundColor: colors.white },
  save: { flex: 1.6, backgroundColor: colors.primary },
  label: { fontSize: 18, fontWeight: '700', color: colors.white },
  resetLabel: { color: greys.title },
});
