import type { PropsWithChildren } from 'react';
import {
  ActivityIndicator,
  type ColorValue,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/theme/colors';
import { pressFeedback } from './pressFeedback';
import { useSinglePress } from './useSinglePress';

type Props = PropsWithChildren<
  Omit<PressableProps, 'children' | 'style'> & {
    /** A spinner in place of the content. Presses still count, unless `disabled` is set as well. */
    loading?: boolean;
    rippleColor?: ColorValue;
    style?: StyleProp<ViewStyle>;
  }
>;

/** A button of any look: the caller gives content and colours. */
export function StyledButton({
  loading,
  rippleColor = colors.semiTransparentWhite,
  style,
  children,
  onPress,
  ...pressable
}: Props) {
  const press = useSinglePress(onPress);
  return (
    <Pressable
      role="button"
      aria-busy={loading}
      aria-label={loading ? 'Memuat' : undefined}
      {...pressFeedback(rippleColor, [styles.button, style])}
      {...pressable}
      onPress={press}
    >
      {loading ? <ActivityIndicator size="small" color={colors.black} /> : children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 10 },
});
