/*
 * Draws the inputs of the leave application in two cards: first the starting day and the day
 * counts, then contact, family and note. Both components are controlled: they read entries and
 * send changes up through onEnter. Marks for a mistake come from the parent by way of markOf,
 * while each day count is also validated here on every render.
 */
import { StyleSheet, View } from 'react-native';
import { Card, DateField, type Mark, SectionHeader, SegmentedControl, TextInput } from '@/components/kit';
import type { LeaveForm } from '@/services/ess/leave';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { isPastDate } from '@/utils/attendanceTime';
import { _getTanggal } from '@/utils/date';
import { FormatDate } from '@/utils/FormatDate';
import type { LeaveEntries, Mistake } from './leaveApplication';
import { validateJumlahHariCuti } from './leaveDays';

type Props = {
  form: LeaveForm;
  entries: LeaveEntries;
  onEnter: (change: Partial<LeaveEntries>) => void;
  /**
   * undefined means that the entry bears no mark. Spreading it adds no props, so the callers need
   * no check.
   */
  markOf: (entry: Mistake['entry']) => Mark | undefined;
};

/**
 * The first item is at once the key in jumlahHari, the argument of the validation and the name
 * given to markOf. as const keeps these as literal types.
 */
const kinds = [
  ['lapangan', 'Lapangan'],
  ['tahunan', 'Tahunan'],
  ['besar', 'Besar'],
] as const;

/**
 * A function and not a constant, so a form left open past midnight gets the new day.
 */
const today = () => _getTanggal(new Date());

/**
 * A day that isPastDate rejects is stored as today, without an error message.
 */
export function DayFields({ form, entries, onEnter, markOf }: Props) {
  // The counts can be marked as a group, too. The ref then belongs to their row, and the error is
  // shown on each of them.
  const days = markOf('jumlahHari');
  return (
    <View>
      <SectionHeader title="JUMLAH HARI" />
      <Card>
        <DateField
          {...markOf('awalCuti')}
          label="Tanggal Awal Cuti"
          value={entries.awalCuti}
          onChange={(day) => onEnter({ awalCuti: isPastDate(day) ? today() : day })}
          format={FormatDate.textDate}
        />
        <View ref={days?.ref} style={styles.counts}>
          {kinds.map(([kind, label]) => {
            // Each count is judged on its own, so one can say Tidak valid! while its neighbours
            // don't. A mark on the group flags a valid count without that text.
            const isInvalid = validateJumlahHariCuti(kind, entries.jumlahHari, form.saldo, form.max_cuti);
            return (
              <TextInput
                {...markOf(kind)}
                key={kind}
                label={label}
                value={entries.jumlahHari[kind]}
                onChangeText={(count) => onEnter({ jumlahHari: { ...entries.jumlahHari, [kind]: count } })}
                keyboardType="numeric"
                selectTextOnFocus // a 1 typed before the 0 would be 10 days
                error={isInvalid || days?.error}
                errorMessage={isInvalid ? 'Tidak valid!' : undefined}
                maxFontSizeMultiplier={columnFontLimit}
                containerStyle={styles.count}
              />
            );
          })}
        </View>
      </Card>
    </View>
  );
}

/**
 * Position 0 is Membawa Keluarga. Choosing the other option hides the date field and sets tglAwal
 * back to today, so a day picked earlier doesn't stay behind unseen.
 */
export const OtherFields = ({ entries, onEnter, markOf }: Omit<Props, 'form'>) => (
  <View>
    <SectionHeader title="INFORMASI LAINNYA" />
    <Card>
      <TextInput
        {...markOf('email')}
        label="Email"
        placeholder="Isi dengan alamat email yang valid"
        value={entries.email ?? ''}
        onChangeText={(email) => onEnter({ email })}
        keyboardType="email-address"
        autoCapitalize="none"
      />
      <TextInput
        label="Nomor HP"
        placeholder="Nomor HP"
        value={entries.no_hp ?? ''}
        onChangeText={(no_hp) => onEnter({ no_hp })}
        keyboardType="numeric"
      />
      <SegmentedControl
        label="Keluarga"
        options={['Membawa Keluarga', 'Tidak Membawa Keluarga']}
        selectedIndex={entries.isMembawa ? 0 : 1}
        onValueChange={(position) =>
          onEnter(position === 0 ? { isMembawa: true } : { isMembawa: false, tglAwal: today() })
        }
      />
      {entries.isMembawa && (
        <DateField
          label="Tanggal Awal Membawa Keluarga"
          value={entries.tglAwal}
          onChange={(tglAwal) => onEnter({ tglAwal })}
          format={FormatDate.textDate}
        />
      )}
      <TextInput
        label="Catatan"
        value={entries.catatan}
        onChangeText={(catatan) => onEnter({ catatan })}
        multiline
        numberOfLines={4}
      />
    </Card>
  </View>
);

/**
 * flex 1 gives the three counts equal widths.
 */
const styles = StyleSheet.create({
  counts: { flexDirection: 'row', gap: 12 },
  count: { flex: 1 },
});
