/*
 * Lays out one question with its answers as a row of radio tiles, for answers that are strings or
 * numbers. The chosen value belongs to the caller: a press only reports the tile's value, and the
 * highlight moves when the new value comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { RadioListTile, Text } from '@/components/kit';
import { greys } from '@/theme/greys';

export type Choice<Value> = {
  /**
   * Also the React key of its tile, so it must be unique within one group.
   */
  value: Value;
  label: string;
  /** Of the row's width, beside 1 for the others. */
  share?: number;
};

type Props<Value> = {
  question: string;
  choices: readonly Choice<Value>[];
  /**
   * Wider than the choices' own type on purpose of use: a recorded 7 or a not-a-number may come
   * in, equals no choice under ===, and leaves every tile unselected.
   */
  value?: string | number;
  onChange: (value: Value) => void;
  variant?: 'small' | 'medium';
};

/** A question over its answers, side by side. */
export const RadioGroup = <Value extends string | number>({
  question,
  choices,
  value: chosen,
  onChange,
  variant,
}: Props<Value>) => (
  <View role="radiogroup" aria-label={question}>
    <Text style={styles.question}>{question}</Text>
    <View style={styles.choices}>
      {choices.map(({ value, label, share = 1 }) => (
        <RadioListTile
          key={value}
          label={label}
          selected={value === chosen}
          onPress={() => onChange(value)}
          variant={variant}
          spacerWidth={variant === 'small' ? 4 : 8}
          style={[
            styles.choice,
            variant === 'small' && styles.tight,
            { flex: share },
            value === chosen && styles.chosen,
          ]}
        />
      ))}
    </View>
  </View>
);

/**
 * The chosen style comes last in the tile's list, so its border colour overrides the one in
 * choice.
 */
const styles = StyleSheet.create({
  question: { marginBottom: 8, fontSize: 14, lineHeight: 20, fontWeight: '500', color: '#333' },
  choices: { flexDirection: 'row', gap: 8 },
  choice: {
    minHeight: 52,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 12,
  },
  tight: { paddingHorizontal: 6 },
  chosen: { borderColor: '#F44336', backgroundColor: '#FEF2F2' },
});
