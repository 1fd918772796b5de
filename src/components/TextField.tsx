import { StyleSheet, type TextInputProps } from 'react-native';
import { colors } from '@/theme/colors';
import { materialTheme } from '@/theme/themes';
import { type GlyphName, Icon } from './kit/Icon';
import { type Frame, TextInput } from './kit/TextInput';

type Props = Pick<TextInputProps, 'placeholder' | 'keyboardType' | 'onChangeText' | 'multiline' | 'numberOfLines'> & {
  label: string;
  value: string;
  /** With `onPress` the whole field becomes one button, as for choices and dates. */
  readOnly?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  icon?: GlyphName;
  errorText?: string;
};

const outlined: Frame = { radius: 8, edge: colors.grey, focusedEdge: colors.primary, error: colors.darkOrange };

/** The text field of an older form. Others take `TextInput`. */
export const TextField = ({ icon, errorText, ...input }: Props) => (
  <TextInput
    {...input}
    frame={outlined}
    error={Boolean(errorText)}
    errorMessage={errorText}
    suffix={icon && <Icon name={icon} size={24} color={materialTheme.colors.placeholder} />}
    inputStyle={input.multiline && styles.lines}
  />
);

const styles = StyleSheet.create({ lines: { marginVertical: 10 } });
