import { StyleSheet, Text as SystemText, type TextProps } from 'react-native';

/** Text in the application's own font. Its weights are real faces: choose them by `fontWeight`. */
export const Text = ({ style, ...props }: TextProps) => <SystemText {...props} style={[styles.text, style]} />;

// Android would add the font's own padding, nearly all of it below the line: texts would sit too high.
const styles = StyleSheet.create({ text: { fontFamily: 'Poppins', includeFontPadding: false } });
