/*
 * Fills the free space with a centred icon, title and text. The alert role lets a screen reader
 * announce the message when it appears.
 */
import { StyleSheet, View } from 'react-native';
import { type GlyphName, Icon, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { look } from './look';

/**
 * With icon and color left out it looks like a failure; a milder message has to pass both.
 */
type Props = { title: string; text: string; icon?: GlyphName; color?: string };

/** Stands in the place of what could not be loaded, or of what there is not. */
export const Message = ({ title, text, icon = 'alert-circle-outline', color = look.bad }: Props) => (
  <View role="alert" style={styles.column}>
    <Icon name={icon} size={48} color={color} />
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * flex: 1 centres the message only within a parent that has height to give.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  title: { fontSize: 16, fontWeight: '700', textAlign: 'center', color: greys.title },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: greys.muted },
});
