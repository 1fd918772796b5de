/*
 * Draws a single-line input with a line beneath it; its text is held by the caller, who passes it
 * as `field` and hears of edits through `onChangeText`.
 */
import { Dimensions, StyleSheet, TextInput, View } from 'react-native';
import { colors } from '@/theme/colors';

type Props = { plcholder?: string; field?: string; onChangeText?: (text: string) => void };

/** A bare input line. */
export const Textinput = ({ plcholder, field, onChangeText }: Props) => (
  <View>
    <TextInput
      aria-label={plcholder}
      placeholder={plcholder}
      placeholderTextColor={colors.black}
      value={field}
      onChangeText={onChangeText}
      style={styles.input}
    />
  </View>
);

/**
 * The window is measured once, as the module loads: 360 wide gives an input of 315.
 */
const styles = StyleSheet.create({
  input: {
    alignSelf: 'center',
    width: Dimensions.get('window').width - 45,
    minHeight: 50,
    marginTop: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.black,
    fontFamily: 'Poppins',
    includeFontPadding: false,
    color: colors.black,
  },
});
