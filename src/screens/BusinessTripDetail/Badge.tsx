import { StyleSheet } from 'react-native';
import { Text } from '@/components/kit';
import { tones } from './tripDetail';

type Props = {
  label: string;
  /** As a hex colour of six digits: fill and edge are made of it. */
  tone?: string;
};

export const Badge = ({ label, tone = tones.blue }: Props) => (
  <Text style={[styles.badge, { color: tone, backgroundColor: `${tone}22`, borderColor: `${tone}66` }]}>
    {label || '-'}
  </Text>
);

const styles = StyleSheet.create({
  badge: {
    flexShrink: 0,
    maxWidth: '60%',
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 12,
    fontSize: 12,
    fontWeight: '600',
  },
});
