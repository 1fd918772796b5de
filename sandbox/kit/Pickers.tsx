/*
 * Tries the three picker fields with short, long, loading and missing options. The page holds the
 * choices and passes them back as values, so a field shows a choice only once its handler has
 * stored it. The unit settings are shared by one field of each kind, and choosing in one of them
 * therefore changes all three.
 */
import { useState } from 'react';
import { InputBox, InputOption } from '@/components/kit';
import type { PickerOption } from '@/components/kit/pickers/pickerOption';
import { FillForm } from '@/components/older/FillForm';
import { Example, Examples } from './Example';
import { tell } from './tell';

/**
 * Makes a list long enough to try searching and scrolling. The id equals the position, which lets
 * a chosen number look up its unit directly: 4 gives code U4 and, as 4 % 3 is 1, the name "Dump
 * Truck HD 5".
 */
const units = Array.from({ length: 2000 }, (_, id) => ({
  id,
  code: `U${id}`,
  name: `${['Excavator PC', 'Dump Truck HD', 'Dozer D'][id % 3]} ${id + 1}`,
}));
/**
 * Choices have a short value apart from their name, and differ in whether they carry an icon or a
 * description.
 */
const hazards: PickerOption[] = [
  { name: 'High', value: 'H', mcIcon: 'circle-slice-8' },
  { name: 'Medium', value: 'M', mcIcon: 'circle-slice-4', description: 'Diperbaiki dalam 24 jam' },
  { name: 'Low', value: 'L' },
];
/**
 * These have no value field, and the last has no name either, so looking up the name at position 2
 * gives undefined.
 */
const states: PickerOption[] = [{ name: 'Open' }, { name: 'Close' }, { description: 'Tanpa nama' }];

export function Pickers() {
  // Undefined means no choice. Position 0 is a real unit, so the check below compares with
  // undefined and does not test for truth.
  const [unitId, setUnitId] = useState<number>();
  const [hazard, setHazard] = useState('');
  const [state, setState] = useState('');
  // Kept as a position, not a name: 0 stands for "Open" and must not be taken for an empty choice.
  const [position, setPosition] = useState<number>();
  // The value is false until a unit is chosen and its name afterwards. With "as const" the flags
  // keep the literal type true; without it they would widen to boolean.
  const unit = {
    label: 'Code Number',
    value: unitId !== undefined && units[unitId]?.name,
    optionData: units,
    useIndexReturn: true,
    isSearchable: true,
    onOptionChoose: (id: number) => {
      tell('unit', id);
      setUnitId(id);
    },
  } as const;
  return (
    <Examples title="Pickers">
      <Example title="InputBox">
        <InputBox {...unit} hasHelper={false} style={{ height: 45, backgroundColor: '#f3f4f6' }} />
        <InputBox label="Status" value={state} optionData={states} onOptionChoose={setState} isError={!state} />
        <InputBox
          label="Lokasi"
          value="Jalan angkut utara, simpang tiga disposal barat"
          onOptionChoose={() => tell('never')}
          hasHelper={false}
        />
        <InputBox label="Pengawas" isLoading isSearchable onOptionChoose={() => tell('never')} />
      </Example>
      <Example title="InputOption">
        <InputOption label="Kode Bahaya" value={hazard} optionData={hazards} onOptionChoose={setHazard} />
        <InputOption
          label="Reason"
          value={position !== undefined && states[position]?.name}
          optionData={states}
          useIndexReturn
          onOptionChoose={(chosen) => {
            // Told before it is stored, so the message shows the raw number the field returned.
            tell('reason', chosen);
            setPosition(chosen);
          }}
        />
        <InputOption {...unit} />
        <InputOption label="PIC" isLoading onOptionChoose={() => tell('never')} />
      </Example>
      <Example title="FillForm">
        <FillForm label="Shift" value="" onOptionChoose={() => tell('never')} style={{ backgroundColor: '#0a3d62' }} />
        <FillForm {...unit} style={{ backgroundColor: '#7ed6df' }} />
      </Example>
    </Examples>
  );
}
