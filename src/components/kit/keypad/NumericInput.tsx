import { type ColorValue, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import type { Quantity } from '@/utils/quantity';
import { KeypadKey } from './KeypadKey';

type Props = {
  inputVal: Quantity;
  /** Stands in the display until something is keyed. */
  title: string;
  /** The unit of measure, on a ground of this `color`. */
  subtitle: string;
  color: ColorValue;
  /** Gets the text of every key but enter. */
  onKeyPress: (key: string) => void;
  /** Gets the number of the card to open next. */
  enterPress: (card: number) => void;
};

/** No card bears this number, so that all of them fold. */
const NO_CARD = 5;

const rows = [
  ['7', '8', '9'],
  ['4', '5', '6'],
  ['1', '2', '3'],
  ['.', '0', 'C'],
];

/** A keypad for gloves, in place of the phone's own keyboard. */
export function NumericInput({ inputVal, title, subtitle, color, onKeyPress, enterPress }: Props) {
  const keyOf = (key: string) => (
    <KeypadKey
      key={key}
      text={key}
      theme={key === 'C' ? 'accent' : undefined}
      onPress={() => onKeyPress(key)}
      style={styles.key}
    />
  );
  return (
    <View style={styles.keypad}>
      <View style={styles.display}>
        <View aria-live="polite" style={styles.field}>
          {inputVal ? (
            <Text
              numberOfLines={1}
              maxFontSizeMultiplier={1}
              style={[styles.value, { fontSize: Math.min(34, WIDEST / inputVal.length) }]}
            >
              {inputVal}
            </Text>
          ) : (
            <Text style={styles.title}>{title}</Text>
          )}
        </View>
        <View style={[styles.unit, { backgroundColor: color }]}>
          <Text style={styles.unitText}>{subtitle}</Text>
        </View>
      </View>
      {rows.map((keys) => (
        <View key={keys[0]} style={styles.row}>
          {keys.map(keyOf)}
        </View>
      ))}
      <View style={styles.row}>
        {keyOf('00')}
        <KeypadKey
          text="Enter"
          glyph="keyboard-return"
          theme="accent"
          onPress={() => enterPress(NO_CARD)}
          style={[styles.key, styles.enter]}
        />
      </View>
    </View>
  );
}

/** Points of text size that share the display of a narrow phone: a long quantity is written smaller, never cut off. */
const WIDEST = 250;

const styles = StyleSheet.create({
  keypad: { flexGrow: 1, justifyContent: 'center', alignSelf: 'center', width: '100%', maxWidth: 480 },
  display: {
    flexDirection: 'row',
    overflow: 'hidden',
    minHeight: 60,
    margin: 5,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 14,
    backgroundColor: greys.fill,
  },
  field: { flex: 1, alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: 12 },
  value: { fontWeight: '600', color: greys.title },
  title: { fontSize: 18, color: greys.muted },
  unit: { minWidth: 72, maxWidth: '35%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 10 },
  unitText: { fontSize: 17, fontWeight: '700', textAlign: 'center', color: colors.white },
  /** Where a page scrolls, the phone looks at the least height alone. */
  row: { flexGrow: 1, flexBasis: 66, minHeight: 66, maxHeight: 96, flexDirection: 'row' },
  key: { height: 'auto', borderRadius: 28 },
  /** As wide as two keys and the gap between them. */
  enter: { flexGrow: 2, flexBasis: 10 },
});
