/*
 * Gives the typing dots the same gap below as an answer has.
 */
import { StyleSheet, View } from 'react-native';
import { messageGap } from './messageGap';
import { TypingDots } from './TypingDots';

/** Stands where the answer will. */
export const TypingBubble = () => (
  <View style={styles.answer}>
    <TypingDots />
  </View>
);

/**
 * With the dots' row of 12, the insets make 24.
 */
const styles = StyleSheet.create({ answer: { marginBottom: messageGap, paddingVertical: 6 } });
