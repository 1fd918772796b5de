import { StyleSheet } from 'react-native';
import { type GlyphName, Icon, StyledButton, Text } from '@/components/kit';
import { greys } from '@/theme/greys';

type Props = {
  icon: GlyphName;
  label: string;
  /** What a screen reader says, where the label alone doesn't tell. */
  name?: string;
  /** It leaves something out. */
  isOn: boolean;
  onPress: () => void;
};

export const FilterChip = ({ icon, label, name, isOn, onPress }: Props) => (
  <StyledButton aria-label={name} onPress={onPress} style={[styles.chip, isOn && styles.on]}>
    <Icon name={icon} size={16} color={isOn ? '#FFFFFF' : greys.text} />
    <Text style={[styles.label, isOn && styles.labelOn]}>{label}</Text>
  </StyledButton>
);

const styles = StyleSheet.create({
  chip: {
    gap: 5,
    minHeight: 40,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 20,
    backgroundColor: greys.fill,
  },
  on: { borderColor: '#2196F3', backgroundColor: '#2196F3' },
  label: { fontSize: 13, fontWeight: '500', color: greys.text },
  labelOn: { color: '#FFFFFF' },
});
