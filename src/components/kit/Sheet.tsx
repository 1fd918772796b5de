import { type PropsWithChildren, useEffect, useState } from 'react';
import {
  type ColorValue,
  Dimensions,
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { modalLayer } from '@/platform/modalLayer';
import { calmSpring } from '@/theme/motion';
import { Shield, useShield } from '../Shield';
import { useKeyboardHeight } from '../useKeyboardHeight';
import { useLastOpen } from '../useLastOpen';
import { DragToClose } from './DragToClose';

type Props = PropsWithChildren<{
  visible: boolean;
  /** A tap beside the sheet, the system's back button, and Escape. */
  onClose: () => void;
  /** Otherwise a tap beside it does nothing. */
  closesByTap?: boolean;
  /** Over the page behind. */
  dim?: ColorValue;
  /** What a screen reader calls the sheet. */
  label: string;
  /** By a drag downwards too. What scrolls in it has to be a `ScrollView` of the gesture library, which keeps the finger. */
  closesByDrag?: boolean;
  style?: StyleProp<ViewStyle>;
}>;

const HIDDEN = 600;

/** Slides up from the lower edge over the dimmed page, and stays above the keyboard. */
export function Sheet(props: Props) {
  const { visible } = props;
  const last = useLastOpen(props);
  const [isOnScreen, setIsOnScreen] = useState(visible);
  if (visible && !isOnScreen) setIsOnScreen(true);
  return isOnScreen ? <ShownSheet {...last} visible={visible} setIsOnScreen={setIsOnScreen} /> : null;
}

type ShownProps = Props & { setIsOnScreen: (isOnScreen: boolean) => void };

/** Stays until it has slid out. */
function ShownSheet({
  visible,
  onClose,
  closesByTap = true,
  dim = 'rgba(0, 0, 0, 0.5)',
  label,
  closesByDrag,
  style,
  children,
  setIsOnScreen,
}: ShownProps) {
  const { top, bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const progress = useSharedValue(0);
  const dragged = useSharedValue(0);
  useShield(visible);

  useEffect(() => {
    const isGone = (finished?: boolean) => {
      'worklet';
      if (finished) scheduleOnRN(setIsOnScreen, false);
    };
    progress.set(visible ? withSpring(1, calmSpring) : withTiming(0, { duration: 200 }, isGone));
  }, [visible, progress, setIsOnScreen]);

  const fading = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - progress.get()) * HIDDEN + dragged.get() }],
  }));

  const sheet = (
    <Animated.View
      role="dialog"
      aria-modal
      aria-label={label}
      style={[styles.sheet, { paddingBottom: bottom }, style, sliding]}
    >
      {closesByDrag && <View style={styles.handle} />}
      {children}
    </Animated.View>
  );

  return (
    <Modal
      ref={modalLayer}
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={visible ? onClose : undefined}
    >
      <Animated.View style={[styles.screen, { paddingTop: top + 8, paddingBottom: keyboardHeight }, fading]}>
        {closesByDrag ? (
          <DragToClose offset={dragged} onClose={onClose}>
            {sheet}
          </DragToClose>
        ) : (
          sheet
        )}
        {/* After the sheet, so that the keyboard's focus goes there first. */}
        <Pressable
          aria-hidden
          tabIndex={-1}
          onPress={closesByTap ? onClose : undefined}
          style={[styles.dim, { backgroundColor: dim }]}
        />
        <Shield />
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  dim: StyleSheet.absoluteFill,
  sheet: {
    zIndex: 1,
    flexShrink: 1,
    maxHeight: Dimensions.get('window').height * 0.85,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 -4px 12px rgba(0, 0, 0, 0.1)',
  },
  handle: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    width: 40,
    height: 4,
    borderRadius: 2,
    backgroundColor: '#D1D5DB',
  },
});
