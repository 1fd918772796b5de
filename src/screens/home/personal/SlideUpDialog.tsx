/*
 * Presents an icon, a heading, a text and the caller's children on a card inside an `Overlay`, and
 * slides the card as `visible` changes. The parent owns that flag: a dismissal only calls
 * `onClose`, and the card leaves when the parent passes false. The scroll view and its last known
 * height are kept in refs, so that the content can jump to its end when its room shrinks.
 */
import { type ComponentRef, type PropsWithChildren, useEffect, useRef } from 'react';
import { type ColorValue, type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { type GlyphName, Icon } from '@/components/kit/Icon';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { greys } from '@/theme/greys';
import { calmSpring } from '@/theme/motion';

type Props = PropsWithChildren<{
  visible: boolean;
  /** A tap beside the card, and the system's back button. */
  onClose: () => void;
  icon: GlyphName;
  iconColor: ColorValue;
  iconBackgroundColor: ColorValue;
  title: string;
  text: string;
}>;

/**
 * How far below its resting place the card waits while hidden.
 */
const AWAY = 300;

/** A question or a short form on a card that slides up over the dimmed page. */
export function SlideUpDialog({
  visible,
  onClose,
  icon,
  iconColor,
  iconBackgroundColor,
  title,
  text,
  children,
}: Props) {
  const offset = useSharedValue(AWAY);
  // A spring lifts the card to 0 and a timed slide of 250 ms takes it back down. Because the
  // offset starts at `AWAY`, a dialog mounted already visible slides in too, while one mounted
  // hidden animates from 300 to 300 and does not move.
  useEffect(() => {
    offset.set(visible ? withSpring(0, calmSpring) : withTiming(AWAY, { duration: 250 }));
  }, [visible, offset]);
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  const content = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref, as storing the height needs no render. It starts at 0, so the first layout never counts
  // as shrinking.
  const height = useRef(0);
  /** When the keyboard takes its room, the fields and buttons at the end are what matters. */
  function showEnd({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Going from 600 to 350 scrolls to the end; growing back to 600 does not. The new height must
    // be stored after this comparison, or the two would be equal each time.
    if (layout.height < height.current) content.current?.scrollToEnd({ animated: false });
    height.current = layout.height;
  }

  return (
    <Overlay visible={visible} label={title} onClose={onClose} onBackdropPress={onClose} style={styles.frame}>
      <Animated.View style={[styles.card, sliding]}>
        <ScrollView
          ref={content}
          onLayout={showEnd}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <View style={[styles.disc, { backgroundColor: iconBackgroundColor }]}>
            <Icon name={icon} size={32} color={iconColor} />
          </View>
          <Text role="heading" aria-level={2} style={styles.title}>
            {title}
          </Text>
          <Text style={styles.text}>{text}</Text>
          {children}
        </ScrollView>
      </Animated.View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 440,
    paddingVertical: 24,
    paddingHorizontal: 20,
    pointerEvents: 'box-none', // its margin belongs to the backdrop
  },
  card: { flexShrink: 1, overflow: 'hidden', borderRadius: 28, backgroundColor: '#FFFFFF' },
  content: { padding: 24 },
  disc: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
  },
  title: { marginTop: 16, fontSize: 20, fontWeight: '700', textAlign: 'center', color: greys.title },
  text: { marginTop: 8, marginBottom: 24, fontSize: 14, lineHeight: 20, textAlign: 'center', color: greys.label },
});
