/*
 * Renders a day's label as a small centred pill between messages. `memo` skips it while the `day`
 * string is the same, even when the conversation around it renders again.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';

export const DayBadge = memo(({ day }: { day: string }) => <Text style={styles.badge}>{day}</Text>);

const styles = StyleSheet.create({
  badge: {
    overflow: 'hidden',
    alignSelf: 'center',
    marginTop: 20,
    marginBottom: 4,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 12,
    fontSize: 12,
    color: greys.text,
    backgroundColor: greys.line,
  },
});
