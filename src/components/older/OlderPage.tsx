import type { ComponentProps, PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadedContent } from '@/components/LoadedContent';
import { useKeyboardHeight } from '@/components/useKeyboardHeight';
import { ScrollView } from '@/platform/ScrollView';
import { colors } from '@/theme/colors';

type Props = PropsWithChildren<{
  /** How far the page has been loaded. Until then nothing of it shows, not even its header. */
  loaded?: Omit<ComponentProps<typeof LoadedContent>, 'children'>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Stays under what scrolls. */
  foot?: ReactNode;
}>;

/** The ground of the older pages. Their header scrolls with the rest. */
export function OlderPage({ loaded, contentContainerStyle, foot, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const content = (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.content, contentContainerStyle]}>
      {children}
    </ScrollView>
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
  content: { paddingBottom: 32 },
});
