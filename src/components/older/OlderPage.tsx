import {
  type ComponentProps,
  type ComponentRef,
  type PropsWithChildren,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
} from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadedContent } from '@/components/LoadedContent';
import { Lockable } from '@/components/Lockable';
import { useKeyboardHeight } from '@/components/useKeyboardHeight';
import { ScrollView } from '@/platform/ScrollView';
import { colors } from '@/theme/colors';

type Props = PropsWithChildren<{
  /** How far the page has been loaded. Until then nothing of it shows, not even its header. */
  loaded?: Omit<ComponentProps<typeof LoadedContent>, 'children'>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Stays under what scrolls. */
  foot?: ReactNode;
  /** It is being sent: nothing in it may change now. */
  isBusy?: boolean;
  scrollRef?: Ref<ComponentRef<typeof ScrollView>>;
}>;

/** The ground of the older pages. Their header scrolls with the rest. */
export function OlderPage({ loaded, contentContainerStyle, foot, isBusy = false, scrollRef, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const { scroll, ...watching } = useEndInView(keyboardHeight > 0);
  useImperativeHandle(scrollRef, () => scroll.current as ComponentRef<typeof ScrollView>);
  const content = (
    <Lockable isLocked={isBusy} style={styles.body}>
      <ScrollView
        ref={scroll}
        {...watching}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, contentContainerStyle]}
      >
        {children}
      </ScrollView>
    </Lockable>
  );
  return (
    <View role="main" style={[styles.page, { paddingBottom: keyboardHeight + bottom }]}>
      {loaded ? <LoadedContent {...loaded}>{content}</LoadedContent> : content}
      {foot}
    </View>
  );
}

/** The empty space below the last entry. */
const END = 32;

/**
 * Whoever is at the end of a page stays there when its foot gets a button, which would otherwise lie on the very answer that
 * has brought it. What is typed into is kept in view by the system.
 */
function useEndInView(isTyping: boolean) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const view = useRef({ top: 0, height: 0, content: 0 });
  return {
    scroll,
    scrollEventThrottle: 16,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      view.current.top = nativeEvent.contentOffset.y;
    },
    onContentSizeChange(_: number, content: number) {
      view.current.content = content;
    },
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      const { top, height, content } = view.current;
      view.current.height = nativeEvent.layout.height;
      const isAtEnd = top + height + END >= content;
      if (view.current.height < height && isAtEnd && !isTyping) scroll.current?.scrollToEnd({ animated: false });
    },
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  body: { flex: 1 },
  content: { paddingBottom: END },
});
