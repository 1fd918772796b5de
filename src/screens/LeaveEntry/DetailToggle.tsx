/*
 * Draws the row that shows or hides a detail section; the parent keeps the state, and the label
 * names what a press will do.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon, Text } from '@/components/kit';
import { colors } from '@/theme/colors';

type Props = { isVisible: boolean; onToggle: () => void };

export const DetailToggle = ({ isVisible, onToggle }: Props) => (
  <Pressable
    role="button"
    aria-expanded={isVisible}
    onPress={onToggle}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text style={styles.label}>{isVisible ? 'Sembunyikan Detail' : 'Tampilkan Detail'}</Text>
    <Icon name={isVisible ? 'chevron-up' : 'chevron-down'} size={22} color={colors.primary} />
  </Pressable>
);

/**
 * The margins of -12 take 24 off the 48 in the layout, so the neighbours sit as if the row were 24
 * high.
 */
const styles = StyleSheet.create({
  /** Higher than it looks, for a thumb in a glove. */
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    marginVertical: -12,
  },
  pressed: { opacity: 0.6 },
  label: { fontSize: 14, fontWeight: '600', color: colors.primary },
});
