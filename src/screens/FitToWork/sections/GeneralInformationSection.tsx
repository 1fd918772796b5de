/*
 * Shows the work location and, once one is chosen, the declaration with its yes-or-no questions.
 * It holds no state: the location and the answers come in through the props, and presses go out
 * through the callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { Card, ChoiceField, SectionHeader, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import type { Answer, FtwFormState } from '../rules';
import { type Choice, RadioGroup } from './RadioGroup';

type Props = Pick<FtwFormState, 'lokasi' | 'dialogOptions'> & {
  onLokasiPress: () => void;
  /**
   * The index is the question's id, which formatFtwData sets to its position in the site's list.
   */
  onAnswerChange: (index: number, answer: Answer) => void;
};

/**
 * The values are strings, not booleans: calculateFitnessStatus looks for 'false', and isHealthDue
 * counts a question as answered when its answer is truthy, which the string 'false' is.
 */
const answers: Choice<Answer>[] = [
  { value: 'true', label: 'Ya' },
  { value: 'false', label: 'Tidak' },
];

export const GeneralInformationSection = ({ lokasi, dialogOptions, onLokasiPress, onAnswerChange }: Props) => (
  <View>
    <SectionHeader title="INFORMASI UMUM" indicatorColor="#FF9800" />
    <Card>
      <ChoiceField label="Lokasi kerja" value={lokasi?.name ?? ''} onPress={onLokasiPress} />
      {lokasi && (
        <>
          <Text style={styles.statement}>
            Dengan ini menyatakan bahwa kondisi kesehatan jasmani dan rohani saya terkait kesiapan bekerja adalah
            sebagai berikut
          </Text>
          {dialogOptions.map(({ id, question, answer }) => (
            <RadioGroup
              key={id}
              question={question}
              choices={answers}
              value={answer}
              onChange={(value) => onAnswerChange(id, value)}
            />
          ))}
        </>
      )}
    </Card>
  </View>
);

const styles = StyleSheet.create({
  statement: { fontSize: 13, lineHeight: 20, textAlign: 'center', color: greys.muted },
});
