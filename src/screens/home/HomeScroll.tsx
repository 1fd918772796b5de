/*
 * Wraps the page's blocks in a scroll view and tracks whether the page is still near its top. That
 * one flag switches the status bar between light and dark and shows the white gradient behind it.
 */
import { type PropsWithChildren, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FocusedStatusBar } from '@/components/FocusedStatusBar';
import { useStack } from '@/context/navigation';
import { RefreshControl } from '@/platform/RefreshControl';
import { BANNER_HEIGHT, StatusBarWhiteGradient } from './BannerSlider';

/** Scrolls the blocks of the home page, which it doesn't draw again, and keeps the status bar readable over them. */
export function HomeScroll({ children }: PropsWithChildren) {
  const navigation = useStack();
  // Scroll events come often, but setting the same boolean again changes nothing. The turn comes
  // 75 short of the banner's height, and an event without an offset counts as the top. Pulling
  // down replaces the whole screen, so `refreshing` can stay false.
  const [isNearTop, setIsNearTop] = useState(true);
  return (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsNearTop((nativeEvent.contentOffset?.y ?? 0) < BANNER_HEIGHT - 75)}
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => navigation.replace('Home')} />}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      <StatusBarWhiteGradient visible={!isNearTop} />
      <FocusedStatusBar style={isNearTop ? 'light' : 'dark'} />
    </>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 20 } });
