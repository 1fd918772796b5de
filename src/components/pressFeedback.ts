import { type ColorValue, Platform, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

/** A pressable answers the finger with a ripple within its corners; where the system has none, it dims. */
export const pressFeedback = (color: ColorValue, style?: StyleProp<ViewStyle>): PressableProps => ({
  android_ripple: { color, foreground: true },
  style: ({ pressed }) => [
    { overflow: 'hidden' }, // or the ripple would fill the corners
    style,
    pressed && Platform.OS !== 'android' && { opacity: 0.7 },
  ],
});
