import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadedContent } from '@/components/LoadedContent';
import { LoadingModal } from '@/components/LoadingModal';
import { BackArrow } from '@/components/older/BackArrow';
import { useKeyboardHeight } from '@/components/useKeyboardHeight';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';

type Props = ComponentProps<typeof LoadedContent> & {
  /** Nothing on the page may be pressed now. */
  isBusy: boolean;
};

/** The older statement's page around what it has loaded. */
export function StatementPage({ children, isBusy, ...loaded }: Props) {
  const navigation = useStack();
  const { bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  return (
    <View role="main" style={[styles.page, { paddingBottom: keyboardHeight + bottom }]}>
      <LoadedContent {...loaded}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <BackArrow
            ke="Back"
            title="Fit to Work Statement"
            icon="fitness-outline"
            onKeyPress={(home) => navigation.popTo(home)}
          />
          {children}
        </ScrollView>
      </LoadedContent>
      <LoadingModal isVisible={isBusy} onClose={navigation.goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 32 },
});
