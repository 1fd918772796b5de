import { type ColorValue, Pressable, type PressableProps, StyleSheet } from 'react-native';
import { pressFeedback } from '@/components/pressFeedback';
import { colors } from '@/theme/colors';

/** Its content is a glyph, so it needs a name. */
type Props = PressableProps & { 'aria-label': string; color?: ColorValue };

/** Floats above the lower right corner of its parent. A `style` of the caller's replaces its own. */
export const FabButton = ({ color: backgroundColor = '#6200ee', ...props }: Props) => (
  <Pressable
    role="button"
    {...pressFeedback(colors.semiTransparentWhite, [styles.button, { backgroundColor }])}
    {...props}
  />
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 25,
    bottom: 20,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.3)',
  },
});
