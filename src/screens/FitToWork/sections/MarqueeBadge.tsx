import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { Text } from '@/components/kit';
import { hexToRgba } from '@/utils/color';

type Props = {
  text: string;
  /** Of the pill and of the word on it. */
  badgeStyle: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
  /** The ground, as a hex colour: the row fades into it at both ends. */
  gradientColor?: string;
};

const GAP = 20;

/** Moves by one copy and its gap, so that the start of the next round looks like the end of the last. */
const scrolling = (step: number) =>
  ({
    animationName: { from: { transform: [{ translateX: 0 }] }, to: { transform: [{ translateX: -step }] } },
    animationDuration: 3000,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  }) as const;

/** A word that scrolls across the panel for ever. */
export function MarqueeBadge({ text, badgeStyle, textStyle, gradientColor = '#FFFFFF' }: Props) {
  const windowWidth = useWindowDimensions().width;
  const isStill = useReducedMotion();
  const [width, setWidth] = useState(0);
  const step = width + GAP;
  const moving = width ? Math.ceil(windowWidth / step) + 2 : 4;
  const copies = Array.from({ length: isStill ? 1 : moving }, (_, position) => position);
  const fade = [hexToRgba(gradientColor), hexToRgba(gradientColor, 0)] as const;

  return (
    <View style={styles.window}>
      <Animated.View style={[styles.row, isStill ? styles.still : width > 0 && scrolling(step)]}>
        {copies.map((position) => (
          <View
            key={position}
            aria-hidden={position > 0}
            onLayout={position > 0 ? undefined : ({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
            style={badgeStyle}
          >
            <Text style={textStyle}>{text}</Text>
          </View>
        ))}
      </Animated.View>
      {!isStill && (
        <>
          <LinearGradient colors={fade} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={[styles.end, styles.left]} />
          <LinearGradient
            colors={fade}
            start={{ x: 1, y: 0 }}
            end={{ x: 0, y: 0 }}
            style={[styles.end, styles.right]}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  row: { flexDirection: 'row', gap: GAP, minHeight: 40 },
  still: { justifyContent: 'center' },
  end: { position: 'absolute', top: 0, bottom: 0, width: 100, pointerEvents: 'none' },
  left: { left: 0 },
  right: { right: 0 },
});
