/*
 * Looks up the sentence and colours for an outcome and draws the sentence above a coloured badge.
 * The outcome's own name is the badge text, so renaming one changes what the employee reads.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import type { FitnessOutcome } from './outcome';

/**
 * Needs an entry for each `FitnessOutcome`, because the lookup below has no fallback. The
 * sentences break off on purpose: the badge supplies their last word.
 */
const looks = {
  FIT: {
    sentence: 'Saya menyatakan siap bekerja dan benar kondisi saya',
    color: '#fff',
    backgroundColor: '#15803d',
  },
  OBSERVASI: {
    sentence: 'Saya segera melapor kepada atasan untuk melakukan',
    color: '#000',
    backgroundColor: '#facc15',
  },
  UNFIT: {
    sentence: 'Segera saya akan melapor kepada atasan karena saya menyadari bahwa kondisi saya',
    color: '#fff',
    backgroundColor: '#dc2626',
  },
};

/** What the answers come to: a sentence that ends in the badge. */
export function OutcomeBadge({ outcome }: { outcome: FitnessOutcome }) {
  const { sentence, color, backgroundColor } = looks[outcome];
  return (
    <View style={styles.outcome}>
      <Text style={styles.sentence}>{sentence}</Text>
      <Text style={[styles.badge, { color, backgroundColor }]}>{outcome}</Text>
    </View>
  );
}

/**
 * On iOS a text's background keeps its square corners despite the radius unless `overflow` is
 * hidden.
 */
const styles = StyleSheet.create({
  outcome: { alignItems: 'center', gap: 10 },
  sentence: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: '#374151' },
  badge: {
    overflow: 'hidden',
    paddingVertical: 6,
    paddingHorizontal: 24,
    borderRadius: 20,
    fontSize: 18,
    fontWeight: '700',
  },
});
