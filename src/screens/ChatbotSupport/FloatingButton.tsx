/*
 * Draws an icon button whose name exists only for screen readers, leaving its position to the
 * caller's style.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { type GlyphName, Icon } from '@/components/kit';
import { palette } from './palette';
import { s } from './styles';

type Props = {
  name: string;
  icon: GlyphName;
  onPress: () => void;
  /**
   * With -1 the Tab key skips the button, as is needed while it is hidden.
   */
  tabIndex?: 0 | -1;
  style?: StyleProp<ViewStyle>;
};

/** A round one over the conversation. */
export const FloatingButton = ({ name, icon, style, ...props }: Props) => (
  <Pressable
    {...props}
    role="button"
    aria-label={name}
    style={({ pressed }) => [s.floatingButton, style, pressed && s.pressed]}
  >
    <Icon name={icon} size={26} color={palette.text} />
  </Pressable>
);
