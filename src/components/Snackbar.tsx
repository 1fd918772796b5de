/*
 * Slides a message in, keeps it for `duration` and slides it out again. Visibility belongs to the
 * caller: the component doesn't clear it, but calls onHide when the time is up or the cross is
 * pressed, and stays mounted in the page until `isVisible` turns false. One shared offset drives
 * both position and opacity, and one effect starts the slide and both timers.
 */
import { useEffect, useEffectEvent } from 'react';
import {
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shield } from '@/platform/shield';
import { calmSpring } from '@/theme/motion';
import { Icon } from './kit/Icon';
import { Text } from './Text';
import { useKeyboardHeight } from './useKeyboardHeight';

type Props = {
  message: string;
  isVisible: boolean;
  /** The strip has left, or was closed. The caller clears `isVisible`. */
  onHide?: () => void;
  actionText?: string;
  /**
   * The press alone doesn't close the strip; that is left to the handler or the timers.
   */
  onActionPress?: () => void;
  /** In milliseconds, until the strip leaves by itself. */
  duration?: number;
  position?: 'top' | 'bottom';
  containerStyle?: StyleProp<ViewStyle>;
  messageStyle?: StyleProp<TextStyle>;
  actionTextStyle?: StyleProp<TextStyle>;
  /**
   * Wins over a background in containerStyle, as it comes later in the style list.
   */
  backgroundColor?: ColorValue;
  textColor?: ColorValue;
  actionTextColor?: ColorValue;
};

const SLIDE = 100;
/**
 * Length of the slide out and also the wait before onHide: with the default duration the slide
 * starts at 3000 and onHide follows at 3250, when the strip is out of sight.
 */
const SLIDE_OUT_MS = 250;

/** A message above the page that leaves by itself. It belongs beside the page's frame, not into it. */
export function Snackbar({
  message,
  isVisible,
  onHide,
  actionText,
  onActionPress,
  duration = 3000,
  position = 'bottom',
  containerStyle,
  messageStyle,
  actionTextStyle,
  backgroundColor = '#323232',
  textColor = '#FFFFFF',
  actionTextColor = '#F44336',
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const away = position === 'top' ? -SLIDE : SLIDE;
  const offset = useSharedValue(away);
  // Effect events read the latest props, so the timers needn't restart when the caller passes a
  // new onHide on each render.
  const slideOut = useEffectEvent(() => offset.set(withTiming(away, { duration: SLIDE_OUT_MS })));
  const hide = useEffectEvent(() => onHide?.());

  /** What lies under the strip comes to light. */
  const closeBy = (onPress?: () => void) => () => {
    shield();
    onPress?.();
  };

  // False while hidden, else the text itself. The same text again, with `isVisible` still true,
  // doesn't prolong the time, and an empty one starts no timer.
  const shownMessage = isVisible && message; // a new one gets its whole time
  useEffect(() => {
    if (!shownMessage) return;
    offset.set(withSpring(0, calmSpring));
    const sliding = setTimeout(() => slideOut(), duration);
    const hiding = setTimeout(() => hide(), duration + SLIDE_OUT_MS);
    // Runs on a new message and on hiding too, so once the caller has cleared `isVisible` no late
    // onHide follows.
    return () => {
      clearTimeout(sliding);
      clearTimeout(hiding);
    };
  }, [shownMessage, duration, offset]);

  // Math.abs serves both positions: an offset of -50 or 50 gives an opacity of 0.5, and 100 gives
  // 0.
  const motion = useAnimatedStyle(() => ({
    // A strip of several lines is taller than the slide is long.
    opacity: 1 - Math.abs(offset.get()) / SLIDE,
    transform: [{ translateY: offset.get() }],
  }));

  if (!isVisible) return null;
  return (
    <Animated.View
      style={[
        styles.strip,
        position === 'top' ? styles.atTop : { bottom: 10 + bottom + keyboardHeight },
        containerStyle,
        { backgroundColor },
        motion,
      ]}
    >
      <View style={styles.texts}>
        <View role="alert" aria-live="polite">
          <Text numberOfLines={3} style={[styles.message, messageStyle, { color: textColor }]}>
            {message}
          </Text>
        </View>
        {actionText ? (
          <Pressable
            role="button"
            hitSlop={10}
            onPress={closeBy(onActionPress)}
            style={({ pressed }) => [styles.action, pressed && styles.pressed]}
          >
            <Text style={[styles.actionText, actionTextStyle, { color: actionTextColor }]}>{actionText}</Text>
          </Pressable>
        ) : null}
      </View>
      <Pressable
        role="button"
        aria-label="Tutup"
        hitSlop={10}
        onPress={closeBy(onHide)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Icon name="close" color={textColor} />
      </Pressable>
    </Animated.View>
  );
}

/**
 * The top position is fixed here; the lower one is worked out on each render from inset and
 * keyboard, for example 10 + 34 + 300 = 344.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    zIndex: 9999,
    left: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderRadius: 12,
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.3)',
  },
  atTop: { top: 50 },
  texts: { flex: 1, gap: 8 },
  message: { fontSize: 14, lineHeight: 20 },
  action: { alignSelf: 'flex-start' },
  actionText: { fontSize: 14, fontWeight: 'bold', letterSpacing: 0.5, textTransform: 'uppercase' },
  pressed: { opacity: 0.7 },
});
