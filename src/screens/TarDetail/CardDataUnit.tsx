/*
 * Lists the unit and its problem in two panels beneath a coloured band with the report number. The
 * number comes in as `no`, apart from tarDetail, so the band can be filled while the report is
 * still loading. Until then the rows stand with their labels, as the values are read through an
 * optional unit.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, Text } from '@/components/kit';
import { TextInfoRow } from '@/screens/TarCreate/TextInfoRow';
import type { TarReportDetail } from '@/services/fin/technicalReports';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { formatDateToIndoStyle, withUnit } from './values';

type Props = { tarDetail?: TarReportDetail; no: string };

/** The unit that has broken down, under the number of its report. */
export function CardDataUnit({ tarDetail, no }: Props) {
  // Undefined until the report has come. The mechanic and his NRP then show a dash, the meters
  // pass through withUnit as undefined, and the date becomes "". Once it is there, an hourMeter of
  // "875" reads "875 H".
  const unit = tarDetail?.dataUnit;
  return (
    <Card style={styles.card}>
      <Text role="heading" aria-level={2} style={styles.number}>
        {no}
      </Text>
      <Panel title="Data Unit">
        <TextInfoRow label="ID Breakdown" value={unit?.idBreakdown} />
        <TextInfoRow label="Code Unit" value={unit?.codeNumber} />
        <TextInfoRow label="Model Unit" value={unit?.modelUnit} />
        <TextInfoRow label="SN Unit" value={unit?.snUnit} />
        <TextInfoRow label="Product Unit" value={unit?.brand} />
        <TextInfoRow label="Engine Model" value={unit?.engType} />
        <TextInfoRow label="SN Engine" value={unit?.engSn} />
        <TextInfoRow label="Hour Meter" value={withUnit(unit?.hourMeter, 'H')} />
        <TextInfoRow label="ODO Meter" value={withUnit(unit?.odoMeter, 'KM')} />
        <TextInfoRow label="Mechanic" value={unit?.mechanic || '-'} />
        <TextInfoRow label="NRP Mechanic" value={unit?.nrp || '-'} />
        <TextInfoRow label="Date" value={formatDateToIndoStyle(unit?.date)} />
      </Panel>
      <Panel title="Problem Information">
        <TextInfoRow label="Status" value={unit?.problemStatus} />
        <TextInfoRow label="Component" value={unit?.problemComponent} />
        <TextInfoRow label="Sub Component" value={unit?.problemSubComponent} />
      </Panel>
    </Card>
  );
}

/**
 * The heading is of level 3, under the report number at level 2, so that screen readers hear the
 * panels as parts of this report.
 */
const Panel = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.panel}>
    <Text role="heading" aria-level={3} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * The margin of -12 on the number undoes the card's padding of 12, which lets the band reach the
 * card's edges. Change the two together.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 12 },
  number: {
    margin: -12,
    marginBottom: 0,
    padding: 12,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    fontSize: 16,
    fontWeight: '700',
    textAlign: 'center',
    color: colors.white,
    backgroundColor: '#1D6FD8',
  },
  panel: { gap: 10, padding: 12, borderRadius: 12, backgroundColor: greys.page },
  title: { fontSize: 15, fontWeight: '700', color: greys.title },
});
