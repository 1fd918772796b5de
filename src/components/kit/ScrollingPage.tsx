import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/theme/colors';
import { LoadedContent } from '../LoadedContent';
import { useKeyboardHeight } from '../useKeyboardHeight';
import { FormBody, type FormBodyProps } from './FormBody';

type Props = Omit<FormBodyProps, 'style'> & {
  /** How far the page has been loaded. Until then nothing of it shows, not even its header. */
  loaded?: Omit<ComponentProps<typeof LoadedContent>, 'children'>;
};

/** A page whose header scrolls with the rest. */
export function ScrollingPage({ loaded, contentContainerStyle, ...body }: Props) {
  const { bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const content = <FormBody {...body} contentContainerStyle={[styles.content, contentContainerStyle]} />;
  return (
    <View role="main" style={[styles.page, { paddingBottom: keyboardHeight + bottom }]}>
      {loaded ? <LoadedContent {...loaded}>{content}</LoadedContent> : content}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 32 },
});
