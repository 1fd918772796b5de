/*
 * Draws a row of joined segments, of which one can be selected, as a radio group. It holds no
 * state: a press reports the segment's position, and the highlight moves only when the caller
 * passes a new `selectedIndex`.
 */
import {
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/theme/colors';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { hexToRgba } from '@/utils/color';
import { pressFeedback } from '../pressFeedback';
import { Text } from '../Text';

type Props = {
  /**
   * Each text is also the key of its segment, so no two may be alike.
   */
  options: readonly string[];
  /**
   * Counted from 0. A position outside the options, such as -1, leaves all segments unselected.
   */
  selectedIndex: number;
  /**
   * Called for a press on the selected segment too.
   */
  onValueChange: (position: number) => void;
  /**
   * Stands above the row and names the group for screen readers.
   */
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  borderRadius?: number;
  /** As a hex colour: the ripple is made of it. */
  activeColor?: string;
  inactiveColor?: ColorValue;
  textColor?: ColorValue;
  activeTextColor?: ColorValue;
  borderColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
};

export const SegmentedControl = ({
  options,
  selectedIndex,
  onValueChange,
  label,
  labelStyle,
  borderRadius = 8,
  activeColor = '#F44336',
  inactiveColor = 'transparent',
  textColor = '#333',
  activeTextColor = colors.white,
  borderColor = '#F44336',
  containerStyle,
}: Props) => (
  <View style={styles.control}>
    {label ? <Text style={[styles.label, labelStyle]}>{label}</Text> : null}
    <View role="radiogroup" aria-label={label} style={[styles.row, { borderRadius }, containerStyle]}>
      {options.map((option, position) => {
        const isSelected = position === selectedIndex;
        // Only the outer corners are round. With three options and a radius of 8, the first gets 8
        // on its left, the middle one 0 on both sides, the last 8 on its right; a single option
        // gets both.
        const left = position === 0 ? borderRadius : 0;
        const right = position === options.length - 1 ? borderRadius : 0;
        return (
          <Pressable
            key={option}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onValueChange(position)}
            {...pressFeedback(hexToRgba(activeColor, 0.5), [
              styles.segment,
              {
                borderColor,
                backgroundColor: isSelected ? activeColor : inactiveColor,
                borderLeftWidth: position === 0 ? 2 : 0,
                borderTopLeftRadius: left,
                borderBottomLeftRadius: left,
                borderTopRightRadius: right,
                borderBottomRightRadius: right,
              },
            ])}
          >
            <Text
              maxFontSizeMultiplier={columnFontLimit}
              style={[styles.text, { color: isSelected ? activeTextColor : textColor }]}
            >
              {option}
            </Text>
          </Pressable>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  control: { width: '100%' },
  label: { marginBottom: 8, fontSize: 14, fontWeight: '600', color: '#333' },
  row: { flexDirection: 'row', overflow: 'hidden' },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderRightWidth: 2,
  },
  text: { fontSize: 14, fontWeight: 'bold', textAlign: 'center' },
});
