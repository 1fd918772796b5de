import { useState } from 'react';
import {
  ActivityIndicator,
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { oneLine } from '@/platform/oneLine';
import { hexToRgba } from '@/utils/color';
import { Text } from '../Text';
import { useSinglePress } from '../useSinglePress';
import { type GlyphName, Icon } from './Icon';

type Props = {
  label: string;
  icon?: GlyphName;
  onPress?: () => void;
  disabled?: boolean;
  /** Shows a spinner. Presses still count, unless `disabled` is set as well. */
  loading?: boolean;
  /** As a hex colour: the shadow is made of it. */
  backgroundColor?: string;
  foregroundColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeOpacity?: number;
  /** A flat bar that rests on the keyboard. */
  compact?: boolean;
};

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

const reshaping = { transitionProperty: ['height', 'borderRadius'], transitionDuration: 350 } as const;

/** The one action that a page is there for, across its full width. */
export function Button({
  label,
  icon,
  onPress,
  disabled = false,
  loading = false,
  backgroundColor = '#F44336',
  foregroundColor = '#FFFFFF',
  containerStyle,
  textStyle,
  activeOpacity = 0.8,
  compact = false,
}: Props) {
  const [isPressed, setIsPressed] = useState(false);
  const press = useSinglePress(onPress);
  return (
    <AnimatedPressable
      role="button"
      aria-label={label}
      aria-busy={loading}
      disabled={disabled}
      onPress={press}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[
        styles.button,
        { backgroundColor, boxShadow: `0 4px 8px ${hexToRgba(backgroundColor, 0.3)}` },
        disabled && styles.disabled,
        containerStyle,
        compact ? styles.compact : styles.raised,
        reshaping,
        isPressed && { opacity: activeOpacity },
      ]}
    >
      {loading ? (
        <ActivityIndicator aria-hidden size="small" color="#FFFFFF" />
      ) : (
        <>
          {icon && <Icon name={icon} color={foregroundColor} />}
          <Text {...oneLine} style={[styles.label, { color: foregroundColor }, textStyle]}>
            {label}
          </Text>
        </>
      )}
    </AnimatedPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: '100%',
    paddingHorizontal: 8,
  },
  disabled: { opacity: 0.5 },
  raised: { height: 56, borderRadius: 16 },
  compact: { height: 50, borderRadius: 0 },
  label: { flexShrink: 1, fontSize: 17, fontWeight: '700', letterSpacing: 0.5 },
});
