/*
 * Draws the title of a section as a second-level heading behind a narrow coloured bar. The
 * caller's styles come last, so they win over the defaults.
 */
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { greys } from '@/theme/greys';
import { Text } from '../Text';

type Props = {
  title: string;
  /**
   * Of the bar alone; the title takes its colour from `titleStyle`.
   */
  indicatorColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

export const SectionHeader = ({ title, indicatorColor = '#F44336', containerStyle, titleStyle }: Props) => (
  <View style={[styles.row, containerStyle]}>
    <View style={[styles.bar, { backgroundColor: indicatorColor }]} />
    <Text role="heading" aria-level={2} style={[styles.title, titleStyle]}>
      {title}
    </Text>
  </View>
);

/**
 * `flexShrink` lets a long title wrap beside the bar.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 12 },
  bar: { width: 4, height: 18, borderRadius: 2 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: '700', color: greys.title },
});
