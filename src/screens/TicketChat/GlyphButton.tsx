/*
 * Renders a round icon button of 44 by 44 whose presses pass through `useSinglePress`. While
 * `isBusy`, a spinner in the same colour takes the icon's place, but that alone does not block
 * presses: the caller has to set `disabled` as well, as the input bar does for its send button.
 */
import {
  ActivityIndicator,
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { type GlyphName, Icon, useSinglePress } from '@/components/kit';

type Props = {
  /** What a screen reader calls it. */
  label: string;
  icon: GlyphName;
  color: ColorValue;
  disabled: boolean;
  /** A spinner in place of the glyph. */
  isBusy?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export const GlyphButton = ({ label, icon, color, disabled, isBusy = false, onPress, style }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-busy={isBusy}
    disabled={disabled}
    onPress={useSinglePress(onPress)}
    style={({ pressed }) => [styles.button, style, disabled && styles.disabled, pressed && styles.pressed]}
  >
    {isBusy ? (
      <ActivityIndicator aria-hidden size="small" color={color} />
    ) : (
      <Icon name={icon} size={22} color={color} />
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  disabled: { opacity: 0.4 },
  pressed: { opacity: 0.7 },
});
