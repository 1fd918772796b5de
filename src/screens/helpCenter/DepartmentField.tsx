/*
 * Lets the user choose the department a problem goes to, through a field that opens a searchable
 * sheet. The departments load for the signed-in employee's number and again when it changes. The
 * choice itself belongs to the parent, which gets it through onChange and passes it back as value.
 */
import { useState } from 'react';
import { ChoiceField, ListSelectionSheet, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { helpDeskRoot } from '@/context/helpDeskRoot';
import { alert } from '@/platform/alerts';
import { fetchHelpdeskDepartments, type HelpdeskDepartment } from '@/services/helpCenter/tickets';
import { reasonText } from '@/utils/failure';

const toText = ({ name, costCenterCode }: HelpdeskDepartment) => ({ primary: name, secondary: costCenterCode });

/**
 * Finds a department by part of its id or name, whatever the case. The cost centre code is shown
 * in the list but not searched.
 */
const matches = ({ id, name }: HelpdeskDepartment, search: string) =>
  [id, name].some((text) => text.toLowerCase().includes(search.toLowerCase()));

/**
 * Without an employee number there is nothing to ask for, so the list is empty and no request goes
 * out.
 */
const fetchDepartments = async (nrp: string) => (nrp ? fetchHelpdeskDepartments(helpDeskRoot(), nrp) : []);

const tellFailure = (failure: unknown) =>
  alert('Gagal memuat departemen', reasonText(failure, 'Terjadi kesalahan saat memuat data departemen.'));

type Props = { value?: HelpdeskDepartment; onChange: (department: HelpdeskDepartment) => void };

/** Who is to solve the problem. */
export function DepartmentField({ value, onChange }: Props) {
  const nrp = useApp((app) => app.userData.nrp);
  // The empty default keeps the sheet supplied with a list before the first load ends or when it
  // fails.
  const { data = [], isLoading } = useLoad(() => fetchDepartments(nrp), [nrp], { onFailure: tellFailure });
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ChoiceField
        label="Departemen"
        value={value?.name ?? ''}
        placeholder={isLoading ? 'Memuat departemen...' : 'Pilih departemen'}
        disabled={isLoading}
        onPress={() => setIsOpen(true)}
      />
      <ListSelectionSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        data={data}
        onSelect={(department) => {
          onChange(department);
          setIsOpen(false);
        }}
        title="Pilih Departemen"
        subtitle={value ? `Terpilih: ${value.name}` : 'Pilih satu departemen'}
        renderItem={toText}
        searchPlaceholder="Cari departemen..."
        searchFilter={matches}
        headerIcon="domain"
        itemIcon="office-building-outline"
      />
    </>
  );
}
