/*
 * Fills a HistoryCard with one claim: the patient or claim name beside a coloured status badge,
 * and the id below. The total and the creation date go to the shared card, which formats them.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusBadge, Text } from '@/components/kit';
import type { MedicalClaimHistoryItem } from '@/services/ess/claims';
import { greys } from '@/theme/greys';
import { getStatusStyle } from './claimStatus';
import { HistoryCard } from './HistoryCard';

type Props = { item: MedicalClaimHistoryItem; onPress?: () => void };

/**
 * An empty status leaves the badge out. Any other gets colours, as the last pattern of
 * getStatusStyle fits every text.
 */
export const MedicalClaimCard = memo(({ item, onPress }: Props) => (
  <HistoryCard amount={item.total} date={item.created_date} onPress={onPress}>
    <View style={styles.top}>
      <Text numberOfLines={2} style={styles.title}>
        {item.nama}
      </Text>
      {item.status ? <StatusBadge label={item.status} {...getStatusStyle(item.status)} /> : null}
    </View>
    <Text style={styles.id}>{`ID: ${item.id}`}</Text>
  </HistoryCard>
));

const styles = StyleSheet.create({
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, minWidth: 0, fontSize: 15, lineHeight: 21, fontWeight: '600', color: greys.title },
  id: { fontSize: 13, color: greys.label },
});
