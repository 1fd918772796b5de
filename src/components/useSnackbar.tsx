import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { Snackbar } from './Snackbar';

/** The strip in which a form answers. Each `show` gets its whole time, one that repeats the last text too. */
export function useSnackbar({ message = '', duration }: { message?: string; duration?: number } = {}) {
  const [shown, setShown] = useState({ message, count: 0 });
  const show = (message: string) => setShown(({ count }) => ({ message, count: count + 1 }));
  const hide = () => show('');
  const snackbar = (
    <Snackbar
      key={shown.count}
      message={shown.message}
      isVisible={shown.message !== ''}
      duration={duration}
      onHide={hide}
      actionText="Close"
      onActionPress={hide}
      containerStyle={styles.strip}
      backgroundColor={colors.black}
      textColor={colors.white}
      actionTextColor={colors.goldenTangerine}
    />
  );
  return { snackbar, show };
}

const styles = StyleSheet.create({ strip: { marginHorizontal: 12 } });
