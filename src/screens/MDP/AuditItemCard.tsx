/*
 * Draws one assessed item as a numbered card with its result, competency, unit, work orders and
 * notes. Whatever is empty is left out.
 */
import { StyleSheet, View } from 'react-native';
import { Card, type GlyphName, Icon, Text } from '@/components/kit';
import type { MdpAuditItem } from '@/services/mdp';
import { greys } from '@/theme/greys';
import { workOrdersOf } from './auditTexts';
import { look } from './look';
import { StatusFlag } from './StatusFlag';

type Props = { item: MdpAuditItem; index: number };

/** One competency that was assessed, on which unit and in which work orders. */
export function AuditItemCard({ item, index }: Props) {
  // Only passed may be unknown without being hidden: the flag is drawn in any case and has to deal
  // with undefined itself.
  const { passed, competency, notes } = item;
  // The name is preferred and the code stands in for an empty one; with both empty the unit's row
  // is dropped.
  const unit = item.unit.name || item.unit.code;
  const workOrders = workOrdersOf(item);
  // The number is the place in the list, not an id: index 0 gives "#01", 9 gives "#10", and 99
  // gives "#100", since padding never cuts.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.number}>{`#${String(index + 1).padStart(2, '0')}`}</Text>
        <StatusFlag passed={passed} trueLabel="Passed" falseLabel="Not Passed" />
      </View>
      {competency.name !== '' && (
        <Text numberOfLines={2} style={styles.name}>
          {competency.name}
        </Text>
      )}
      {competency.code !== '' && <Text style={styles.text}>{`Kode: ${competency.code}`}</Text>}
      {unit !== '' && <Fact icon="wrench-outline" text={`Unit: ${unit}`} />}
      {workOrders !== '' && <Fact icon="file-document-outline" text={`WO: ${workOrders}`} />}
      {notes !== '' && (
        <Text numberOfLines={3} style={[styles.text, styles.notes]}>
          {notes}
        </Text>
      )}
    </Card>
  );
}

/**
 * Unlike the Fact of the detail page this one does not check its text, so the caller must leave
 * out empty ones.
 */
const Fact = ({ icon, text }: { icon: GlyphName; text: string }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={16} color={greys.muted} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * flexShrink lets long text wrap beside its icon instead of running past the card's edge.
 */
const styles = StyleSheet.create({
  card: { gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  number: { fontSize: 13, fontWeight: '700', color: look.blue },
  name: { fontSize: 15, lineHeight: 21, fontWeight: '700', color: greys.title },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 19, color: greys.text },
  notes: { fontStyle: 'italic' },
  fact: { flexDirection: 'row', gap: 6 },
});
