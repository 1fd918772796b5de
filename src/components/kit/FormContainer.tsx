import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { keyboard } from '@/platform/keyboard';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { useKeyboardCompact } from '../useKeyboardCompact';
import { Button } from './Button';
import { FormBody, type FormBodyProps } from './FormBody';
import { PageContainer } from './PageContainer';
import type { PageHeaderProps } from './PageHeader';

type Props = PageHeaderProps & {
  /** The cards with the fields. */
  children: ReactNode;
  submitLabel: string;
  onSubmit: () => void;
  canSubmit: boolean;
  /** Of the button, if not the house's. */
  submitColors?: typeof houseColors;
  /** Another way to send the same entries, such as saving them as a draft. */
  secondary?: { label: string; onPress: () => void };
  /** The form is being sent, or waits for data: nothing in it may change now. The submit button has the spinner. */
  isBusy?: boolean;
  /** The same without a spinner: it has been accepted, and is about to close. */
  isLocked?: boolean;
  /** Only the button is locked then: what is sent has been copied, and the fields may go on changing. */
  keepsFieldsOpen?: boolean;
  /** Between the fields and the button. */
  summary?: ReactNode;
  scrollRef?: FormBodyProps['scrollRef'];
};

const houseColors: { enabled: string; disabled: string } = { enabled: colors.primary, disabled: '#f7a19e' };

/** How far a form's snackbar has to stay above the foot of the page. */
export const aboveSubmit = { marginBottom: 80 };

/** The page of a form: the fields scroll, the button that sends them stays at the foot and rests on the keyboard. */
export function FormContainer({
  children,
  submitLabel,
  onSubmit,
  canSubmit,
  submitColors = houseColors,
  secondary,
  isBusy = false,
  isLocked = false,
  keepsFieldsOpen = false,
  summary,
  scrollRef,
  ...header
}: Props) {
  const isDisabled = !canSubmit || isBusy || isLocked;
  const submitColor = isDisabled ? submitColors.disabled : submitColors.enabled;
  const { isKeyboardVisible, animatedCtaStyle, safeAreaBgColor } = useKeyboardCompact({
    defaultBgColor: colors.white,
    keyboardBgColor: submitColor,
  });

  function press(onPress: () => void) {
    keyboard.dismiss(); // or the locked fields could still be typed into
    onPress();
  }

  return (
    <PageContainer {...header} showSafeAreaBorder={false} safeAreaBackgroundColor={safeAreaBgColor}>
      <FormBody
        isLocked={!keepsFieldsOpen && (isBusy || isLocked)}
        scrollRef={scrollRef}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {children}
      </FormBody>
      {summary}
      <Animated.View style={[styles.foot, animatedCtaStyle]}>
        {secondary && (
          <Button
            label={secondary.label}
            backgroundColor={colors.white}
            foregroundColor={colors.primary}
            onPress={() => press(secondary.onPress)}
            disabled={isDisabled}
            compact={isKeyboardVisible}
            containerStyle={[styles.button, styles.secondary, !isKeyboardVisible && styles.apart]}
            textStyle={styles.halfLabel}
          />
        )}
        <Button
          label={submitLabel}
          backgroundColor={submitColor}
          onPress={() => press(onSubmit)}
          disabled={isDisabled}
          loading={isBusy}
          compact={isKeyboardVisible}
          containerStyle={[styles.button, styles.submit]}
          textStyle={secondary && styles.halfLabel}
        />
      </Animated.View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  foot: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: greys.line },
  button: { flex: 1, width: 'auto' },
  submit: { opacity: 1 }, // its colour says whether it can be pressed
  secondary: { borderWidth: 1.5, borderColor: colors.primary },
  apart: { marginRight: 12 },
  /** Two of them share the width of a narrow phone. */
  halfLabel: { fontSize: 15, textAlign: 'center' },
});
