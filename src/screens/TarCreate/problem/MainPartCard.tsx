/*
 * Draws one failed part as a card with its name, quantity, number and problem, and a button to
 * delete it. It keeps no state, which lets the list above it use places as keys.
 */
import { StyleSheet, View } from 'react-native';
import { StatusBadge, Text, TextButton } from '@/components/kit';
import { greys } from '@/theme/greys';
import { TextInfoRow } from '../TextInfoRow';
import type { TarMainPart } from './tarReport';

type Props = { part: TarMainPart; onDelete: () => void };

/**
 * The number goes to TextInfoRow as plain text and takes its text style. The problem goes in as an
 * element, so it keeps its own yellow look and gets the wider share of the row, 1.5 to the label's
 * 1.
 */
export const MainPartCard = ({ part: { partName, partNumber, qty, remarkProblem }, onDelete }: Props) => (
  <View role="group" aria-label={partName} style={styles.card}>
    <View style={styles.header}>
      <Text style={styles.name}>{partName}</Text>
      <StatusBadge label={`Qty: ${qty}`} color="#1D4ED8" backgroundColor="#DBEAFE" />
    </View>
    <TextInfoRow label="Part Number" value={partNumber} />
    <TextInfoRow label="Problem" value={<Text style={styles.problem}>{remarkProblem}</Text>} />
    <TextButton title="Delete" onPress={onDelete} size="small" style={styles.delete} />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, borderRadius: 12, backgroundColor: greys.page },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: '700', color: greys.title },
  problem: {
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 8,
    fontSize: 14,
    color: '#854D0E',
    backgroundColor: '#FEF9C3',
  },
  delete: { alignSelf: 'flex-end', backgroundColor: '#D32F2F' },
});
