/*
 * Turns the fitness status into a coloured panel with a statement and a scrolling word, and marks
 * each change of status with a vibration. The status picks one entry of the looks table, which
 * supplies both the wording and the colours. Without a status nothing is drawn, yet the component
 * stays mounted and remembers whether it has shown one before.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { Text } from '@/components/kit';
import { haptics } from '@/platform/haptics';
import { hexToRgba } from '@/utils/color';
import type { FitnessStatus } from '../rules';
import { MarqueeBadge } from './MarqueeBadge';

const white = '#FFFFFF';

/**
 * Keyed by the status itself, so a new status needs an entry here before it can be drawn. Only the
 * yellow panel carries dark text and a more opaque pill, since white would hardly be legible on
 * it.
 */
const looks = {
  FIT: {
    statement: 'Saya menyatakan siap bekerja dan benar kondisi saya',
    panel: '#66BB6A',
    text: white,
    pill: hexToRgba(white, 0.3),
    word: white,
  },
  OBSERVASI: {
    statement: 'Saya segera melapor kepada atasan untuk melakukan',
    panel: '#FFFF00',
    text: '#000000',
    pill: hexToRgba(white, 0.75),
    word: '#B8860B',
  },
  UNFIT: {
    statement: 'Segera saya akan melapor kepada atasan karena saya menyadari bahwa kondisi saya',
    panel: '#FF0000',
    text: white,
    pill: hexToRgba(white, 0.3),
    word: white,
  },
};

/**
 * Runs when the panel mounts. From one status to the next the same panel stays mounted and only
 * changes colour, but after a spell without a status it mounts again and slides in again.
 */
const entry = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: 100 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
  animationDuration: 600,
  animationTimingFunction: cubicBezier(1 / 3, 1, 2 / 3, 1), // a cubic ease-out
} as const;

/** Says what the answers make of the employee. The panel slides in with the first status, and later ones take its place. */
export function FitnessStatusBadge({ fitnessStatus }: { fitnessStatus?: FitnessStatus }) {
  // A ref rather than state, because setting it must not cause another render.
  const hasBeenShown = useRef(false);
  useEffect(() => {
    if (!fitnessStatus) return;
    // FIT as the first status plays the success notification; a change to OBSERVASI then plays the
    // medium impact. The flag is read before it is set, or the first status would count as a later
    // one.
    haptics.play(hasBeenShown.current ? 'impactMedium' : 'notificationSuccess');
    hasBeenShown.current = true;
  }, [fitnessStatus]);

  // Must stay below the hooks, which have to run in the same order on every render.
  if (!fitnessStatus) return null;
  const { statement, panel, text, pill, word } = looks[fitnessStatus];
  return (
    <Animated.View
      accessible
      role="status"
      aria-live="polite"
      style={[styles.panel, { backgroundColor: panel }, entry]}
    >
      <Text style={[styles.statement, { color: text }]}>{statement}</Text>
      <MarqueeBadge
        key={fitnessStatus} // each word is measured anew
        text={fitnessStatus}
        badgeStyle={[styles.pill, { backgroundColor: pill }]}
        textStyle={[styles.word, { color: word }]}
        gradientColor={panel}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 8,
    paddingVertical: 12,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.15)',
  },
  statement: { paddingHorizontal: 16, fontSize: 12, fontWeight: '600', textAlign: 'center' },
  pill: { justifyContent: 'center', paddingHorizontal: 20, borderRadius: 20 },
  word: { fontSize: 22, fontWeight: 'bold', letterSpacing: 4 },
});
