/*
 * Shows one yes-or-no question as a pair of radio buttons. The card keeps no state: a press
 * reports the chosen half through `onAnswer`, and the new choice shows once the parent passes it
 * back as `answer`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';

/**
 * `answer` is undefined until the question has been answered, which is not the same as `false`,
 * the answer "Tidak".
 */
type Props = { question: string; answer?: boolean; onAnswer: (answer: boolean) => void };

/** A question about the last two days. Its answer can be changed, and not be taken back. */
export const QuestionCard = ({ question, answer, onAnswer }: Props) => (
  <View style={styles.card}>
    <Text style={styles.question}>{question}</Text>
    <View role="radiogroup" aria-label={question} style={styles.answers}>
      {[true, false].map((half) => {
        // The strict comparison matters: undefined equals neither half, so an unanswered card has
        // both unchecked. A test for falsiness would show "Tidak" as chosen already.
        const isChosen = answer === half;
        // Pressing the chosen half reports the same value again, so there is no way back to
        // undefined.
        return (
          <Pressable
            key={String(half)}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onAnswer(half)}
            style={({ pressed }) => [
              styles.half,
              isChosen && (half ? styles.yes : styles.no),
              pressed && styles.pressed,
            ]}
          >
            <Text style={[styles.label, isChosen && styles.chosenLabel]}>{half ? 'Ya' : 'Tidak'}</Text>
          </Pressable>
        );
      })}
    </View>
  </View>
);

/**
 * `yes` and `no` come after `half` in the style list and so override its background. A chosen "Ya"
 * lets the grey of the card through, a chosen "Tidak" turns green, and the label is white on both.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: tailwindColors.grey500 },
  question: { fontSize: 15, color: colors.white },
  answers: { flexDirection: 'row', gap: 8 },
  half: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    borderWidth: 1,
    borderColor: tailwindColors.grey300,
    borderRadius: 8,
    backgroundColor: tailwindColors.grey100,
  },
  yes: { backgroundColor: 'transparent' },
  no: { borderColor: tailwindColors.green400, backgroundColor: tailwindColors.green400 },
  pressed: { opacity: 0.7 },
  label: { fontSize: 15, fontWeight: '600', color: greys.title },
  chosenLabel: { color: colors.white },
});
