/*
 * Shows one message card that slides in, can be swiped or pressed over to the other end of the
 * screen, and slides out when closed. The outer component holds back the hooks and animations
 * until a first message arrives; the inner one then stays mounted and keeps its place. Two shared
 * values add up to the card's vertical shift: one for sliding in and out, one for top or bottom.
 * The caller owns the visibility and is told of a dismissal only after the slide has ended.
 */
import { useEffect, useState } from 'react';
import { Dimensions, Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { links } from '@/platform/links';
import { shield } from '@/platform/shield';
import { colors } from '@/theme/colors';
import { Icon } from './kit/Icon';
import { Text } from './Text';

/**
 * The caller answers `onDismiss` by making `visible` false.
 */
type Props = {
  visible?: boolean;
  description: string;
  ctaText?: string;
  ctaUrl?: string;
  onDismiss: () => void;
  backgroundColor?: string;
  foregroundColor?: string;
  showCloseIcon?: boolean;
};

const MARGIN = 8;
/**
 * How far the card is shifted out of its place, up or down, when dismissed.
 */
const HIDDEN = 200;
/**
 * A drag must go further than this to move the card: 50 does nothing, 51 does.
 */
const SWIPE = 50;
/** Read once: later changes of the window are not followed. */
const { height: windowHeight } = Dimensions.get('window');

/** A message card above every screen. It moves between top and bottom, and never hides by itself. */
export function InfoBanner(props: Props) {
  const [wasShown, setWasShown] = useState(false);
  // Setting state while rendering makes React render again at once; the check of `wasShown` keeps
  // this from looping.
  if (props.visible && !wasShown) setWasShown(true);
  return wasShown && <PlacedBanner {...props} />; // most starts have nothing to tell, and need no animations for it
}

/** Stays between two messages: the next one comes where the last one was. */
function PlacedBanner({
  visible = false,
  description,
  ctaText = '',
  ctaUrl,
  onDismiss,
  backgroundColor = colors.primary,
  foregroundColor = '#FFFFFF',
  showCloseIcon = true,
}: Props) {
  const insets = useSafeAreaInsets();
  const [isAtTop, setIsAtTop] = useState(true);
  // A first guess until `onLayout` reports the real height, which the way to the bottom depends
  // on.
  const [bannerHeight, setBannerHeight] = useState(70);
  const slideAnim = useSharedValue(-HIDDEN);
  /** 0 at the top, 1 at the bottom. */
  const positionAnim = useSharedValue(0);
  const gestureTriggered = useSharedValue(false);
  /** A browser still reports a press when a drag ends. */
  const wasDragged = useSharedValue(false);

  useEffect(() => {
    // Starts from wherever the card was left: above at first, or below after a dismissal at the
    // bottom.
    if (visible) slideAnim.set(withSpring(0, { damping: 15, stiffness: 150, mass: 1 }));
  }, [visible, slideAnim]);

  function togglePosition() {
    // At rest once 0.01 from its place: only then does the next swipe count.
    const spring = { damping: 20, stiffness: 150, mass: 1, energyThreshold: 1e-4 };
    positionAnim.set(withSpring(isAtTop ? 1 : 0, spring));
    setIsAtTop(!isAtTop);
  }

  function handlePress() {
    if (!wasDragged.get()) togglePosition();
  }

  const swipe = usePanGesture({
    onBegin: () => {
      wasDragged.set(false);
    },
    // The mark outlives the end of the drag, since the press may come after it; the next touch
    // clears it.
    onActivate: () => {
      wasDragged.set(true);
    },
    onUpdate: ({ translationY }) => {
      if (gestureTriggered.get()) return;
      const position = positionAnim.get();
      // The position is exactly 0 or 1 only at rest, so swipes during a move are ignored, as are
      // those towards the edge where the card already is.
      if ((position === 0 && translationY > SWIPE) || (position === 1 && translationY < -SWIPE)) {
        // Updates keep coming while the finger moves; this allows one change of place per drag.
        gestureTriggered.set(true);
        // The gesture runs on the UI thread, while the function sets React state and must run on
        // the JS thread.
        scheduleOnRN(togglePosition);
      }
    },
    onFinalize: () => {
      gestureTriggered.set(false);
    },
  });

  function handleDismiss() {
    shield();
    const isGone = (finished?: boolean) => {
      'worklet';
      // An interrupted slide reports `finished` as false, and the caller is then not told.
      if (finished) scheduleOnRN(onDismiss);
    };
    slideAnim.set(withTiming(isAtTop ? -HIDDEN : HIDDEN, { duration: 250 }, isGone));
  }

  function handleCtaPress() {
    if (ctaUrl) links.openURL(ctaUrl).catch((failure) => console.error('Failed to open URL:', failure));
  }

  const top = insets.top + MARGIN;
  // With a window of 800, insets of 40 and 20 and a card of 70, `top` is 48 and the way is 800 -
  // 48 - 28 - 70 = 654. The lower edge then rests at 772, 28 above the window's end.
  const travel = windowHeight - top - (insets.bottom + MARGIN) - bannerHeight;
  const placement = useAnimatedStyle(() => ({
    transform: [{ translateY: slideAnim.get() + positionAnim.get() * travel }],
  }));

  // Stands after all hooks, which must run in the same order in every render.
  if (!visible) return null;
  // A text of blanks alone counts as no button.
  const hasCta = ctaText.trim() !== '';
  return (
    <GestureDetector gesture={swipe}>
      <Animated.View
        onLayout={(event) => setBannerHeight(event.nativeEvent.layout.height)}
        style={[styles.place, { top }, placement]}
      >
        <Pressable
          accessible={false} // its message and its buttons are read one by one
          tabIndex={-1}
          onPress={handlePress}
          onLongPress={handlePress}
          style={({ pressed }) => [styles.card, { backgroundColor, opacity: pressed ? 0.9 : 1 }]}
        >
          <Text role="alert" style={[styles.message, { color: foregroundColor }]}>
            {description}
          </Text>
          {(hasCta || showCloseIcon) && (
            <View style={styles.actions}>
              {hasCta && (
                <Pressable role="button" onPress={handleCtaPress} style={styles.cta}>
                  <Text style={[styles.ctaText, { color: backgroundColor }]}>{ctaText}</Text>
                </Pressable>
              )}
              {showCloseIcon && (
                <Pressable role="button" aria-label="Tutup" hitSlop={12} onPress={handleDismiss}>
                  <Icon name="close" size={20} color={foregroundColor} />
                </Pressable>
              )}
            </View>
          )}
        </Pressable>
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * The 66 appended to the shadow's colour is its opacity, 40%, so the primary colour has to be a
 * six-digit hex value.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: MARGIN, right: MARGIN, zIndex: 9999 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    boxShadow: `0 6px 12px ${colors.primary}66`,
  },
  message: { flex: 1, fontSize: 14, lineHeight: 20 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 12 },
  cta: { paddingHorizontal: 16, paddingVertical: 8, borderRadius: 6, backgroundColor: '#fff' },
  ctaText: { fontSize: 14, fontWeight: '600' },
});
