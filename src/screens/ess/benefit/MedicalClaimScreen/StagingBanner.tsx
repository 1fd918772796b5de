/*
 * Draws a yellow button with the number of waiting receipts, which leads on to them. It doesn't
 * check the count itself: the screen leaves it out when there are none.
 */
import { StyleSheet } from 'react-native';
import { Icon, StyledButton, Text } from '@/components/kit';
import { tailwindColors } from '@/theme/tailwindColors';

/**
 * One scale for the whole banner: the lightest as ground, the next for border and ripple, the dark
 * ones for icons and text.
 */
const { yellow50, yellow200, yellow700, yellow800 } = tailwindColors;

/** The receipts of the open claim wait to be sent. */
export const StagingBanner = ({ count, onPress }: { count: number; onPress: () => void }) => (
  <StyledButton rippleColor={yellow200} onPress={onPress} style={styles.banner}>
    <Icon name="check-circle" size={22} color={yellow700} />
    <Text style={styles.text}>{`${count} Claim siap diajukan`}</Text>
    <Icon name="chevron-right" size={22} color={yellow700} />
  </StyledButton>
);

const styles = StyleSheet.create({
  banner: {
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: yellow200,
    borderRadius: 12,
    backgroundColor: yellow50,
  },
  text: { flex: 1, fontSize: 14, fontWeight: '600', color: yellow800 },
});
