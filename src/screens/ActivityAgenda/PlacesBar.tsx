/*
 * Draws a thin bar whose filled part is as wide as the share of places taken, red once the event
 * is full and otherwise in the accent of its status.
 */
import { StyleSheet, View } from 'react-native';
import type { AgendaEvent } from '@/services/ess/events';
import { greys } from '@/theme/greys';
import { isFull, percentOf, statusStyle } from './eventTexts';

/** How many places are taken; nothing where there are none to count. */
export function PlacesBar({ event }: { event: AgendaEvent }) {
  const percent = percentOf(event);
  // A missing capacity and one of 0 both give undefined, so no empty track is drawn.
  if (percent === undefined) return null;
  const backgroundColor = isFull(event) ? '#EF4444' : statusStyle(event.status).accent;
  return (
    <View style={styles.track}>
      <View style={[styles.taken, { width: `${percent}%`, backgroundColor }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 5, borderRadius: 3, overflow: 'hidden', backgroundColor: greys.line },
  taken: { height: '100%', borderRadius: 3 },
});
