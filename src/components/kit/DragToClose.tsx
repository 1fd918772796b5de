import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector, GestureHandlerRootView, usePanGesture } from 'react-native-gesture-handler';
import { type SharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { calmSpring } from '@/theme/motion';

type Props = {
  /** How far the content has been dragged: it moves itself by as much. */
  offset: SharedValue<number>;
  onClose: () => void;
  children: ReactElement;
};

/** Closes what is dragged down far enough, or flung; anything less springs back. */
export function DragToClose({ offset, onClose, children }: Props) {
  const drag = usePanGesture({
    activeOffsetY: 20, // a scrolling area in the content has taken the finger by then
    failOffsetX: [-20, 20],
    onUpdate: ({ translationY }) => {
      offset.set(Math.max(0, translationY));
    },
    onDeactivate: ({ canceled, translationY, velocityY }) => {
      if (!canceled && (translationY > 120 || velocityY > 800)) scheduleOnRN(onClose);
      else offset.set(withSpring(0, calmSpring));
    },
  });
  return (
    <GestureHandlerRootView style={styles.frame /* its own, since a modal is a window of its own */}>
      <GestureDetector gesture={drag}>{children}</GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ frame: { zIndex: 1, flexShrink: 1, pointerEvents: 'box-none' } });
