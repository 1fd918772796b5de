import type { ComponentRef, ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { keyboard } from '@/platform/keyboard';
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
  /** The form is being sent, or waits for data: nothing in it may change now. */
  isBusy?: boolean;
  /** Between the fields and the button, in view whenever the keyboard leaves room for it. */
  summary?: ReactNode;
  scrollRef?: Ref<ComponentRef<typeof ScrollView>>;
};

/** How far a form's snackbar has to stay above the foot of the page. */
export const aboveSubmit = { marginBottom: 80 };

/** The page of a form: the fields scroll, the button that sends them stays at the foot and rests on the keyboard. */
export function FormContainer({
  children,
  submitLabel,
  onSubmit,
  canSubmit,
  isBusy = false,
  summary,
  scrollRef,
  ...header
}: Props) {
  const isDisabled = !canSubmit || isBusy;
  const { isKeyboardVisible, animatedCtaStyle, safeAreaBgColor } = useKeyboardCompact({
    defaultBgColor: colors.white,
    keyboardBgColor: isDisabled ? '#f7a19e' : colors.primary,
  });

  function submit() {
    keyboard.dismiss(); // or the locked fields could still be typed into
    onSubmit();
  }

  return (
    <PageContainer {...header} showSafeAreaBorder={false} safeAreaBackgroundColor={safeAreaBgColor}>
      <View aria-hidden={isBusy} style={styles.fields}>
        <ScrollView
          ref={scrollRef}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
        {isBusy && <View style={styles.veil} />}
      </View>
      {summary && <View style={isKeyboardVisible && styles.hidden}>{summary}</View>}
      <Animated.View style={[styles.foot, animatedCtaStyle]}>
        <Button
          label={submitLabel}
          backgroundColor={colors.primary}
          onPress={submit}
          disabled={isDisabled}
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
