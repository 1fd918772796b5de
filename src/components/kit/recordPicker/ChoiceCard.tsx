/*
 * Shows the chosen record in place of the list and offers to change it. The keyboard's height
 * switches it between two states: with the keyboard down the card is inert and CHANGE is shown,
 * with it up the button goes away and the whole card becomes a button that dismisses the keyboard.
 * Colours follow the same switch, and `isBand` chooses the layout independently of it.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { useKeyboardHeight } from '@/components/useKeyboardHeight';
import { keyboard } from '@/platform/keyboard';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { Icon } from '../Icon';

type Props = {
  title: string;
  name: string;
  /**
   * The record picker answers this by calling its host's `onSet` without an item. The card gives
   * way to the list once the host has cleared its choice.
   */
  onChange: () => void;
  /** A framed line at the top, not the middle of all the room. */
  isBand?: boolean;
};

/** What has been chosen, in large type. While the keyboard is up, a tap closes it first. */
export function ChoiceCard({ title, name, onChange, isBand }: Props) {
  // The one condition behind the role, the press, the colours and the button, so they can't
  // disagree.
  const isTyping = useKeyboardHeight() > 0;
  // Is `false` while the keyboard is down, which a style array skips. It stands last in both
  // arrays, so that white wins over the greys on the dark ground.
  const color = isTyping && { color: colors.white };
  return (
    <View style={isBand ? styles.band : styles.fill}>
      <Pressable
        role={isTyping ? 'button' : undefined}
        accessible={isTyping}
        disabled={!isTyping}
        onPress={() => keyboard.dismiss()}
        style={[isBand ? styles.bandCard : styles.card, isTyping && styles.inverted]}
      >
        <Text style={[styles.title, color]}>{title}</Text>
        <Text style={[styles.name, isBand && styles.bandName, color]}>{name}</Text>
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
 * `bandName` is applied after `name` and overrides part of it: in a band the name shrinks from 30
 * to 20 and moves to the left, but stays bold.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  card: { alignItems: 'center', gap: 4, paddingVertical: 16, paddingHorizontal: 24, borderRadius: 16 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: greys.line,
  },
  bandCard: { flex: 1, margin: 4, paddingVertical: 4, paddingHorizontal: 12, borderRadius: 12 },
  inverted: { backgroundColor: '#2d3436' },
  title: { fontSize: 14, letterSpacing: 0.5, color: greys.muted },
  name: { fontSize: 30, fontWeight: '700', textAlign: 'center', color: greys.title },
  bandName: { fontSize: 20, lineHeight: 26, textAlign: 'left' },
  change: { gap: 8, minHeight: 48, paddingHorizontal: 16, borderRadius: 24 },
  label: { fontSize: 15, fontWeight: '600', color: colors.primary },
});
