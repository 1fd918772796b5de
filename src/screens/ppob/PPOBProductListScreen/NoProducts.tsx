/*
 * Fills the free space with a centred message and, above it, either an icon or a spinner. Only the
 * words lie in the live region, so a screen reader announces a change of text while the spinner
 * stays hidden from it.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { type GlyphName, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { IconDisc } from '../IconDisc';
import { look } from '../look';

type Props = {
  /** Without one, something is under way. */
  icon?: GlyphName;
  title: string;
  text: string;
};

/** Says why there is nothing to choose from yet. */
export const NoProducts = ({ icon, title, text }: Props) => (
  <View style={styles.fill}>
    {icon ? <IconDisc icon={icon} /> : <ActivityIndicator aria-hidden color={look.accent} style={styles.spinner} />}
    <View aria-live="polite">
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  </View>
);

/**
 * flexGrow centres the message in a taller parent, yet lets it become higher when the text is
 * long.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  spinner: { height: 64 },
  title: { fontSize: 16, fontWeight: '600', textAlign: 'center', color: greys.title },
  text: { marginTop: 4, fontSize: 14, textAlign: 'center', color: greys.label },
});
