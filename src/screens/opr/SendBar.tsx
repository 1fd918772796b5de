import Animated from 'react-native-reanimated';
import { Button } from '@/components/kit';
import { useKeyboardCompact } from '@/components/useKeyboardCompact';
import { keyboard } from '@/platform/keyboard';
import { colors } from '@/theme/colors';

/** "Kirim" at the foot of a page, where a gloved thumb finds it. While somebody types, it rests on the keyboard. */
export function SendBar({ onPress }: { onPress: () => void }) {
  const { isKeyboardVisible, animatedCtaStyle } = useKeyboardCompact();
  function send() {
    keyboard.dismiss();
    onPress();
  }
  return (
    <Animated.View style={animatedCtaStyle}>
      <Button label="Kirim" backgroundColor={colors.primary} compact={isKeyboardVisible} onPress={send} />
    </Animated.View>
  );
}
