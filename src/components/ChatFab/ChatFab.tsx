import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useApp } from '@/context';
import { useIsInFront } from '@/context/navigation';
import { whenIdle } from '@/utils/start';
import { ChatFabInner } from './ChatFabInner';
import { ALLOWED_ROUTES } from './constants';
import { DismissTarget } from './DismissTarget';
import { useChatFabDismissed } from './dismissed';
import { useChatFabGestures } from './useChatFabGestures';

/** The floating button that opens the chat assistant, on the home tabs of a signed-in user. */
export function ChatFab() {
  const isSignedIn = useApp((app) => Boolean(app.userData.nrp));
  const isDismissed = useChatFabDismissed();
  const isOnHomePage = useIsInFront(ALLOWED_ROUTES);
  const isShown = isSignedIn && !isDismissed && isOnHomePage;

  // It brings the animation library along, without which the home page opens sooner.
  const [isBuilt, setIsBuilt] = useState(false);
  useEffect(() => {
    if (isShown && !isBuilt) return whenIdle(() => setIsBuilt(true));
  }, [isShown, isBuilt]);
  return isBuilt && <PlacedFab isShown={isShown} />;
}

/** Stays while nothing shows, so that the button comes back where it was left. */
function PlacedFab({ isShown }: { isShown: boolean }) {
  const insets = useSafeAreaInsets();
  const { composed, fabStyle, ...targetStyles } = useChatFabGestures(insets);
  if (!isShown) return null;
  return (
    <View style={styles.layer}>
      <DismissTarget topOffset={insets.top + 10} {...targetStyles} />
      <GestureDetector gesture={composed}>
        <Animated.View accessibilityRole="button" accessibilityLabel="Asisten chat" style={[styles.button, fabStyle]}>
          <ChatFabInner />
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  button: { position: 'absolute', width: 64, height: 64 },
});
