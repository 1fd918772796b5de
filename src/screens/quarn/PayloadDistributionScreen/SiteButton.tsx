/*
 * Draws one chip that acts as a radio button. It holds no state: the row's owner passes the chosen
 * text and answers the press, and the chip marks itself if that text is its own.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { StyledButton, Text } from '@/components/kit';
import { colors } from '@/theme/colors';

/**
 * Without a selectedSite no chip in the row is marked.
 */
type Props = { siteName: string; selectedSite?: string; onPress: () => void };

/** One of the chips in a row, for a site as for a parameter. */
export function SiteButton({ siteName, selectedSite, onPress }: Props) {
  const isWide = useWindowDimensions().width > 1000;
  // The match is by exact text, so the caller has to write both in the same case, as the screen
  // does by putting site names in capitals. Two chips with the same text would both be marked.
  const isSelected = siteName === selectedSite;
  return (
    <StyledButton
      role="radio"
      aria-checked={isSelected}
      rippleColor={colors.almostTransparentBlack}
      hitSlop={6}
      onPress={onPress}
      style={[styles.chip, isSelected && styles.selected, isSelected && isWide && styles.tall]}
    >
      <Text style={[styles.name, isSelected && styles.selectedName]}>{siteName}</Text>
    </StyledButton>
  );
}

const styles = StyleSheet.create({
  chip: {
    minWidth: 70,
    minHeight: 32,
    paddingVertical: 4,
    paddingHorizontal: 5,
    borderRadius: 20,
    backgroundColor: '#c8d6e5',
  },
  selected: { backgroundColor: colors.azureBlue },
  tall: { minHeight: 40 },
  name: { fontSize: 13, fontWeight: 'bold', color: colors.darkBlue },
  selectedName: { color: colors.white },
});
