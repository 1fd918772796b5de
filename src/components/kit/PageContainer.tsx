import type { PropsWithChildren } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { greys } from '@/theme/greys';
import { useKeyboardHeight } from '../useKeyboardHeight';
import { PageHeader, type PageHeaderProps } from './PageHeader';

type Props = PropsWithChildren<PageHeaderProps> & {
  pageBackgroundColor?: ColorValue;
  /** Of the strip under the page, behind the system's navigation bar. */
  safeAreaBackgroundColor?: ColorValue;
  showSafeAreaBorder?: boolean;
};

/**
 * The frame of a page: its header, and its content above the navigation bar and the keyboard. It doesn't scroll.
 * The application's window lies behind the system's bars, so no version of Android makes room for the keyboard by itself.
 */
export function PageContainer({
  pageBackgroundColor = greys.page,
  safeAreaBackgroundColor = greys.page,
  showSafeAreaBorder = true,
  children,
  ...header
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const frame = { backgroundColor: safeAreaBackgroundColor, paddingBottom: keyboardHeight };
  const page = { backgroundColor: pageBackgroundColor, marginBottom: bottom };
  return (
    <View style={[styles.fill, frame]}>
      <View role="main" style={[styles.fill, page, showSafeAreaBorder && styles.border]}>
        <PageHeader {...header} />
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  border: { borderBottomWidth: 1, borderBottomColor: '#e6e6e6' },
});
