/*
 * Lays out one leave application as a pressable row with a round icon badge, two lines of text and
 * a chevron. `toLeaveRow` derives the words, icon and colours from the item, so a change to how a
 * kind of leave appears belongs there. The press handler receives no item, so the owner must bind
 * the right one itself.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Card, Icon, Text } from '@/components/kit';
import { toLeaveRow } from '@/screens/LeaveHistory/leaveRow';
import type { LeaveHistoryItem } from '@/services/ess/leave';
import { greys } from '@/theme/greys';

/** One application on a card of its own. */
export function LeaveHistoryCard({ item, onPress }: { item: LeaveHistoryItem; onPress: () => void }) {
  // `name` is not drawn: it is what a screen reader announces for the row. The icon falls back to
  // "help" when the row brings none.
  const { label, name, description, icon = 'help', iconColor, iconBackgroundColor } = toLeaveRow(item);
  return (
    <Pressable role="button" aria-label={name} onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
      <Card style={styles.card}>
        <View style={[styles.badge, { backgroundColor: iconBackgroundColor }]}>
          <Icon name={icon} color={iconColor} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.title}>{label}</Text>
          <Text style={styles.dates}>{description}</Text>
        </View>
        <Icon name="chevron-right" color={greys.mark} />
      </Card>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  card: { flexDirection: 'row', alignItems: 'center' },
  badge: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  title: { fontSize: 15, fontWeight: '600', color: greys.title },
  dates: { fontSize: 13, color: greys.label },
});
