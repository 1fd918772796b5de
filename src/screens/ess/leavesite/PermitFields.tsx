/*
 * Shows the fields of a permit request and reports each change through `onEnter`; the entries
 * themselves are kept by the caller. `countDays` must accept the number of days for the chosen
 * kind before the two dates appear. The departure is picked, while the return can't be entered and
 * is reckoned from it.
 */
import { PickerBox, TypedField, ValueBox } from '@/components/kit';
import { dateTimePicker } from '@/platform/dateTimePicker';
import type { PermitKind } from '@/services/ess/permits';
import { formatDate, toDay } from '@/utils/date';
import { FormatDate } from '@/utils/FormatDate';
import { countDays, departureOn, type PermitEntries, returnFrom } from './permit';

type Props = { formOptions: PermitKind[]; entries: PermitEntries; onEnter: (change: PermitEntries) => void };

/** The dates come with a number of days that the kind grants. Today is no more than their hint until a day is picked. */
export function PermitFields({ formOptions, entries, onEnter }: Props) {
  const { kind, jml_hari, awalIzin, catatan } = entries;
  // With a kind of 3 days, "3" shows the dates and "4" hides them. A departure that was picked
  // before stays in `entries` meanwhile, and is there again once the number fits.
  const days = countDays(entries);
  const today = formatDate(new Date());

  const tglAwalIzinConfirm = (picked: Date) => onEnter({ awalIzin: departureOn(picked) });
  async function showTglAwalIzin() {
    // The picker opens at the departure picked before, or else at today.
    const picked = await dateTimePicker.pick({ mode: 'date', value: awalIzin ? toDay(awalIzin) : new Date() });
    // Without a date the earlier departure stays as it was.
    if (picked) tglAwalIzinConfirm(picked);
  }

  return (
    <>
      <PickerBox
        label="Jenis Keperluan Izin "
        options={formOptions}
        value={kind}
        onChoose={(kind) => onEnter({ kind })}
      />
      <ValueBox label="Batas izin" value={`${kind?.durasi ?? 0} hari`} />
      <TypedField
        label="Jumlah hari"
        placeholder="Jumlah hari izin"
        keyboardType="numeric"
        value={jml_hari}
        onChangeText={(jml_hari) => onEnter({ jml_hari })}
      />
      {days !== undefined && (
        <>
          <ValueBox
            label="Berangkat"
            placeholder={`Berangkat: ${today}`}
            icon="calendar"
            value={FormatDate.textDate(awalIzin)}
            onPress={showTglAwalIzin}
          />
          <ValueBox
            label="Kembali Bekerja"
            placeholder={`Kembali Bekerja: ${today}`}
            icon="calendar"
            value={awalIzin && FormatDate.textDate(returnFrom(awalIzin, days))}
          />
        </>
      )}
      <TypedField
        label="Catatan"
        multiline
        numberOfLines={3}
        value={catatan}
        onChangeText={(catatan) => onEnter({ catatan })}
      />
    </>
  );
}
