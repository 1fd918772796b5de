import Animated from 'react-native-reanimated';
import { useShield } from '@/components/Shield';
import { useKeyboardCompact } from '@/components/useKeyboardCompact';
import { keyboard } from '@/platform/keyboard';
import { colors } from '@/theme/colors';
import { Button } from './Button';
import type { GlyphName } from './Icon';

type Props = { onPress: () => void; label?: string; icon?: GlyphName; color?: string; isSending?: boolean };

/** Sends from the foot of a page, where a gloved thumb finds it. While somebody types, it rests on the keyboard. */
export function SendBar({ onPress, label = 'Kirim', icon, color = colors.primary, isSending = false }: Props) {
  const { isKeyboardVisible, animatedCtaStyle } = useKeyboardCompact();
  useShield(true); // often it comes with the last answer, and lies where that was
  function send() {
    keyboard.dismiss();
    onPress();
  }
  return (
    <Animated.View style={animatedCtaStyle}>
      <Button
        label={label}
        icon={icon}
        backgroundColor={color}
        compact={isKeyboardVisible}
        loading={isSending}
        disabled={isSending}
        onPress={send}
      />
    </Animated.View>
  );
}
