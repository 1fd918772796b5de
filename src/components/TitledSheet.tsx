import type { PropsWithChildren } from 'react';
import { type ColorValue, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon } from './kit/Icon';
import { Sheet } from './kit/Sheet';
import { Text } from './Text';

type Props = PropsWithChildren<{
  visible: boolean;
  onClose: () => void;
  icon: GlyphName;
  color: ColorValue;
  backgroundColor: ColorValue;
  title: string;
  subtitle: string;
}>;

/** A sheet that says what it is for, and can be closed by its cross too. */
export const TitledSheet = ({ visible, onClose, icon, color, backgroundColor, title, subtitle, children }: Props) => (
  <Sheet visible={visible} onClose={onClose} label={title}>
    <View style={styles.header}>
      <View style={[styles.circle, { backgroundColor }]}>
        <Icon name={icon} size={24} color={color} />
      </View>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      <Pressable
        role="button"
        aria-label="Tutup"
        hitSlop={8}
        onPress={onClose}
        style={({ pressed }) => [styles.close, pressed && styles.pressed]}
      >
        <Icon name="close" color="#757575" />
      </Pressable>
    </View>
    <ScrollView style={styles.content}>{children}</ScrollView>
  </Sheet>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 20 },
  circle: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  title: { fontSize: 18, fontWeight: '700', color: '#1A1A1A' },
  subtitle: { fontSize: 13, color: '#757575' },
  close: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F5F5F5',
  },
  pressed: { opacity: 0.7 },
  content: { flexGrow: 0 },
});
