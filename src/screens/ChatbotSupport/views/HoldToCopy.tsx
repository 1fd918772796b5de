import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { copyMessage } from '../utilities';

/** In milliseconds, like the whole press. */
const DIM_AFTER = 100;

type Props = { text: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A message that is held down is copied as it was written. */
export const HoldToCopy = ({ text, style, children }: Props) => (
  <Pressable
    accessible={false} // or a screen reader would read it in one piece, and never reach its links
    tabIndex={-1}
    unstable_pressDelay={DIM_AFTER} // or it would flash whenever a finger scrolls the page
    delayLongPress={400 - DIM_AFTER}
    onLongPress={() => copyMessage(text)}
    style={({ pressed }) => [styles.message, style, pressed && styles.pressed]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({ message: { cursor: 'auto', userSelect: 'none' }, pressed: { opacity: 0.45 } });
