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
  type ViewStyle,
} from 'react-native';
import { ScrollView } from '@/platform/ScrollView';
import { Lockable } from '../Lockable';
import { useKeyboardHeight } from '../useKeyboardHeight';

export type FormBodyProps = PropsWithChildren<{
  /** What is in the fields is on its way, or has arrived: nothing in them may change now. */
  isLocked?: boolean;
  /** Stays under what scrolls, on the keyboard while somebody types. It may come with the last answer. */
  foot?: ReactNode;
  scrollRef?: Ref<ComponentRef<typeof ScrollView>>;
  style?: StyleProp<ViewStyle>;
}> &
  Pick<ComponentProps<typeof ScrollView>, 'contentContainerStyle' | 'showsVerticalScrollIndicator' | 'refreshControl'>;

/** The fields of a form, which scroll, and its foot. */
export function FormBody({ isLocked = false, foot, scrollRef, style, ...scrolling }: FormBodyProps) {
  const { scroll, ...watching } = useEndInView(useKeyboardHeight() > 0);
  useImperativeHandle(scrollRef, () => scroll.current as ComponentRef<typeof ScrollView>);
  return (
    <>
      <Lockable isLocked={isLocked} style={style ?? styles.fill}>
        <ScrollView ref={scroll} {...watching} keyboardShouldPersistTaps="handled" {...scrolling} />
      </Lockable>
      {foot}
    </>
  );
}

/** About the empty space below the last entry. */
const END = 32;

/**
 * Whoever is at the end of a form stays there when its foot gets a button, which would otherwise lie on the very answer that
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

const styles = StyleSheet.create({ fill: { flex: 1 } });
