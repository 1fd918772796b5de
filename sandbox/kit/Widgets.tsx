/*
 * Gathers the smaller widgets of the app on one page, from text and buttons to fields, pickers and
 * cards. Most of them get fixed values. The plate number and the two dates of the period live in
 * state here, because their widgets hand changes back and expect the new value as a prop. Presses
 * are mostly reported through tell, so a widget can be tried without the page it would normally
 * serve.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ImageMenuItem } from '@/components/ImageMenuItem';
import {
  Divider,
  FabButton,
  Icon,
  ListItem,
  PeriodRow,
  Spacer,
  StyledButton,
  SvgPlus,
  TextButton,
  Typography,
} from '@/components/kit';
import { TimePicker } from '@/components/older/TimePicker';
import { TextField } from '@/components/TextField';
import { dateTimePicker } from '@/platform/dateTimePicker';
import { Star } from '@/screens/ess/sf/Star';
import { KpiChartSummary } from '@/screens/older/ess/KpiChartSummary';
import { LeaveHistoryCard } from '@/screens/older/ess/LeaveHistoryCard';
import { colors } from '@/theme/colors';
import { convertToSimpleDate, getWaktu } from '@/utils/date';
import { Example, Examples } from './Example';
import { tell } from './tell';

/**
 * The const assertion keeps 'row' and 'wrap' as literal types. Widened to string, they would no
 * longer fit the style prop of View.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } as const;

/** Yesterday, today or tomorrow. */
async function pickDay() {
  // One instant serves as the value and as the base of both limits, so the value always lies
  // between them.
  const value = new Date();
  // A day in milliseconds, 86,400,000, the unit in which getTime counts.
  const day = 24 * 60 * 60 * 1000;
  // The limits keep the time of day: opened on 7 March at 10:00, the picker gets 6 March 10:00 and
  // 8 March 10:00, as long as the clocks don't change in between.
  const minimumDate = new Date(value.getTime() - day);
  const maximumDate = new Date(value.getTime() + day);
  // Waits until the picker is done. A result without a date counts as dismissed and is reported as
  // such, so the formatters below run only on a real date.
  const picked = await dateTimePicker.pick({ mode: 'date', value, minimumDate, maximumDate });
  tell(picked ? `${convertToSimpleDate(picked)} ${getWaktu(picked)}` : 'dismissed');
}

/**
 * What both goals share. The actual figure is text while plan and achievement are numbers, so the
 * chart summary meets both kinds.
 */
const goal = { plan: 1234.5, actual: '1301.25', achievement: 105.4, bobot: 0.125, bintang: 4 };
/**
 * The spread comes first so that the fields after it win. The second goal thereby loses its actual
 * figure, achievement and bintang to null but keeps plan and bobot: a goal that has a target and
 * no result yet.
 */
const goals = [
  { ...goal, code: 'KPI-2026-0100003', goalName: 'Penutupan temuan hazard' },
  { ...goal, code: 'KPI-2026-0100012', goalName: 'Jam pelatihan', actual: null, achievement: null, bintang: null },
];

