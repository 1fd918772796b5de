/*
 * Steps through quotes at the press of a round button, whose disc swells and turns while the
 * background changes. `showNext` drives everything: it sets `current`, which picks the colours and
 * the quote open to screen readers, and starts three shared values. `strip` slides and fades the
 * quotes, `flip` turns the disc and `button` hides and returns the arrow.
 */
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Icon } from '@/components/kit/Icon';
import { Text } from '@/components/Text';

/** Each step begins with the colours in which the one before has ended. */
const steps = [
  {
    initialBgColor: 'goldenrod',
    bgColor: '#222',
    nextBgColor: '#222',
    quote: 'Habis gelap terbitlah terang.',
    author: 'R.A. Kartini',
  },
  {
    initialBgColor: 'goldenrod',
    bgColor: '#222',
    nextBgColor: 'yellowgreen',
    quote: 'Gantungkan cita-citamu setinggi langit.',
    author: 'Soekarno',
  },
  {
    initialBgColor: '#222',
    bgColor: 'yellowgreen',
    nextBgColor: 'midnightblue',
    quote: 'Alam takambang jadi guru.',
    author: 'Pepatah Minang',
  },
  {
    initialBgColor: 'yellowgreen',
    bgColor: 'midnightblue',
    nextBgColor: 'turquoise',
    quote: 'Berat sama dipikul, ringan sama dijinjing.',
    author: 'Peribahasa',
  },
  {
    initialBgColor: 'midnightblue',
    bgColor: 'turquoise',
    nextBgColor: 'goldenrod',
    quote: 'Sedikit demi sedikit, lama-lama menjadi bukit.',
    author: 'Peribahasa',
  },
  {
    initialBgColor: 'turquoise',
    bgColor: 'goldenrod',
    nextBgColor: '#222',
    quote: 'Sedia payung sebelum hujan.',
    author: 'Peribahasa',
  },
] as const;

/** A carousel of quotes over the whole screen. */
export function MindBlow() {
  // Each quote is one screen wide with a margin of another, so neighbours lie two widths apart.
  const { width } = useWindowDimensions();
  const [current, setCurrent] = useState(0);
  // At first this rests at 0, so the opening screen has the first step's goldenrod ground and
  // '#222' disc. The second step begins with the same two colours, so the first press goes on from
  // there.
  const flip = useSharedValue(0);
  const button = useSharedValue(0);
  // Counts in steps and rests at the index of the quote shown.
  const strip = useSharedValue(0);

  function showNext() {
    // After the last of the six, (5 + 1) % 6 leads back to 0.
    const next = (current + 1) % steps.length;
    // `flip` and `button` must return to 0 first: after an earlier press they rest at 1, and a run
    // from 1 to 1 would show nothing. `strip` is not reset, because it travels on from where it
    // is.
    flip.set(0);
    button.set(0);
    // From the last quote to the first it runs back from 5 to 0, past all those between.
    strip.set(withTiming(next, { duration: 800 }));
    button.set(withTiming(1, { duration: 1000 }));
    flip.set(withTiming(1, { duration: 1000 }));
    setCurrent(next);
  }

  // Opacity is 1 at whole numbers and 0 halfway, so the quotes fade out and in again between two
  // stops. At 2 the strip is shifted by four widths, just where the third quote begins; at 2.5
  // nothing of it is seen.
  const sliding = useAnimatedStyle(() => ({
    opacity: Math.abs(1 - 2 * (strip.get() % 1)),
    transform: [{ translateX: -2 * width * strip.get() }],
  }));

  return (
    <View style={styles.screen}>
      <StatusBar hidden />
      <Circle step={steps[current] ?? steps[0]} flip={flip} button={button} onPress={showNext} />
      <Animated.View style={[styles.strip, sliding]}>
        {steps.map(({ quote, author, nextBgColor }, position) => (
          <View key={quote} aria-hidden={position !== current} style={{ width, marginRight: width }}>
            <Text style={[styles.quote, { color: nextBgColor }]}>{quote}</Text>
            <Text style={[styles.author, { color: nextBgColor }]}>______ {author}</Text>
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * `flip` and `button` are passed as shared values, not numbers, so the animated styles follow them
 * without a render for each frame.
 */
type CircleProps = {
  step: (typeof steps)[number];
  flip: SharedValue<number>;
  button: SharedValue<number>;
  onPress: () => void;
};

/** Turns into the next background while it fills the screen. */
function Circle({ step: { initialBgColor, bgColor, nextBgColor }, flip, button, onPress }: CircleProps) {
  // The ground changes at once at the halfway point, while the disc is at its largest.
  const background = useAnimatedStyle(() => ({ backgroundColor: flip.get() > 0.5 ? bgColor : initialBgColor }));
  // At 0.5 the disc has turned by 90 degrees, edge-on, at six times its size, and both colours
  // switch there. Past it the disc wears the old ground colour until 0.9, then blends into the
  // next one. In the third step the ground goes from '#222' to yellowgreen, and the disc from
  // yellowgreen to '#222' and on to midnightblue.
  const disc = useAnimatedStyle(() => {
    const progress = flip.get();
    return {
      backgroundColor: progress > 0.5 ? interpolateColor(progress, [0.9, 1], [initialBgColor, nextBgColor]) : bgColor,
      transform: [
        { perspective: 200 },
        { rotateY: `${-180 * progress}deg` },
        { scale: interpolate(progress, [0, 0.5, 1], [1, 6, 1]) },
        { translateX: interpolate(progress, [0, 0.5, 1], [0, 50, 0]) },
      ],
    };
  });
  // The arrow is gone by 0.05 and fades in again only from 0.9. Its own half turn makes up for the
  // disc's: -180 and 180 add up to 0 at the end, so the arrow is not mirrored. This relies on
  // `button` and `flip` starting together with the same duration.
  const arrow = useAnimatedStyle(() => ({
    opacity: interpolate(button.get(), [0, 0.05, 0.9, 1], [1, 0, 0, 1]),
    transform: [
      { scale: interpolate(button.get(), [0, 0.05, 0.5, 1], [1, 0, 0, 1]) },
      { rotateY: `${interpolate(button.get(), [0, 0.5, 1], [0, 180, 180])}deg` },
    ],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.ground, background]}>
      <Animated.View style={[styles.disc, disc]}>
        <Animated.View style={arrow}>
          <Pressable role="button" aria-label="Berikutnya" onPress={onPress} style={styles.button}>
            <Icon name="arrow-right" size={28} color="#FFFFFF" />
          </Pressable>
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  ground: { alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 100 },
  disc: { width: 100, height: 100, borderRadius: 50 },
  button: { width: 100, height: 100, borderRadius: 50, alignItems: 'center', justifyContent: 'center' },
  strip: { position: 'absolute', top: 100, flexDirection: 'row', pointerEvents: 'none' },
  quote: { margin: 12, fontSize: 24, textAlign: 'center' },
  author: { marginHorizontal: 12, fontSize: 10, textAlign: 'right', opacity: 0.8 },
});
