import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

type Props = PropsWithChildren<{
  label: string;
  /** What the field takes, when it holds something else. */
  limits?: string;
}>;

/** Lies on the border of a field, once that holds something and so no longer says itself what it is. */
export const BorderLabel = ({ label, limits, children }: Props) => (
  <View>
    {children}
    {label !== '' && (
      <Text role={limits ? 'alert' : undefined} aria-hidden={!limits} style={[styles.label, limits && styles.error]}>
        {limits ? `${label}: ${limits}` : label}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: -9,
    left: 12,
    paddingHorizontal: 4,
    fontSize: 12,
    lineHeight: 18,
    color: greys.text,
    backgroundColor: colors.white,
  },
  error: { fontWeight: '600', color: colors.primary },
});
