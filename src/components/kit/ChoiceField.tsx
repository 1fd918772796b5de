import type { StyleProp, ViewStyle } from 'react-native';
import { greys } from '@/theme/greys';
import type { Mark } from '../useMistake';
import { type GlyphName, Icon } from './Icon';
import { TextInput } from './TextInput';

type Props = Mark & {
  label: string;
  /** "" until something is chosen. */
  value: string;
  /** Opens the choices. */
  onPress: () => void;
  icon?: GlyphName;
  placeholder?: string;
  /** The choices are on their way. */
  disabled?: boolean;
  /** For one of several in a line. */
  maxFontSizeMultiplier?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A field that is filled by choosing: from a list, a calendar or a clock. */
export const ChoiceField = ({
  icon = 'menu-down',
  placeholder = 'Pilih',
  disabled = false,
  onPress,
  ...field
}: Props) => (
  <TextInput
    {...field}
    readOnly
    disabled={disabled}
    onPress={() => disabled || onPress()}
    placeholder={placeholder}
    suffix={<Icon name={icon} color={greys.muted} />}
  />
);
