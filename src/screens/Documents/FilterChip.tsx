/*
 * Draws one choice as a pressable chip whose look hangs on `isOn`: the filled styles come after
 * the base ones and override them, and the icon's colour is picked from the same flag.
 */
import { type PressableProps, StyleSheet } from 'react-native';
import { type GlyphName, Icon, StyledButton, Text } from '@/components/kit';
import { greys } from '@/theme/greys';

/**
 * The picked props go to the button as given. `isOn` changes colours alone, so a caller that wants
 * the state announced passes `aria-checked` too.
 */
type Props = Pick<PressableProps, 'role' | 'aria-checked' | 'aria-label'> & {
  icon?: GlyphName;
  label: string;
  isOn: boolean;
  onPress: () => void;
};

/** One of a filter's choices, or the filter itself: filled while it leaves something out. */
export const FilterChip = ({ icon, label, isOn, ...button }: Props) => (
  <StyledButton {...button} style={[styles.chip, isOn && styles.on]}>
    {icon && <Icon name={icon} size={16} color={isOn ? '#FFFFFF' : greys.text} />}
    <Text style={[styles.label, isOn && styles.labelOn]}>{label}</Text>
  </StyledButton>
);

const styles = StyleSheet.create({
  chip: {
    gap: 5,
    minHeight: 40,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 20,
    backgroundColor: greys.fill,
  },
  on: { borderColor: '#2196F3', backgroundColor: '#2196F3' },
  label: { fontSize: 13, fontWeight: '500', color: greys.text },
  labelOn: { color: '#FFFFFF' },
});
