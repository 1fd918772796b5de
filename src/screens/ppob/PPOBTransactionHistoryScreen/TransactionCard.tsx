/*
 * Draws one purchase as a card that is a button as a whole and hands the purchase's id to
 * `onOpen`. The status is turned into its look once, for both the dot and the badge. Texts that
 * may be empty are left out or replaced, so a sparse purchase gives a smaller card and no blank
 * lines.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusBadge, StyledButton, Text, useIsTextLarge } from '@/components/kit';
import type { PpobTransaction } from '@/services/wallet/catalogue';
import { cardShadow } from '@/theme/cardShadow';
import { greys } from '@/theme/greys';
import { formatMoment } from '@/utils/date';
import { AppExt } from '@/utils/rupiah';
import { look } from '../look';
import { rowLook } from '../transactionStatus';

/**
 * `onOpen` takes the id, so one function can serve all cards. A new closure for each card would
 * differ at every render and make `memo` useless.
 */
type Props = { transaction: PpobTransaction; onOpen: (id: string) => void };

/** For whom something was bought, how far that is, and under it when it was and what it has cost. */
export const TransactionCard = memo(({ transaction, onOpen }: Props) => {
  const { id, status, customerName, customerNumber, referenceNumber, createdAt, totalAmount, product } = transaction;
  // With large text the middle column claims at least 90% of the row in place of 45%. The row may
  // wrap, so what no longer fits beside it moves down.
  const isTextLarge = useIsTextLarge();
  // The whole result is spread into the badge, while the dot takes its `color` alone: the two
  // can't disagree.
  const state = rowLook(status);
  // An empty name leaves the tag out. The test ends in `null` because an empty string would
  // otherwise stand directly in a `View`, which takes text only inside `Text`.
  const type = product.productType.name;
  return (
    <StyledButton rippleColor={greys.line} onPress={() => onOpen(id)} style={styles.card}>
      <View style={styles.top}>
        <View style={[styles.dot, { backgroundColor: state.color }]} />
        <View style={[styles.texts, isTextLarge && styles.wide]}>
          {type ? <Text style={styles.type}>{type.toUpperCase()}</Text> : null}
          <Text style={styles.customer}>{customerName || customerNumber}</Text>
          {referenceNumber ? <Text style={styles.reference}>{referenceNumber}</Text> : null}
        </View>
        <StatusBadge {...state} style={styles.badge} />
      </View>
      <View style={styles.foot}>
        <Text style={styles.date}>{formatMoment(createdAt, true)}</Text>
        <Text style={styles.amount}>{AppExt.toRupiah(totalAmount, 'Rp')}</Text>
      </View>
    </StyledButton>
  );
});

/**
 * Without a type tag the dot's centre lies at 7 + 4 = 11, about the middle of the name's 21 high
 * first line. A change to that line height needs a new `marginTop`.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'column',
    alignItems: 'stretch',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: cardShadow,
  },
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 8 },
  dot: { width: 8, height: 8, marginTop: 7, borderRadius: 4 },
  texts: { flex: 1, alignItems: 'flex-start', minWidth: '45%' },
  wide: { minWidth: '90%' }, // the badge goes below
  type: {
    marginBottom: 6,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    fontSize: 11,
    fontWeight: '600',
    letterSpacing: 0.3,
    color: look.accent,
    backgroundColor: look.tint,
  },
  customer: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: greys.title },
  reference: { maxWidth: '100%', fontSize: 12, lineHeight: 18, color: greys.label },
  badge: { maxWidth: '100%' },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: greys.line,
  },
  date: { fontSize: 13, color: greys.label },
  amount: { fontSize: 15, fontWeight: '700', color: greys.title },
});
