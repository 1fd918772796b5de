/*
 * A pressable card with a glyph, a label and, once something is chosen, the value below. It stores
 * nothing: the caller passes the value and opens the picker in onPress.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, pressFeedback, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { DAMAGED } from '../preUseCheck/CheckMarks';

type Props = {
  /**
   * Without a value the label takes the larger value style, and shrinks to a caption once there is
   * one. Screen readers hear both joined by a comma, or the label alone with no comma left over.
   */
  label: string;
  /** What has been chosen, under the label. */
  value?: string;
  glyph: ReactNode;
  /**
   * Reddens the border, background and value; the glyph keeps the colour its caller gave it.
   */
  isAlarming?: boolean;
  onPress: () => void;
};

/** Shows a choice, and opens what it is made from. */
export const SelectorCard = ({ label, value, glyph, isAlarming, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={[label, value].filter(Boolean).join(', ')}
    onPress={onPress}
    {...pressFeedback(greys.line, [styles.card, isAlarming && styles.alarming])}
  >
    {glyph}
    <View style={styles.texts}>
      <Text style={value ? styles.label : styles.value}>{label}</Text>
      {value ? <Text style={[styles.value, isAlarming && styles.alarm]}>{value}</Text> : null}
    </View>
    <Icon name="chevron-right" size={24} color={greys.mark} />
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  alarming: { borderColor: DAMAGED, backgroundColor: '#fef2f2' },
  texts: { flex: 1 },
  label: { fontSize: 12, color: greys.muted },
  value: { fontSize: 15, fontWeight: '600', color: greys.title },
  alarm: { color: DAMAGED },
});
