/*
 * Draws a search box that keeps no text of its own: the caller holds `value`, and both typing and
 * the clearing cross report through `onChangeText`. In front stands a plain glyph or, given
 * `onScan`, a button. The cross is there only while there is text, and clears by reporting "".
 */
import {
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { greys } from '@/theme/greys';
import { type GlyphName, Icon } from './Icon';

type Props = Pick<TextInputProps, 'placeholder' | 'autoCapitalize' | 'blurOnSubmit' | 'returnKeyType'> & {
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Has no effect together with `onScan`, whose QR glyph takes its place.
   */
  icon?: GlyphName;
  /** Makes the glyph a button that reads a QR code. */
  onScan?: () => void;
  /** Of the texts. */
  color?: ColorValue;
  /**
   * Of the outer box, laid over its defaults.
   */
  style?: StyleProp<ViewStyle>;
};

/**
 * `input` is spread before the fixed properties, so it can't replace the role, the value or the
 * switched-off correction. The placeholder is also the name that a screen reader gets.
 */
export const SearchField = ({ value, onChangeText, icon = 'magnify', onScan, color, style, ...input }: Props) => (
  <View style={[styles.field, style]}>
    {onScan ? (
      <Pressable role="button" aria-label="Pindai kode QR" hitSlop={14} onPress={onScan}>
        <Icon name="qrcode-scan" color={greys.muted} />
      </Pressable>
    ) : (
      <Icon name={icon} color={greys.hint} />
    )}
    <TextInput
      {...input}
      role="searchbox"
      aria-label={input.placeholder}
      value={value}
      onChangeText={onChangeText}
      placeholderTextColor={color ?? greys.muted}
      autoCorrect={false}
      style={[styles.text, color !== undefined && { color }]}
    />
    {value !== '' && (
      <Pressable role="button" aria-label="Hapus pencarian" hitSlop={14} onPress={() => onChangeText('')}>
        <Icon name="close-circle" size={18} color={greys.hint} />
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 12,
    backgroundColor: '#F9FAFB',
  },
  text: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
    fontFamily: 'Poppins',
    includeFontPadding: false,
    fontSize: 15,
    color: '#111827',
  },
});
