/*
 * Lists the saved laps in blocks, one for each cycle, and keeps the end of the list in view.
 * Blocks are memoized and rely on `addLap` leaving finished cycles untouched, so a new lap draws
 * only the block it belongs to.
 */
import { type ComponentRef, memo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollView, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { CYCLE_PHASE_LABELS, type Cycle, formatTime } from './cycles';

/** The newest lap is always in view: whoever saves one looks at the loader and has no hand to scroll. */
export function CycleList({ cycles }: { cycles: readonly Cycle[] }) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const { bottom } = useSafeAreaInsets();
  // Scrolling waits for the content's new size: right after a tap the new lap isn't laid out yet,
  // and the list would stop short of it.
  return (
    <ScrollView
      ref={list}
      onContentSizeChange={() => list.current?.scrollToEnd({ animated: false })}
      style={styles.list}
      contentContainerStyle={{ paddingBottom: bottom + 16 }}
    >
      {cycles.map((cycle, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: cycles are only added
        <CycleBlock key={place} title={`Putaran ke ${place + 1}`} cycle={cycle} />
      ))}
    </ScrollView>
  );
}

/**
 * A lap's place in the cycle picks its label, so a cycle must not hold more laps than there are
 * labels; `addLap` sees to that.
 */
const CycleBlock = memo(({ title, cycle }: { title: string; cycle: Cycle }) => (
  <View style={styles.cycle}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {cycle.map((lap, phase) => (
      <View key={CYCLE_PHASE_LABELS[phase]} style={styles.phase}>
        <Text style={styles.label}>{CYCLE_PHASE_LABELS[phase]} :</Text>
        <Text style={styles.time}>{formatTime(lap)}</Text>
      </View>
    ))}
  </View>
));

const styles = StyleSheet.create({
  list: { flex: 1, borderTopWidth: 1, borderTopColor: greys.line },
  cycle: { gap: 6, paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: greys.line },
  title: { fontSize: 16, fontWeight: '700', color: greys.title },
  phase: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  label: { fontSize: 16, color: greys.label },
  time: { fontSize: 16, fontWeight: '600', color: greys.title },
});
