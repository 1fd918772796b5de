/*
 * Sets the answers of the group leader and the section head one above the other in a single card.
 * The approvals are read with optional chaining, so the card already stands before the report has
 * come and fills in once tarDetail arrives.
 */
import { StyleSheet, View } from 'react-native';
import { Card, SectionHeader, Text } from '@/components/kit';
import type { TarReportDetail } from '@/services/fin/technicalReports';
import { greys } from '@/theme/greys';

/** What the two approvers have said, in the service's own words. */
export function ApprovalStatus({ tarDetail }: { tarDetail?: TarReportDetail }) {
  const approvals = tarDetail?.approvals;
  return (
    <View>
      <SectionHeader title="APPROVAL STATUS" />
      <Card>
        <Approver title="Group Leader" answer={approvals?.approvedByGl} name={approvals?.nameGl} />
        <Approver title="Section Head" answer={approvals?.approvedBySh} name={approvals?.nameSh} />
      </Card>
    </View>
  );
}

/**
 * The fallback is `||` and not `??`, so an empty answer or name shows the dash just as an absent
 * one does.
 */
const Approver = ({ title, answer, name }: { title: string; answer?: string; name?: string }) => (
  <View style={styles.approver}>
    <View style={styles.line}>
      <Text style={[styles.text, styles.title]}>{title}</Text>
      <Text style={[styles.text, styles.value]}>{answer || '-'}</Text>
    </View>
    <View style={styles.line}>
      <Text style={styles.text}>Approved by</Text>
      <Text style={[styles.text, styles.value]}>{name || '-'}</Text>
    </View>
  </View>
);

/**
 * A long value wraps onto a row of its own, and its auto margin still holds it to the right.
 */
const styles = StyleSheet.create({
  approver: { gap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  text: { fontSize: 14, color: greys.label },
  title: { fontWeight: '700' },
  value: { flexShrink: 1, marginLeft: 'auto', textAlign: 'right' },
});
