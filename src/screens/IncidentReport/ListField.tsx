import { type ComponentProps, useState } from 'react';
import { ChoiceField, type GlyphName, ListSelectionSheet } from '@/components/kit';
import type { IncidentForm } from '@/services/incident';
import { matchesOption, type ServerOption } from '@/utils/serverOption';
import { toPersonLines } from './report';

type List = 'jenisKejadian' | 'lokasi' | 'korban' | 'units';

type Look = {
  title: string;
  /** What is counted, and what is looked for if that is called otherwise. */
  noun: string;
  sought?: string;
  icon: GlyphName;
  itemIcon: GlyphName;
  color: string;
  backgroundColor: string;
};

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
    icon: 'map-marker',
    itemIcon: 'map-marker-outline',
    color: '#2196F3',
    backgroundColor: '#BBDEFB',
  },
  korban: {
    title: 'Pilih Pelaku / Korban',
    noun: 'orang',
    sought: 'nama',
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

/** Nobody knows a location by its number, which would only bring up wrong ones. */
const matchesName = ({ name }: ServerOption, search: string) => name.toLowerCase().includes(search.toLowerCase());

export type ListFieldProps = Omit<ComponentProps<typeof ChoiceField>, 'onPress'> & {
  list: List;
  /** Until it has arrived, there is nothing to choose. */
  form?: IncidentForm;
  onChange: (name: string) => void;
};

/** One name from a list of the site. */
export function ListField({ list, form, onChange, ...field }: ListFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const { title, noun, sought = noun, icon, itemIcon, color, backgroundColor } = looks[list];
  return (
    <>
      <ChoiceField {...field} onPress={() => setIsOpen(true)} />
      <ListSelectionSheet
        visible={isOpen}
        onClose={close}
        data={form?.[list] ?? []}
        onSelect={({ name }) => {
          onChange(name);
          close();
        }}
        title={title}
        subtitle={(count) => `${count} ${noun} tersedia`}
        renderItem={({ name }) => (list === 'korban' ? toPersonLines(name) : { primary: name })}
        searchPlaceholder={`Cari ${sought}...`}
        searchFilter={list === 'lokasi' ? matchesName : matchesOption}
        headerIcon={icon}
        headerIconColor={color}
        headerIconBackgroundColor={backgroundColor}
        itemIcon={itemIcon}
        itemIconColor={color}
        itemIconBackgroundColor={backgroundColor}
      />
    </>
  );
}
