/*
 * Shows one activity as a card: a coloured dot, the title with a status badge, a line with
 * reference and note, and the time. The texts come straight from the record, while the badge's
 * label and the colours of dot and badge are looked up from its status.
 */
import { StyleSheet, View } from 'react-native';
import { Card, StatusBadge, StyledButton, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { look } from './look';
import { type COPActivity, lookOf } from './sampleData';

/** How far one application is. */
export function ActivityCard({ data }: { data: COPActivity }) {
  const { reference, title, note, status, timeLabel } = data;
  // One lookup gives all four, so dot and badge can't disagree about the status.
  const { label, dot, bg, color } = lookOf(status);
  return (
    <Card style={styles.card}>
      <StyledButton rippleColor={look.tint} style={styles.row}>
        <View style={[styles.dot, { backgroundColor: dot }]} />
        <View style={styles.texts}>
          <View style={styles.top}>
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <StatusBadge label={label} color={color} backgroundColor={bg} />
          </View>
          <Text numberOfLines={1} style={styles.note}>{`${reference} · ${note}`}</Text>
          <Text style={styles.time}>{timeLabel}</Text>
        </View>
      </StyledButton>
    </Card>
  );
}

/**
 * The card gives up its padding and the row inside brings its own 14, so the pressable area
 * reaches the card's edge. The title takes the width that the badge leaves and is cut after one
 * line. The dot's radius is half its size of 10, and its top margin lowers it towards the middle
 * of the title's line.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  row: { alignItems: 'flex-start', justifyContent: 'flex-start', gap: 10, padding: 14, borderRadius: 16 },
  dot: { width: 10, height: 10, marginTop: 7, borderRadius: 5 },
  texts: { flex: 1, gap: 2 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 14, fontWeight: '600', color: greys.title },
  note: { fontSize: 12, color: greys.muted },
  time: { fontSize: 11, textAlign: 'right', color: greys.label },
});
