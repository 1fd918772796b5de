/*
 * Sums up one report in a card that opens it when pressed. The card is memoized on its two props,
 * so it is drawn again when the report or onOpen is another object, or when the hook for large
 * text says otherwise. The status goes to renderBadgeStatus as it came and to the label in
 * capitals: "Waiting GL" reads "WAITING GL" in #F93232 on #FFF0F0.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Card, Divider, StatusBadge, Text, useIsTextLarge } from '@/components/kit';
import type { TarHistoryItem } from '@/services/fin/technicalReports';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { renderBadgeStatus } from './tar';

/**
 * onOpen is handed the whole report, so that one function can serve the cards of a list.
 */
type Props = { report: TarHistoryItem; onOpen: (report: TarHistoryItem) => void };

/** One of the user's reports, and how far its approval is. */
export const TarCard = memo(({ report, onOpen }: Props) => {
  // Large text puts the unit code under the names. The flex of the names and the width limit of
  // the code serve the row alone, so both are dropped then.
  const isTextLarge = useIsTextLarge();
  return (
    <Pressable role="button" onPress={() => onOpen(report)} style={({ pressed }) => pressed && styles.pressed}>
      <Card style={styles.card}>
        <View style={isTextLarge ? styles.stacked : styles.header}>
          <View style={!isTextLarge && styles.names}>
            <Text style={styles.number}>No : {report.noSurat}</Text>
            <Text style={styles.id}>ID : {report.idBreakdown}</Text>
          </View>
          {report.codeNumber !== '' && (
            <Text style={[styles.unit, !isTextLarge && styles.beside]}>{report.codeNumber}</Text>
          )}
        </View>
        <Divider />
        <View style={styles.values}>
          <Value name="No Unit" value={report.unitNumber} />
          <Value name="Model Unit" value={report.modelUnit} />
        </View>
        <Value name="Status" value={report.statusProblem} isAlarming />
        <View style={styles.foot}>
          <Text style={styles.name}>Approval Status</Text>
          <StatusBadge label={report.status.toUpperCase()} {...renderBadgeStatus(report.status)} style={styles.badge} />
        </View>
      </Card>
    </Pressable>
  );
});

/**
 * Two of these in a row share its width equally, by the flex of their style.
 */
const Value = ({ name, value, isAlarming }: { name: string; value: string; isAlarming?: boolean }) => (
  <View style={styles.value}>
    <Text style={styles.name}>{name}</Text>
    <Text style={[styles.text, isAlarming && styles.alarming]}>{value}</Text>
  </View>
);

/**
 * The unit code doesn't shrink, so its limit of 45% is what keeps a long one from crowding out the
 * number and the ID.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  card: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  stacked: { alignItems: 'flex-start', gap: 8 },
  names: { flex: 1 },
  number: { fontSize: 16, fontWeight: '600', color: greys.title },
  id: { fontSize: 13, color: greys.label },
  unit: {
    flexShrink: 0,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    fontSize: 13,
    fontWeight: '700',
    color: colors.white,
    backgroundColor: '#1D6FD8',
  },
  beside: { maxWidth: '45%' },
  values: { flexDirection: 'row', gap: 12 },
  value: { flex: 1 },
  name: { fontSize: 12, color: greys.label },
  text: { fontSize: 14, fontWeight: '500', color: greys.title },
  alarming: { color: '#D32F2F' },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  badge: { maxWidth: '100%' },
});
