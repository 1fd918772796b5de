import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { Text } from './Text';

type Props = PropsWithChildren<{
  /** "" while the field itself says what it is. */
  label: string;
  /** What the field takes, when it holds something else. */
  limits?: string;
}>;

/** Lies on the border of a field, where no keyboard hides it and nothing moves when it comes. */
export const BorderLabel = ({ label, limits, children }: Props) => (
  <View>
    {children}
    {limits ? (
      <View role="alert" aria-live="polite" style={styles.place}>
        <Text maxFontSizeMultiplier={columnFontLimit} style={[styles.label, styles.limits]}>
          {label.trim().replace(/:?$/, ':')} {limits}
        </Text>
      </View>
    ) : (
      label !== '' && (
        <Text aria-hidden maxFontSizeMultiplier={columnFontLimit} style={[styles.place, styles.label]}>
          {label}
        </Text>
      )
    )}
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', top: -9, left: 12 },
  label: { paddingHorizontal: 4, fontSize: 12, lineHeight: 18, color: greys.text, backgroundColor: colors.white },
  limits: { fontWeight: '600', color: '#C81E1E' },
});
