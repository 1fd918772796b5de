import { StyleSheet } from 'react-native';
import { type GlyphName, Icon } from '@/components/kit/Icon';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';

type Props = { icon: GlyphName; label: string; title: string; onPress: () => void };

/** Opens a card's PDF. A screen reader hears of which document. */
export const PreviewButton = ({ icon, label, title, onPress }: Props) => (
  <StyledButton aria-label={`${label}, ${title}`} onPress={onPress} style={styles.button}>
    <Icon name={icon} color={colors.white} />
    <Text style={styles.label}>{label}</Text>
  </StyledButton>
);

const styles = StyleSheet.create({
  button: { gap: 8, minHeight: 44, borderRadius: 10, backgroundColor: tailwindColors.blue700 },
  label: { flexShrink: 1, fontSize: 14, fontWeight: '600', color: colors.white },
});
