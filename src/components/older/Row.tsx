/*
 * Sets its children side by side, centred across the row unless told otherwise. `style` comes
 * last, so it wins over the other props.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = PropsWithChildren<
  Pick<ViewStyle, 'alignItems' | 'justifyContent' | 'gap'> & { style?: StyleProp<ViewStyle> }
>;

export const Row = ({ alignItems = 'center', justifyContent = 'flex-start', gap = 0, style, children }: Props) => (
  <View style={[{ flexDirection: 'row', alignItems, justifyContent, gap }, style]}>{children}</View>
);
