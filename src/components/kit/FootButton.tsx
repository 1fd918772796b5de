import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { Button } from './Button';

/** Stays at the foot of a page or a sheet, under what scrolls. */
export const FootButton = (button: Pick<ComponentProps<typeof Button>, 'label' | 'onPress' | 'disabled'>) => (
  <View style={styles.foot}>
    <Button {...button} backgroundColor={colors.primary} />
  </View>
);

const styles = StyleSheet.create({
  foot: { padding: 16, borderTopWidth: 1, borderTopColor: greys.line, backgroundColor: colors.white },
});
