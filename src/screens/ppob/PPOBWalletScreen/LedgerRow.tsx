/*
 * Draws one movement of the ledger: an arrow for its direction, title and amount on one line,
 * details and the remaining balance on the next. `describeEntry` supplies the direction and most
 * of the texts, while the notes and the time come straight from the entry.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, Text, useIsTextLarge } from '@/components/kit';
import type { WalletLedgerEntry } from '@/services/wallet/wallet';
import { cardShadow } from '@/theme/cardShadow';
import { greys } from '@/theme/greys';
import { formatMoment } from '@/utils/date';
import { describeEntry } from './describeEntry';

/**
 * `as const` keeps the icon's name a literal; as a plain `string` it would no longer tell which
 * icon is meant.
 */
const incoming = { icon: 'arrow-down', color: '#2E7D32', backgroundColor: '#E8F5E9' } as const;
const outgoing = { icon: 'arrow-up', color: '#C62828', backgroundColor: '#FFEBEE' } as const;

/** Money that has come or gone, and what was left after it. */
export const LedgerRow = memo(({ entry }: { entry: WalletLedgerEntry }) => {
  const isTextLarge = useIsTextLarge();
  const { isIncoming, title, counterparty, amount, balance } = describeEntry(entry);
  // The same flag has already chosen the sign and the "Dari" or "Ke" in `describeEntry`, so arrow,
  // colour and words agree.
  const { icon, color, backgroundColor } = isIncoming ? incoming : outgoing;
  // Without the row style a `View` stacks its children, so with large text the amount goes below
  // the title and the balance below the details, and neither is squeezed.
  const line = isTextLarge ? null : styles.line;
  return (
    <View style={styles.card}>
      <View style={[styles.arrow, { backgroundColor }]}>
        <Icon name={icon} size={20} color={color} />
      </View>
      <View style={styles.texts}>
        <View style={line}>
          <Text style={[styles.title, styles.what]}>{title}</Text>
          <Text style={[styles.title, styles.atEnd, { color }]}>{amount}</Text>
        </View>
        <View style={line}>
          <View style={styles.what}>
            {counterparty ? (
              <Text numberOfLines={1} style={styles.detail}>
                {counterparty}
              </Text>
            ) : null}
            {entry.notes ? (
              <Text numberOfLines={1} style={styles.detail}>
                {entry.notes}
              </Text>
            ) : null}
            <Text style={styles.small}>{formatMoment(entry.createdAt)}</Text>
          </View>
          <Text style={[styles.small, styles.atEnd]}>{balance}</Text>
        </View>
      </View>
    </View>
  );
});

/**
 * In a line `what` grows and gives way, while `atEnd` keeps its width: a long title wraps before
 * an amount is narrowed.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: cardShadow,
  },
  arrow: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', gap: 8 },
  what: { flexGrow: 1, flexShrink: 1, minWidth: 0, gap: 2 },
  atEnd: { flexShrink: 0 },
  title: { fontSize: 14, fontWeight: '700', color: greys.title },
  detail: { fontSize: 12, color: greys.text },
  small: { fontSize: 11, lineHeight: 18, color: greys.label },
});
