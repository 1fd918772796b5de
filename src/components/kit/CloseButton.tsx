import type { PropsWithChildren } from 'react';
import { type ColorValue, Pressable, StyleSheet } from 'react-native';
import { greys } from '@/theme/greys';
import { Icon } from './Icon';

type Props = PropsWithChildren<{ onPress: () => void; color?: ColorValue; backgroundColor?: ColorValue }>;

/** Closes a sheet, a card or a page that lies over another. */
export const CloseButton = ({
  onPress,
  color = greys.muted,
  backgroundColor = '#F3F4F6',
  children = <Icon name="close" size={24} color={color} />,
}: Props) => (
  <Pressable
    role="button"
    aria-label="Tutup"
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [styles.button, { backgroundColor }, pressed && styles.pressed]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  pressed: { opacity: 0.7 },
});
