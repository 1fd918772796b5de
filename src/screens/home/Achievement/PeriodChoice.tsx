/*
 * Lets the user switch between week, month and year with a row of radio buttons. It keeps no
 * choice of its own: the parent passes the current period, a press reports the wanted one, and the
 * next render marks it.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { greys } from '@/theme/greys';
import type { Period } from './achievements';

type Props = { period: Period; onPeriodChange: (period: Period) => void };

/**
 * As const keeps each period a literal type, so that it fits onPeriodChange without a cast. The
 * short label is drawn, while the longer name is what a screen reader speaks.
 */
const periods = [
  { period: 'week', label: 'WTD', name: 'Minggu ini, WTD' },
  { period: 'month', label: 'MTD', name: 'Bulan ini, MTD' },
  { period: 'year', label: 'YTD', name: 'Tahun ini, YTD' },
] as const;

export const PeriodChoice = ({ period, onPeriodChange }: Props) => (
  <View role="radiogroup" aria-label="Periode" style={styles.track}>
    {periods.map((choice) => {
      // Compared with the parent's value, so a press changes the marking only once the parent has
      // taken it over.
      const isActive = choice.period === period;
      return (
        <Pressable
          key={choice.period}
          role="radio"
          aria-label={choice.name}
          aria-checked={isActive}
          hitSlop={{ top: 8, bottom: 8 }}
          onPress={() => onPeriodChange(choice.period)}
          style={({ pressed }) => [styles.button, isActive && styles.active, pressed && styles.pressed]}
        >
          <Text style={[styles.label, isActive && styles.activeLabel]}>{choice.label}</Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  track: { flexDirection: 'row', padding: 2, borderRadius: 10, backgroundColor: greys.fill },
  button: { alignItems: 'center', minWidth: 48, paddingHorizontal: 8, paddingVertical: 6, borderRadius: 8 },
  active: { backgroundColor: '#F44336' },
  pressed: { opacity: 0.7 },
  label: { fontSize: 12, fontWeight: '600', color: greys.label },
  activeLabel: { color: '#FFFFFF' },
});
