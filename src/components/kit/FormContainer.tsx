import type { ComponentRef, ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { colors } from '@/theme/colors';
import { useKeyboardCompact } from '../useKeyboardCompact';
import { Button } from './Button';
import { PageContainer } from './PageContainer';
import type { PageHeaderProps } from './PageHeader';

type Props = PageHeaderProps & {
  /** The cards with the fields. */
  children: ReactNode;
  submitLabel: string;
  onSubmit: () => void;
  canSubmit: boolean;
  /** Shows a spinner in place of the button's label. */
  isBusy?: boolean;
  /** Veils the fields: nothing there may change now. */
  isLocked?: boolean;
  /** Between the fields and the button, in view whenever the keyboard leaves room for it. */
  summary?: ReactNode;
  scrollRef?: Ref<ComponentRef<typeof ScrollView>>;
};

/** The page of a form: the fields scroll, the button that sends them stays at the foot and rests on the keyboard. */
export function FormContainer({
  children,
  submitLabel,
  onSubmit,
  canSubmit,
  isBusy,
  isLocked,
  summary,
  scrollRef,
  ...header
}: Props) {
  const { isKeyboardVisible, animatedCtaStyle, safeAreaBgColor } = useKeyboardCompact({
    defaultBgColor: colors.white,
    keyboardBgColor: canSubmit ? colors.primary : '#f7a19e',
  });
  return (
    <PageContainer {...header} showSafeAreaBorder={false} safeAreaBackgroundColor={safeAreaBgColor}>
      <View style={styles.fields}>
        <ScrollView
          ref={scrollRef}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
        {isLocked && <View style={styles.veil} />}
      </View>
      {summary && <View style={isKeyboardVisible && styles.hidden}>{summary}</View>}
      <Animated.View style={[styles.foot, animatedCtaStyle]}>
        <Button
          label={submitLabel}
          backgroundColor={colors.primary}
          onPress={onSubmit}
          disabled={!canSubmit}
          loading={isBusy}
          compact={isKeyboardVisible}
        />
      </Animated.View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  fields: { flex: 1 },
  content: { gap: 16, padding: 16 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.disableWhite },
  hidden: { display: 'none' },
  foot: { borderTopWidth: 1, borderTopColor: '#E5E7EB' },
});
