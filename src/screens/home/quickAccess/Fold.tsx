import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

const FOLDING_MS = 250;

const folding = { transitionProperty: 'height', transitionDuration: FOLDING_MS } as const;

type Props = PropsWithChildren<{ isOpen: boolean }>;

/** Unfolds what it holds and folds it away, and what comes below moves along. */
export function Fold({ isOpen, children }: Props) {
  const [isShown, setIsShown] = useState(isOpen);
  if (isOpen && !isShown) setIsShown(true);
  useEffect(() => {
    if (isOpen) return;
    const removing = setTimeout(() => setIsShown(false), FOLDING_MS);
    return () => clearTimeout(removing);
  }, [isOpen]);
  return isShown && <Folding isOpen={isOpen}>{children}</Folding>;
}

/** A component of its own: it begins without height each time it shows. */
function Folding({ isOpen, children }: Props) {
  const [height, setHeight] = useState(0);
  return (
    <Animated.View style={[styles.fold, { height: isOpen ? height : 0 }, folding]}>
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.content}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fold: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
