import { StyleSheet, View } from 'react-native';
import { Card, DateField, SectionHeader, SegmentedControl, TextInput } from '@/components/kit';
import type { LeaveForm } from '@/services/ess/leave';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { isPastDate } from '@/utils/attendanceTime';
import { _getTanggal } from '@/utils/date';
import { FormatDate } from '@/utils/FormatDate';
import type { LeaveEntries } from './leaveApplication';
import { validateJumlahHariCuti } from './leaveDays';

type Props = { form: LeaveForm; entries: LeaveEntries; onEnter: (change: Partial<LeaveEntries>) => void };

const kinds = [
  ['lapangan', 'Lapangan'],
  ['tahunan', 'Tahunan'],
  ['besar', 'Besar'],
] as const;

const today = () => _getTanggal(new Date());

export const DayFields = ({ form, entries, onEnter }: Props) => (
  <View>
    <SectionHeader title="JUMLAH HARI" />
    <Card>
      <DateField
        label="Tanggal Awal Cuti"
        value={entries.awalCuti}
        onChange={(day) => onEnter({ awalCuti: isPastDate(day) ? today() : day })}
        format={FormatDate.textDate}
      />
      <View style={styles.counts}>
        {kinds.map(([kind, label]) => (
          <TextInput
            key={kind}
            label={label}
            value={entries.jumlahHari[kind]}
            onChangeText={(count) => onEnter({ jumlahHari: { ...entries.jumlahHari, [kind]: count } })}
            keyboardType="numeric"
            error={validateJumlahHariCuti(kind, entries.jumlahHari, form.saldo, form.max_cuti)}
            errorMessage="Tidak valid!"
            maxFontSizeMultiplier={columnFontLimit}
            containerStyle={styles.count}
          />
        ))}
      </View>
    </Card>
  </View>
);

export const OtherFields = ({ entries, onEnter }: Omit<Props, 'form'>) => (
  <View>
    <SectionHeader title="INFORMASI LAINNYA" />
    <Card>
      <TextInput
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

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', gap: 12 },
  count: { flex: 1 },
});
