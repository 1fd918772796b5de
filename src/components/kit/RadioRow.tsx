/*
 * Lays out a labelled group of radio choices in a row that wraps, and reports the pressed one to
 * the page, which keeps the value.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { Text } from '../Text';
import { Icon } from './Icon';

/**
 * Each option is its own text, key and value at once, so the options must differ from each other.
 * A `value` that is missing, `null` or not among them leaves every circle empty.
 */
type Props = { label: string; options: readonly string[]; value?: string | null; onChange: (option: string) => void };

/** A few choices side by side. One of them can be exchanged for another, and not be taken back. */
export const RadioRow = ({ label, options, value, onChange }: Props) => (
  <View role="radiogroup" aria-label={label.trim()}>
    <Text style={styles.label}>{label}</Text>
    <View style={[styles.options, options.length > 3 && styles.crowded]}>
      {options.map((option) => (
        <Pressable
          key={option}
          role="radio"
          aria-checked={option === value}
          onPress={() => onChange(option)}
          style={({ pressed }) => [styles.option, pressed && styles.pressed]}
        >
          <RadioMark isOn={option === value} />
          <Text style={styles.text}>{option}</Text>
        </Pressable>
      ))}
    </View>
  </View>
);

/**
 * The circle alone, without role or press handling: whoever draws it elsewhere has to supply both.
 */
export const RadioMark = ({ isOn }: { isOn: boolean }) => (
  <Icon name={isOn ? 'radiobox-marked' : 'radiobox-blank'} size={20} color={isOn ? colors.darkOrange : greys.hint} />
);

/**
 * Up to three options stand 24 apart; from four on they spread over the width with at least 6
 * between them.
 */
const styles = StyleSheet.create({
  label: { fontSize: 13, color: greys.text },
  options: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  crowded: { justifyContent: 'space-between', columnGap: 6 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 3, minHeight: 48 },
  pressed: { opacity: 0.6 },
  text: { fontSize: 13, color: colors.black },
});
