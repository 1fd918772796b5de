import { Pressable, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon } from '@/components/kit/Icon';
import { Text } from '@/components/Text';
import { greys } from '@/theme/greys';

type Props = { typeName: string; icon: GlyphName; isEnabled: boolean; onPress: () => void };

export function BiometricButton({ typeName, icon, isEnabled, onPress }: Props) {
  const caption = `${isEnabled ? 'Login with' : 'Setup'} ${typeName}`;
  return (
    <View style={styles.block}>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text style={styles.or}>OR</Text>
        <View style={styles.line} />
      </View>
      <Pressable
        role="button"
        aria-label={caption}
        onPress={onPress}
        style={({ pressed }) => [
          styles.button,
          { backgroundColor: isEnabled ? '#F44336' : greys.hint },
          pressed && styles.pressed,
        ]}
      >
        <Icon name={icon} size={36} color="#FFFFFF" />
      </Pressable>
      <Text aria-hidden style={styles.caption}>
        {caption}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', width: '100%', maxWidth: 400 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 16, width: '100%', marginBottom: 16 },
  line: { flex: 1, height: 1, backgroundColor: greys.line },
  or: { fontSize: 14, fontWeight: '500', color: greys.muted },
  button: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 4px 8px rgba(0, 0, 0, 0.15)',
  },
  pressed: { opacity: 0.8 },
  caption: { marginTop: 10, fontSize: 14, color: greys.muted },
});
