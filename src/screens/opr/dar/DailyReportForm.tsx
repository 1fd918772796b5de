/*
 * Draws a worker's daily activity form and passes the entries to useReport, which keeps the
 * values, provides the options and sends the report. shownFields decides from the entries so far
 * which of the dependent fields appear. Options come from three loads: form for the general lists,
 * breakdowns for the IDs, and detail for supervisors, activities and statuses. The component has
 * no state of its own, so a field changes on screen once the hook has taken the entry over.
 */
import { StyleSheet, View } from 'react-native';
import {
  BackArrowPage,
  BorderLabel,
  MeterField,
  PickerBox,
  SendBar,
  Text,
  TextInput,
  ValueBox,
} from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { MOST, shownFields } from './dailyReport';
import { useReport } from './useReport';

/**
 * Handed on to shownFields, the one place where it has an effect. It is false unless the caller
 * sets it.
 */
type Props = { isEager?: boolean };

export function DailyReportForm({ isEager = false }: Props) {
  const { navigate } = useStack();
  const { nama, posisi } = useApp((app) => app.userData);
  // Two general ways lead back into the hook: enter takes fields of the report itself, such as
  // section or damage, and pick takes what hangs on the breakdown, namely supervisor, activity and
  // status. The jenisWo, the date, the breakdown and the times go through handlers of their own.
  const { form, entries, enter, breakdowns, detail, pick, ...report } = useReport();
  const { jenisWo, section, day, timeStart, timeStop, component, damage, hmBdStop, keterangan } = entries;
  // The breakdown is kept within the day, so without a day there is none. The empty object lets
  // the fields below read undefined then.
  const { breakdown } = day ?? {};
  // Undefined as long as no details are there, hence the ?. wherever it is read.
  const known = detail.data;
  // Worked out anew at each render, so a changed entry can show or hide fields at once.
  const shown = shownFields(entries, isEager);

  // The foot stays empty until canSend is set. With shown.supervisors the supervisor is picked
  // from a list; otherwise the loaded name is just displayed. An activity whose name has more than
  // 15 characters gets a box of height 72. The RFU reading takes its reach from the breakdown's
  // starting reading and MOST. The labels of that field and of the remarks wait for an entry, as
  // the placeholder names the field until then. The remarks don't depend on shown and are drawn
  // from the start.
  return (
    <BackArrowPage
      title="Daily Activity Form"
      icon="paper-plane"
      color={colors.darkOrange}
      onKeyPress={(home) => navigate(home)}
      isLocked={report.isLocked}
      foot={
        report.canSend && (
          <SendBar
            label="Simpan & Kirim"
            color={colors.darkOrange}
            isSending={report.isSending}
            onPress={report.handleKirim}
          />
        )
      }
    >
      <View style={styles.fields}>
        <View style={styles.worker}>
          <Text style={styles.name}>{nama}</Text>
          <Text style={styles.position}>{posisi}</Text>
        </View>
        <PickerBox
          label="Jenis Wo"
          isLoading={form.isLoading}
          options={form.data?.jenisWo}
          value={jenisWo}
          onChoose={report.chooseJenisWo}
        />
        <PickerBox
          label="Section"
          isLoading={form.isLoading}
          options={form.data?.section}
          value={section}
          onChoose={(section) => enter({ section })}
        />
        {shown.date && (
          <ValueBox
            label="Tanggal Aktivitas / Perbaikan"
            icon="calendar"
            value={day?.date.tanggal}
            onPress={report.chooseDate}
          />
        )}
        {shown.breakdowns && (
          <>
            <PickerBox
              label="ID Breakdown "
              isLoading={breakdowns.isLoading}
              options={breakdowns.data}
              value={breakdown?.option}
              text={({ code }) => String(code)}
              onChoose={report.chooseBreakdown}
            />
            <ValueBox label="Start Downtime Actual Date" value={known?.bd_date} />
            <ValueBox label="RFU Actual Date" value={known?.rfu_date} />
          </>
        )}
        {shown.details &&
          (shown.supervisors ? (
            <PickerBox
              label="Pengawas"
              isLoading={detail.isLoading}
              options={known?.supervisors}
              value={breakdown?.supervisor}
              text={({ name, code }) => `${name}   ${code}`}
              onChoose={(supervisor) => pick({ supervisor })}
            />
          ) : (
            <ValueBox label="Nama Pengawas" value={known?.nama_pengawas} />
          ))}
        {shown.details && (
          <PickerBox
            label="Activity"
            isLoading={detail.isLoading}
            options={known?.activities}
            value={breakdown?.activity}
            onChoose={(activity) => pick({ activity })}
            height={(breakdown?.activity?.name ?? '').length > 15 ? 72 : undefined}
          />
        )}
        {shown.timeStart && (
          <ValueBox
            label="Jam Mulai Aktivitas"
            icon="clock-outline"
            value={timeStart}
            onPress={() => report.chooseTime('timeStart')}
          />
        )}
        {shown.details && (
          <ValueBox
            label="Jam Stop Aktivitas"
            icon="clock-outline"
            value={timeStop}
            onPress={() => report.chooseTime('timeStop')}
          />
        )}
        {shown.repair && (
          <>
            <ValueBox label="Code Number" value={known?.code_unit} />
            <ValueBox label="HM BD Start" placeholder="HM Start BD" value={known?.hm_bd_start} />
            <PickerBox
              label="Component"
              isLoading={form.isLoading}
              options={form.data?.component}
              value={component}
              onChoose={(component) => enter({ component })}
            />
            <PickerBox
              label="Damage"
              isLoading={form.isLoading}
              options={form.data?.damage}
              value={damage}
              onChoose={(damage) => enter({ damage })}
            />
            <MeterField
              reach={{ from: known?.hm_bd_start, most: MOST }}
              label={hmBdStop && 'Hourmeter RFU'}
              placeholder="Hour Meter RFU"
              value={hmBdStop}
              onChangeText={(hmBdStop) => enter({ hmBdStop })}
            />
            <PickerBox
              label="Status Perbaikan"
              isLoading={breakdown && detail.isLoading}
              options={known?.statuses}
              value={breakdown?.status}
              onChoose={(status) => pick({ status })}
            />
          </>
        )}
        <BorderLabel label={keterangan && 'Keterangan'}>
          <TextInput
            placeholder="Keterangan"
            value={keterangan}
            onChangeText={(keterangan) => enter({ keterangan })}
            multiline
            numberOfLines={3}
          />
        </BorderLabel>
      </View>
    </BackArrowPage>
  );
}

/**
 * The fields stay centred and stop growing at a width of 632, so wide screens get margins instead
 * of stretched boxes.
 */
const styles = StyleSheet.create({
  fields: { alignSelf: 'center', gap: 12, width: '100%', maxWidth: 632, paddingHorizontal: 16 },
  worker: { alignItems: 'center', marginVertical: 4 },
  name: { fontSize: 17, fontWeight: '700', textAlign: 'center', color: colors.darkOrange },
  position: { fontSize: 12, textAlign: 'center', color: greys.text },
});
