/*
 * Offers the names of one list in the kit's OptionField. The key in list picks twice: the texts,
 * icons and colours from looks, and the names from the form's data. Callers deal in plain names,
 * so the value is wrapped as an object for the field and the choice is unwrapped again before
 * onChange.
 */
import type { ComponentProps } from 'react';
import { OptionField } from '@/components/kit';
import type { IncidentForm } from '@/services/hse/incident';
import type { ServerOption } from '@/utils/serverOption';
import { toPersonLines } from './report';

/**
 * Each key must also be one of IncidentForm, since it is used to read the form's data.
 */
type List = 'jenisKejadian' | 'lokasi' | 'korban' | 'units';

type Field = ComponentProps<typeof OptionField>;
/**
 * The four props left out come from ListField itself or its caller, so a look can't set them.
 */
type Look = Omit<Field, 'label' | 'value' | 'onChange' | 'options'>;

/** Nobody knows a location by its number, which would only bring up wrong ones. */
const matchesName = ({ name }: ServerOption, search: string) => name.toLowerCase().includes(search.toLowerCase());

/**
 * The Record type demands a look for every key of List.
 */
const looks: Record<List, Look> = {
  jenisKejadian: {
    title: 'Pilih Jenis Kejadian',
    noun: 'jenis kejadian',
    icon: 'alert-circle',
    itemIcon: 'file-document',
    color: '#F44336',
    backgroundColor: '#FEE2E2',
  },
  lokasi: {
    title: 'Pilih Lokasi',
    noun: 'lokasi',
    searchFilter: matchesName,
    icon: 'map-marker',
    itemIcon: 'map-marker-outline',
    color: '#2196F3',
    backgroundColor: '#BBDEFB',
  },
  korban: {
    title: 'Pilih Pelaku / Korban',
    noun: 'orang',
    sought: 'nama',
    // Changes only how a person is listed; the value that is chosen stays the full name.
    renderItem: ({ name }) => toPersonLines(name),
    icon: 'account',
    itemIcon: 'account-outline',
    color: '#FF9800',
    backgroundColor: '#FFE0B2',
  },
  units: {
    title: 'Pilih Alat Berat',
    noun: 'unit',
    icon: 'truck',
    itemIcon: 'truck-outline',
    color: '#4CAF50',
    backgroundColor: '#C8E6C9',
  },
};

export type ListFieldProps = Pick<Field, 'label' | 'containerStyle'> & {
  list: List;
  /** Until it has arrived, there is nothing to choose. */
  form: Omit<Field['options'], 'data'> & { data?: IncidentForm };
  value: string;
  onChange: (name: string) => void;
};

/** One name from a list of the site. */
export const ListField = ({ list, form, value: name, onChange, ...field }: ListFieldProps) => (
  <OptionField
    {...field}
    {...looks[list]}
    value={{ name }}
    onChange={({ name }) => onChange(name)}
    options={{ ...form, data: form.data?.[list] }}
  />
);
