import { useCallback, useState } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { Snackbar } from './Snackbar';

type Options = {
  /** Shown from the beginning. */
  message?: string;
  duration?: number;
  actionText?: string;
  actionTextColor?: ColorValue;
  backgroundColor?: ColorValue;
  /** For a page whose last button would lie under it. */
  position?: 'top';
  style?: StyleProp<ViewStyle>;
};

/** The strip in which a form answers. Each `show` gets its whole time, one that repeats the last text too. */
export function useSnackbar({
  message = '',
  duration,
  actionText = 'Close',
  actionTextColor = colors.goldenTangerine,
  backgroundColor = colors.black,
  position,
  style,
}: Options = {}) {
  const [shown, setShown] = useState({ message, count: 0 });
  const show = useCallback((message: string) => setShown(({ count }) => ({ message, count: count + 1 })), []);
  const hide = () => show('');
  const snackbar = (
    <Snackbar
      key={shown.count}
      message={shown.message}
      isVisible={shown.message !== ''}
      duration={duration}
      onHide={hide}
      actionText={actionText}
      onActionPress={hide}
      position={position}
      containerStyle={[styles.strip, style]}
      backgroundColor={backgroundColor}
      textColor={colors.white}
      actionTextColor={actionTextColor}
    />
  );
  return { snackbar, show };
}

const styles = StyleSheet.create({ strip: { marginHorizontal: 12 } });
