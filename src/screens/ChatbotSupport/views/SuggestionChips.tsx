/*
 * Shows suggestions as a wrapping row of chips that enter one after the other, and hands the text
 * of a pressed one to `onTap`. An empty list draws nothing, not even the margin above the row.
 * Each chip gets its place in the list, from which it works out its own delay.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { palette } from '../palette';
import { Rising } from './Rising';
import { shifting } from './shifting';

type Props = {
  /**
   * The text is part of the key: another text at the same place is a new chip, which rises anew.
   */
  suggestions: string[];
  disabled: boolean;
  onTap: (text: string) => void;
  /** In milliseconds, until the first one enters. */
  startDelay?: number;
};

/** What could be asked next. */
export const SuggestionChips = ({ suggestions, disabled, onTap, startDelay = 0 }: Props) =>
  suggestions.length > 0 && (
    <View style={styles.chips}>
      {suggestions.map((text, index) => (
        <Chip
          // biome-ignore lint/suspicious/noArrayIndexKey: two may read the same
          key={`${index} ${text}`}
          text={text}
          index={index}
          disabled={disabled}
          startDelay={startDelay}
          onTap={onTap}
        />
      ))}
    </View>
  );

/**
 * `startDelay` is required here, as the list has filled in its default.
 */
type ChipProps = Required<Omit<Props, 'suggestions'>> & { text: string; index: number };

/**
 * Each chip starts 60 ms after the one before: with a `startDelay` of 500, the third starts at
 * 620.
 */
export const Chip = ({ text, index, disabled, startDelay, onTap }: ChipProps) => (
  <Rising duration={280} delay={startDelay + 60 * index} style={styles.place}>
    <Pressable
      role="button"
      disabled={disabled}
      hitSlop={4}
      onPress={shifting(() => onTap(text))}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    >
      <Text numberOfLines={2} style={styles.text}>
        {text}
      </Text>
    </Pressable>
  </Rising>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 20 },
  place: { maxWidth: '100%' },
  chip: { paddingVertical: 8, paddingHorizontal: 14, borderRadius: 16, backgroundColor: palette.bubble },
  pressed: { opacity: 0.7 },
  text: { fontSize: 14, fontWeight: '500', color: palette.secondary },
});
