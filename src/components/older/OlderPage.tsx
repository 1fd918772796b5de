import type { ComponentProps, ComponentRef, PropsWithChildren, ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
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
  const content = (
    <Lockable isLocked={isBusy} style={styles.body}>
      <ScrollView
        ref={scrollRef}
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

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  body: { flex: 1 },
  content: { paddingBottom: 32 },
});
