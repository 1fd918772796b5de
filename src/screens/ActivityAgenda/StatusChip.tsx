import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { statusStyle } from './eventTexts';

export function StatusChip({ status }: { status: string }) {
  const { label, accent, chip, chipText } = statusStyle(status);
  return (
    <View style={[styles.chip, { backgroundColor: chip }]}>
      <View style={[styles.dot, { backgroundColor: accent }]} />
      <Text style={[styles.label, { color: chipText }]}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
  dot: { width: 7, height: 7, borderRadius: 4 },
  label: { fontSize: 12, fontWeight: '600' },
});
