import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';
import { greys } from '@/theme/greys';
import { Text } from '../Text';
import { type GlyphName, Icon } from './Icon';

type Props = {
  icon: GlyphName;
  color: ColorValue;
  backgroundColor: ColorValue;
  title: string;
  subtitle?: string;
  onClose: () => void;
};

/** Says what a sheet is for, and closes it. */
export const SheetHeader = ({ icon, color, backgroundColor, title, subtitle, onClose }: Props) => (
  <View style={styles.header}>
    <View style={[styles.circle, { backgroundColor }]}>
      <Icon name={icon} size={24} color={color} />
    </View>
    <View style={styles.texts}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
    </View>
    <Pressable
      role="button"
      aria-label="Tutup"
      hitSlop={8}
      onPress={onClose}
      style={({ pressed }) => [styles.close, pressed && styles.pressed]}
    >
      <Icon name="close" size={24} color={greys.muted} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 20,
    paddingHorizontal: 20,
    paddingBottom: 8,
  },
  circle: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  title: { fontSize: 18, fontWeight: '700', color: '#111827' },
  subtitle: { fontSize: 13, color: greys.muted },
  close: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F3F4F6',
  },
  pressed: { opacity: 0.7 },
});
