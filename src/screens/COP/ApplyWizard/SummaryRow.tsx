/*
 * Sets the wizard's small type on a row of label and value; the value is in the title grey unless
 * a colour is given, and muted pales the label alone.
 */
import { StyleSheet } from 'react-native';
import { FigureRow } from '@/components/kit';
import { greys } from '@/theme/greys';

type Props = { label: string; value: string; valueColor?: string; muted?: boolean };

export const SummaryRow = ({ label, value, valueColor = greys.title, muted }: Props) => (
  <FigureRow
    label={label}
    value={value}
    labelStyle={[styles.label, muted && styles.muted]}
    valueStyle={[styles.value, { color: valueColor }]}
  />
);

const styles = StyleSheet.create({
  label: { fontSize: 13, letterSpacing: -0.3 },
  muted: { color: greys.hint },
  value: { fontSize: 13, letterSpacing: -0.3, fontWeight: '700' },
});