export function Widgets() {
  // Feeds both the field and its error text. The error shows only for a plate that has text but no
  // digit: "KT" brings it up, "KT 1" clears it, and an empty field shows none.
  const [plate, setPlate] = useState('');
  // Dates are held as year-month-day text. The setters go to PeriodRow directly, so whatever it
  // confirms is stored unchanged and comes back to it as the next beginDate or endDate.
  const [beginDate, setBeginDate] = useState('2026-01-01');
  const [endDate, setEndDate] = useState('2026-03-01');
  // The loading and the disabled button have handlers on purpose: "onPress while loading" or
  // "never" on the screen would show that a press got through. Reload reports the period now in
  // state, at first "2026-01-01 2026-03-01". The hazardless looking negative margin around
  // PeriodRow lets it reach 16 beyond the example's content on both sides.
  return (
    <Examples title="Widgets">
      <Example title="Typography, Spacer">
        <Typography text="Perjalanan dinas" fontSize={18} fontFamily="Poppins-SemiBold" color="azureBlue" />
        <Typography text={1250} />
        <Typography text="Sudah Punya Akun?" extendStyle={{ color: '#c36b19', textDecorationLine: 'underline' }} />
        <Spacer width={90} height={12} backgroundColor={colors.cloud} marginLeft={16} />
      </Example>
      <Example title="ListItem, Divider">
        <ListItem
          title="DT-4512"
          description="02 Mar 2026 05:12"
          left={<Icon name="dump-truck" size={28} />}
          right={<Icon name="chevron-right" />}
          onPress={() => tell('onPress DT-4512')}
        />
        <Divider />
        <ListItem title="Site Tambang Sentosa Kalimantan Timur, kantor lapangan" styleTitle={{ fontWeight: 'bold' }} />
      </Example>
      <Example title="LeaveHistoryCard">
        <LeaveHistoryCard
          item={{ id: '2603', tanggal_berangkat: '2025-12-24', tanggal_kembali: '2026-01-06', status: 'Confirmed' }}
          onPress={() => tell('onPress 2603')}
        />
      </Example>
      <Example title="StyledButton">
        <StyledButton
          style={{ borderRadius: 22, backgroundColor: colors.goldenTangerine }}
          onPress={() => tell('REGISTER')}
        >
          <Typography text="REGISTER" color="white" fontFamily="Poppins-Bold" />
        </StyledButton>
        <StyledButton loading style={{ backgroundColor: colors.cloud }} onPress={() => tell('onPress while loading')} />
      </Example>
      <Example title="Button">
        <View style={row}>
          <TextButton title="Tambah" size="small" borderRadius="small" onPress={() => tell('onPress Tambah')} />
          <TextButton title="Hapus" style={{ backgroundColor: 'red' }} />
          <TextButton title="Batal" type="secondary" borderRadius="large" />
          <TextButton title="Lanjutkan" size="large" borderRadius="circle" />
          <TextButton title="Simpan" disabled style={{ backgroundColor: 'red' }} onPress={() => tell('never')} />
        </View>
      </Example>
      <Example title="ImageMenuItem">
        <View style={row}>
          {['Formulir P2H', 'Couching & Counseling', 'Peraturan Perusahaan'].map((label) => (
            <ImageMenuItem
              key={label}
              label={label}
              image={require('@/assets/image/logo.png')}
              onPress={() => tell(label)}
            />
          ))}
        </View>
      </Example>
      <Example title="TextField">
        <TextField
          label="Nomor polisi"
          value={plate}
          placeholder="KT 1234 AB"
          onChangeText={setPlate}
          errorText={plate && !/\d/.test(plate) ? 'Nomor belum lengkap' : ''}
        />
        <TextField
          label="Tanggal"
          value="07 Mar 2026"
          icon="calendar"
          readOnly
          onPress={() => tell('onPress Tanggal')}
        />
        <TextField label="Catatan" value={'Ban depan kiri\ndiganti'} multiline />
      </Example>
      <Example title="TimePicker">
        <TimePicker width={120} />
        <TextButton title="Pilih hari" onPress={pickDay} />
      </Example>
      <Example title="PeriodRow">
        <View style={{ marginHorizontal: -16 }}>
          <PeriodRow
            beginDate={beginDate}
            endDate={endDate}
            beginDateConfirm={setBeginDate}
            endDateConfirm={setEndDate}
            label="Reload"
            onPress={() => tell(beginDate, endDate)}
          />
        </View>
      </Example>
      <Example title="Star, KpiChartSummary">
        <Star allRating={3.4} />
        <KpiChartSummary data={goals} />
      </Example>
      <Example title="FabButton, SvgPlus">
        <View style={{ height: 90, backgroundColor: colors.softBlack }}>
          <SvgPlus />
          <FabButton aria-label="Tambah laporan" onPress={() => tell('onPress FabButton')}>
            <Icon name="plus" size={28} color="#fff" />
          </FabButton>
        </View>
      </Example>
    </Examples>
  );
}
