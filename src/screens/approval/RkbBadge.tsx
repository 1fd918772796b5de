import { StyleSheet } from 'react-native';
import { Text } from '@/components/kit';

const blue = { color: '#1D4ED8', backgroundColor: '#E8F0FE' };

/** By the first word of a status. */
const looks = new Map([
  ['Pending', { color: '#92400E', backgroundColor: '#FEF3C7' }],
  ['Approved', { color: '#166534', backgroundColor: '#DCFCE7' }],
  ['Rejected', { color: '#B91C1C', backgroundColor: '#FDE8E8' }],
]);

/** Stands at the upper right of a goods request or one of its items. */
export const RkbBadge = ({ text }: { text: string }) =>
  text ? <Text style={[styles.badge, looks.get(text.split(' ')[0] ?? '') ?? blue]}>{text}</Text> : null;

const styles = StyleSheet.create({
  badge: {
    overflow: 'hidden',
    alignSelf: 'flex-end',
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: 11,
    fontSize: 12,
    lineHeight: 18,
    fontWeight: '600',
  },
});
