/*
 * Shows the details of the chosen unit and its broken parts, and takes the hour meter, the
 * odometer and the date for the report. The entries belong to the parent: each change goes up
 * through setUnitInput and comes back in unitInput. The buttons appear once both readings are
 * filled in and isChosen holds. Going on first has the hour meter checked, and a refusal is shown
 * as an alert in place of the next step.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Card, Icon, Text, TextInput, useIsTextLarge } from '@/components/kit';
import { alert } from '@/platform/alerts';
import { dateTimePicker } from '@/platform/dateTimePicker';
import type { DataUnitDetail } from '@/services/fin/technicalReports';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { formatDate } from '@/utils/date';
import { sanitizeHm } from '@/utils/sanitizeHm';
import { StepButtons } from './StepButtons';
import { TextInfoRow } from './TextInfoRow';
import { refuseHourMeter, type TarUnitInput } from './unitInput';

type Props = {
  detailDataUnit: DataUnitDetail;
  unitInput: TarUnitInput;
  /**
   * The field decides the type of the value: 'date' takes a Date, 'hourMeter' a string.
   */
  setUnitInput: <Field extends keyof TarUnitInput>(field: Field, value: TarUnitInput[Field]) => void;
  /**
   * This card can only lead forward, hence the literal 2. The parent's setter, which also takes 1,
   * fits.
   */
  handleSetView: (step: 2) => void;
  /** Drops the chosen breakdown. */
  onCancel: () => void;
  /** Otherwise another breakdown has been chosen by now, and only its own unit may go on. */
  isChosen: boolean;
};

/** The unit that has broken down, and what the user says of it. */
export function CardDataUnit({ detailDataUnit, unitInput, setUnitInput, handleSetView, onCancel, isChosen }: Props) {
  // With large texts the date gets no columnFontLimit and may grow further.
  const isTextLarge = useIsTextLarge();
  const { hourMeter, odoMeter, date } = unitInput;

  // The picker opens at the present date. If it returns nothing, that date stays.
  async function pickDate() {
    const picked = await dateTimePicker.pick({ mode: 'date', value: date });
    if (picked) setUnitInput('date', picked);
  }
  // Runs when the button is pressed and not while typing, so a half-typed number raises no alert.
  // Only the hour meter is checked here: for the odometer it is enough not to be empty.
  function goOn() {
    // The reading is judged together with the unit's details. Any text that comes back is the
    // reason to stay, and an empty result lets the user go on.
    const refusal = refuseHourMeter(hourMeter, detailDataUnit);
    if (refusal) alert(refusal);
    else handleSetView(2);
  }

  return (
    <Card style={styles.card}>
      <Text role="heading" style={styles.band}>
        Data Unit
      </Text>
      <TextInfoRow label="Unit Breakdown" value={detailDataUnit.cn} />
      <TextInfoRow label="Model unit" value={detailDataUnit.model} />
      <TextInfoRow label="SN Unit" value={detailDataUnit.sn} />
      <TextInfoRow label="Product Unit" value={detailDataUnit.brand} />
      <TextInfoRow label="Engine Model" value={detailDataUnit.eng_type} />
      <TextInfoRow label="SN Engine" value={detailDataUnit.eng_sn} />
      <TextInfoRow label="HM Breakdown" value={detailDataUnit.hm_bd} />
      <Reading
        label="Hour Meter"
        unit="H"
        value={hourMeter}
        onChangeText={(text) => setUnitInput('hourMeter', sanitizeHm(text))}
      />
      <Reading label="ODO Meter" unit="KM" value={odoMeter} onChangeText={(text) => setUnitInput('odoMeter', text)} />
      <TextInfoRow
        label="Date"
        value={
          <Pressable
            role="button"
            aria-label={`Date, ${formatDay(date)}`}
            onPress={pickDate}
            style={({ pressed }) => [styles.date, pressed && styles.pressed]}
          >
            <Text maxFontSizeMultiplier={isTextLarge ? undefined : columnFontLimit} style={styles.day}>
              {formatDay(date)}
            </Text>
            <Icon name="calendar" size={20} color={greys.muted} />
          </Pressable>
        }
      />
      <Text role="heading" style={styles.title}>
        Problem
      </Text>
      <View style={styles.problem}>
        <TextInfoRow label="Status" value={detailDataUnit.bd_category} />
      </View>
      {detailDataUnit.bd_parts.map(({ part, partProblem }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <View key={place} style={styles.problem}>
          <Text style={styles.component}>{place + 1} Component</Text>
          <TextInfoRow label="Part" value={part} />
          <TextInfoRow label="Problem" value={partProblem} />
        </View>
      ))}
      {isChosen && hourMeter !== '' && odoMeter !== '' && (
        <StepButtons title="Lanjutkan" onPress={goOn} onCancel={onCancel} />
      )}
    </Card>
  );
}

/**
 * Both readings are strings, so that an empty field can be told from a zero.
 */
type ReadingProps = { label: string; unit: string; value: string; onChangeText: (text: string) => void };

/**
 * Takes out label and unit and passes the rest, value and onChangeText, to the input. The label is
 * used twice, since the input needs a name of its own for screen readers. The "0" is only a
 * placeholder: an untouched field is still '' and keeps the buttons away.
 */
const Reading = ({ label, unit, ...entry }: ReadingProps) => (
  <TextInfoRow
    label={label}
    value={
      <TextInput
        {...entry}
        aria-label={label}
        placeholder="0"
        keyboardType="numeric"
        selectTextOnFocus
        suffix={<Text style={styles.tag}>{unit}</Text>}
      />
    }
  />
);

/** 07/Mar/2025 */
const formatDay = (date: Date) => formatDate(date).replaceAll(' ', '/');

/**
 * The negative margins pull the band out over the card's inner spacing, and the card's hidden
 * overflow cuts off what would stick out.
 */
const styles = StyleSheet.create({
  card: { gap: 12, overflow: 'hidden' },
  band: {
    marginTop: -16,
    marginHorizontal: -16,
    marginBottom: 4,
    paddingVertical: 10,
    fontSize: 16,
    fontWeight: '700',
    textAlign: 'center',
    color: '#FFFFFF',
    backgroundColor: '#1D6FD8',
  },
  tag: { fontSize: 13, color: greys.label },
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 12,
  },
  pressed: { opacity: 0.6 },
  day: { flexShrink: 1, fontSize: 15, color: greys.title },
  title: { marginTop: 8, fontSize: 16, fontWeight: '700', color: greys.title },
  problem: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: greys.page },
  component: { fontSize: 14, fontWeight: '600', color: greys.title },
});
