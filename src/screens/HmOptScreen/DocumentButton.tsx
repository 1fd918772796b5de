/*
 * Draws the round download button of one table row. The row's path decides everything: whether the
 * button can be pressed, the icon's colour, and what onPress receives.
 */
import { StyleSheet } from 'react-native';
import { Icon, StyledButton } from '@/components/kit';
import type { OperatingHoursRow } from '@/services/operation/hourMeters';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { describeDate, getDocumentPath } from './operatingHours';

type Props = { row: OperatingHoursRow; onPress: (path: string) => void };

/** Downloads the pre-use check of one operation, if there is one. */
export function DocumentButton({ row, onPress }: Props) {
  // A url that is no string counts as no document.
  const path = getDocumentPath(row);
  return (
    <StyledButton
      aria-label={`Unduh P2H ${describeDate(row)}`}
      disabled={!path}
      rippleColor={colors.almostTransparentBlack}
      onPress={() => onPress(path)}
      style={styles.button}
    >
      <Icon name="download" size={24} color={path ? colors.primary : greys.mark} />
    </StyledButton>
  );
}

/**
 * The radius is half of 44, which makes a circle.
 */
const styles = StyleSheet.create({ button: { width: 44, height: 44, borderRadius: 22 } });
