/*
 * Draws a checklist as one card for each question. The answers live with the caller: a card
 * reports its index and only the part that changed, and the new answer comes back through
 * `questions`. The checklist field decides which record values are shown, which name the verdict
 * is kept under and whether a hazard code is asked for.
 */
import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, InputOption, RadioRow, Text, TextInput } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { textOf } from '@/utils/reply';
import type { FieldOf, Question } from './report';

/**
 * Kept outside the component, so that each card gets the same array on each render.
 */
const hazards = [
  { value: 'H', name: 'High', mcIcon: 'circle-slice-8' },
  { value: 'S', name: 'Significant', mcIcon: 'circle-slice-6' },
  { value: 'M', name: 'Medium', mcIcon: 'circle-slice-4' },
  { value: 'L', name: 'Low', mcIcon: 'circle-slice-2' },
] as const;

type CardProps = {
  field: FieldOf<'checklist'>;
  question: Question;
  index: number;
  /**
   * `change` holds only the altered part, so the caller has to merge it into the answer. The cards
   * are memoised: they are spared a redraw only if this function and the untouched questions keep
   * their identity between renders.
   */
  onAnswer: (index: number, change: Question['answer']) => void;
};

type Props = Omit<CardProps, 'question' | 'index'> & { questions?: Question[] };

/** They lie in a page that scrolls as a whole. A long checklist is drawn bit by bit, so that the page stays quick. */
export function Questions({ questions = [], ...card }: Props) {
  // Starts at 0, so the page appears first and the cards follow in a deferred render. If a list of
  // 10 gives way to one of 30, 10 cards are drawn before the rest. A count still too high does no
  // harm, as `slice` stops at the end.
  const count = useDeferredValue(questions.length, 0);
  return questions.slice(0, count).map((question, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the questions of a form never move
    <QuestionCard key={index} question={question} index={index} {...card} />
  ));
}

/** One question of a checklist, with its answer, its hazard code where one is asked for, and a remark. */
const QuestionCard = memo(({ field, question: { record, answer }, index, onAnswer }: CardProps) => {
  const { captions, verdict, verdictLabel, answers, hasHazard, inCapitals } = field;
  // Answers are kept trimmed, but the options may carry spaces. A kept 'NA' is led back to ' NA',
  // the value the radio row knows; without this the chosen mark would be lost.
  const chosen = answers.find((option) => option.trim() === answer[verdict]);
  return (
    <Card style={styles.card}>
      {Object.entries(captions).map(([name, caption]) => (
        <View key={name}>
          <Text style={styles.caption}>{caption}</Text>
          <Text style={[styles.text, name === inCapitals && styles.capitals]}>{textOf(record[name])}</Text>
        </View>
      ))}
      <RadioRow
        label={verdictLabel}
        options={answers}
        value={chosen}
        onChange={(option) => onAnswer(index, { [verdict]: option.trim() })}
      />
      {hasHazard && (
        <InputOption
          label="Kode    Bahaya"
          value={answer.hazard}
          optionData={hazards}
          onOptionChoose={(hazard) => onAnswer(index, { hazard })}
          hasHelper={false}
        />
      )}
      <TextInput
        label="Keterangan :"
        placeholder="Berikan penjelasan hasil inspeksi "
        value={answer.keterangan ?? ''}
        onChangeText={(keterangan) => onAnswer(index, { keterangan })}
        multiline
      />
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { gap: 12, borderWidth: 1, borderColor: greys.line },
  caption: { fontSize: 12, color: greys.label },
  text: { fontSize: 15, fontWeight: '600', color: colors.black },
  capitals: { textTransform: 'uppercase' },
});
