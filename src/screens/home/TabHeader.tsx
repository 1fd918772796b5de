/*
 * Draws a page title and a line under it on a white block with round lower corners. It also sets
 * dark status bar content, which stays readable because the white runs on behind the bar.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FocusedStatusBar } from '@/components/FocusedStatusBar';
import { Text } from '@/components/Text';
import { greys } from '@/theme/greys';

/**
 * `style` comes after the header's own style, so it wins where both set the same property.
 */
type Props = { title: string; subtitle: string; style?: StyleProp<ViewStyle> };

/** The head of the menu tabs and the profile. It reaches behind the status bar. */
export const TabHeader = ({ title, subtitle, style }: Props) => (
  <View style={[styles.header, style]}>
    <FocusedStatusBar style="dark" />
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.subtitle}>{subtitle}</Text>
  </View>
);

/**
 * The top padding of 60 keeps the title below the status bar, behind which the block begins.
 */
const styles = StyleSheet.create({
  header: {
    paddingTop: 60,
    paddingBottom: 20,
    paddingHorizontal: 20,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: '#FFFFFF',
  },
  title: { marginBottom: 4, fontSize: 28, fontWeight: '700', color: greys.title },
  subtitle: { fontSize: 14, color: greys.label },
});
