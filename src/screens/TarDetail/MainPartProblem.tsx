/*
 * Gives each failed part a card of its own, in the order of the report. The optional chaining
 * covers the whole chain, so without a report map isn't called and the section title stands alone.
 * The cards are numbered by place and not by any field of the part: place 0 reads "Problem 1".
 */
import { StyleSheet, View } from 'react-native';
import { Card, SectionHeader, Text } from '@/components/kit';
import { TextInfoRow } from '@/screens/TarCreate/TextInfoRow';
import type { TarReportDetail } from '@/services/fin/technicalReports';
import { greys } from '@/theme/greys';

/** The parts that have failed, and how. */
export const MainPartProblem = ({ tarDetail }: { tarDetail?: TarReportDetail }) => (
  <View>
    <SectionHeader title="MAIN PART PROBLEM" />
    <View style={styles.parts}>
      {tarDetail?.mainParts.map(({ partName, partNumber, qty, remarkProblem }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <Card key={place} style={styles.part}>
          <Text role="heading" aria-level={3} style={styles.title}>
            Problem {place + 1}
          </Text>
          <TextInfoRow label="Part Name" value={partName} />
          <TextInfoRow label="Part Number" value={partNumber} />
          <TextInfoRow label="Qty" value={qty} />
          <View>
            <Text style={[styles.remark, styles.caption]}>Remark Problem</Text>
            <Text style={styles.remark}>{remarkProblem}</Text>
          </View>
        </Card>
      ))}
    </View>
  </View>
);

/**
 * The caption follows the remark in the style array, so it changes just the colour and keeps the
 * size and the centring.
 */
const styles = StyleSheet.create({
  parts: { gap: 12 },
  part: { gap: 10 },
  title: { fontSize: 15, fontWeight: '700', color: greys.title },
  remark: { fontSize: 14, textAlign: 'center', color: greys.title },
  caption: { color: greys.label },
});
