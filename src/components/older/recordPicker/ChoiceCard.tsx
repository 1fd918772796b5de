/*
 * Shows a choice that has been made, with a button to change it. Whether the keyboard is up
 * decides everything else: the card then turns dark and takes a tap that closes the keyboard, and
 * the button is gone. Once the keyboard is down, the card no longer reacts and the button returns.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/kit/Icon';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { useKeyboardHeight } from '@/components/useKeyboardHeight';
import { keyboard } from '@/platform/keyboard';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

type Props = { title: string; name: string; onChange: () => void };

/** What has been chosen, in large type. While the keyboard is up, a tap closes it first. */
export function ChoiceCard({ title, name, onChange }: Props) {
  // This one flag drives the tap, the colours and the button, so they can't disagree.
  const isTyping = useKeyboardHeight() > 0;
  return (
    <View style={styles.fill}>
      <Pressable
        disabled={!isTyping}
        onPress={() => keyboard.dismiss()}
        style={[styles.card, isTyping && styles.inverted]}
      >
        <Text style={[styles.title, isTyping && styles.light]}>{title}</Text>
        <Text style={[styles.name, isTyping && styles.light]}>{name}</Text>
      </Pressable>
      {!isTyping && (
        <StyledButton onPress={onChange} rippleColor={colors.almostTransparentBlack} style={styles.change}>
          <Icon name="pencil" size={18} color={colors.primary} />
          <Text style={styles.label}>CHANGE</Text>
        </StyledButton>
      )}
    </View>
  );
}

/**
 * `inverted` and `light` belong together: the white text is meant for the dark card and would
 * vanish on a white ground.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  card: { alignItems: 'center', gap: 4, paddingVertical: 16, paddingHorizontal: 24, borderRadius: 16 },
  inverted: { backgroundColor: '#2d3436' },
  title: { fontSize: 14, letterSpacing: 0.5, color: greys.muted },
  name: { fontSize: 30, fontWeight: '700', textAlign: 'center', color: greys.title },
  light: { color: colors.white },
  change: { gap: 8, minHeight: 48, paddingHorizontal: 20, borderRadius: 24 },
  label: { fontSize: 15, fontWeight: '600', color: colors.primary },
});
