/*
 * One row of the breakdown history: the unit and its place, a remark if there is one, and a
 * chevron whose colour depends on the status.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components/kit';
import type { BreakdownRecord } from '@/services/operation/breakdown';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

/**
 * The memo compares the record by reference, so a record changed in place would not be drawn
 * again.
 */
export const BreakdownRow = memo(({ breakdown }: { breakdown: BreakdownRecord }) => {
  const { cn, lokasi, opr_remark, status } = breakdown;
  // The status is compared as text: "0" gives the chevron the text colour, while a number 0 would
  // get the other one.
  return (
    <View style={styles.row}>
      <Icon name="clock-outline" size={24} color={greys.muted} />
      <View style={styles.texts}>
        <Text style={styles.title}>
          {cn} at {lokasi}
        </Text>
        {opr_remark ? <Text style={styles.remark}>{opr_remark}</Text> : null}
      </View>
      <Icon name="chevron-right" size={24} color={status === '0' ? greys.text : greys.mark} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: greys.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
  title: { fontSize: 16, fontWeight: '600', color: greys.title },
  remark: { fontSize: 14, color: greys.text },
});
