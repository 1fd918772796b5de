import { StyleSheet } from 'react-native';
import { DateField } from '@/components/kit';
import type { FieldProps } from './businessTripForm';

type Props = FieldProps & {
  /** Says which day it is, too. */
  title: 'Awal Dinas' | 'Terakhir Dinas';
};

/** The first or the last day of the trip. */
export function DateForm({ title, formData, handleSetFormData }: Props) {
  const field = title === 'Awal Dinas' ? 'start_date' : 'end_date';
  return (
    <DateField
      label={title}
      value={formData[field]}
      onChange={(day) => handleSetFormData(field, day)}
      format={asItIs}
      containerStyle={styles.half}
    />
  );
}

const asItIs = (day: string) => day;

const styles = StyleSheet.create({ half: { width: 'auto', flexGrow: 1, flexBasis: 150 } });
