import type { SetStateAction } from 'react';
import type { BusinessTripForm } from '@/services/ess/trips';
import { _getTanggal } from '@/utils/date';

/** An empty form, from today until today. The application may have been running since yesterday. */
export function initialState(): BusinessTripForm {
  const today = _getTanggal(new Date());
  return {
    title: '',
    type: 'training',
    location: '',
    accomodation: [],
    start_date: today,
    end_date: today,
    budget: '',
    trip_attachment: { uri: '', name: '', type: '' },
  };
}

export const isComplete = ({ title, type, location, budget, trip_attachment }: BusinessTripForm) =>
  [title, type, location, budget, trip_attachment.uri].every((entry) => entry !== '');

/** What each field gets. */
export type FieldProps = {
  formData: BusinessTripForm;
  /** Replaces one entry, by a new one or by what becomes of the last. It lasts from drawing to drawing. */
  handleSetFormData: <Field extends keyof BusinessTripForm>(
    field: Field,
    entry: SetStateAction<BusinessTripForm[Field]>,
  ) => void;
};
