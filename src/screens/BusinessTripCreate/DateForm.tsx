import { StyleSheet } from 'react-native';
import { ChoiceField } from '@/components/kit';
import { dateTimePicker } from '@/platform/dateTimePicker';
import { _getTanggal } from '@/utils/date';
import type { FieldProps } from './businessTripForm';

type Props = FieldProps & {
  /** Says which day it is, too. */
  title: 'Awal Dinas' | 'Terakhir Dinas';
};

/** The first or the last day of the trip. Its calendar always opens on today. */
export function DateForm({ title, formData, handleSetFormData }: Props) {
  const field = title === 'Awal Dinas' ? 'start_date' : 'end_date';
  async function choose() {
    const day = await dateTimePicker.pick({ mode: 'date', value: new Date() });
    if (day) handleSetFormData(field, _getTanggal(day));
  }
  return (
    <ChoiceField label={title} value={formData[field]} icon="calendar" onPress={choose} containerStyle={styles.half} />
  );
}

const styles = StyleSheet.create({ half: { width: 'auto', flexGrow: 1, flexBasis: 150 } });
