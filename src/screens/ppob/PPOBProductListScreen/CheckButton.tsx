import { StyleSheet } from 'react-native';
import { Button, type GlyphName } from '@/components/kit';
import { colors } from '@/theme/colors';
import { look } from '../look';

type Props = {
  label: string;
  icon: GlyphName;
  disabled: boolean;
  isChecking: boolean;
  /** Then the button that pays is the one to press. */
  isAnswered: boolean;
  onPress: () => void;
};

/** Asks the service about a customer, before anything is paid for him. */
export const CheckButton = ({ disabled, isChecking, isAnswered, ...button }: Props) => (
  <Button
    {...button}
    backgroundColor={isAnswered ? colors.white : look.accent}
    foregroundColor={isAnswered ? look.accent : colors.white}
    disabled={disabled || isChecking}
    loading={isChecking}
    containerStyle={isAnswered && styles.answered}
  />
);

const styles = StyleSheet.create({ answered: { borderWidth: 1.5, borderColor: look.accent } });
