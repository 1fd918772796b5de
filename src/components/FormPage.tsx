import { StatusBar } from 'expo-status-bar';
import type { PropsWithChildren } from 'react';
import { type ColorValue, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from './useKeyboardHeight';

type Props = PropsWithChildren<{
  backgroundColor: ColorValue;
  /** Of the strip behind the system's navigation bar. */
  footColor?: ColorValue;
  contentContainerStyle?: StyleProp<ViewStyle>;
}>;

/** A page without a header: a form that scrolls between the status bar and the keyboard. */
export function FormPage({ backgroundColor, footColor = backgroundColor, contentContainerStyle, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  return (
    <View role="main" style={[styles.fill, { backgroundColor: footColor, paddingBottom: keyboardHeight + bottom }]}>
      <StatusBar style="dark" />
      <View style={[styles.fill, { backgroundColor, paddingTop: top }]}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={contentContainerStyle}>
          {children}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
