/*
 * Shows one wallet notification as a pressable card with an icon for its kind, a title, a message
 * and a time. The row keeps no state: the parent decides whether it is unread, and a press hands
 * the notification back together with that answer. It is memoized, so it is drawn again only when
 * one of its props changes identity or value.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, StyledButton, Text } from '@/components/kit';
import type { PpobNotification } from '@/services/wallet/wallet';
import { cardShadow } from '@/theme/cardShadow';
import { colors } from '@/theme/colors';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { formatMoment } from '@/utils/date';
import { look } from '../look';

type Props = {
  notification: PpobNotification;
  isUnread: boolean;
  /**
   * Gets the unread state the row was drawn with, so the receiver needn't work it out again. Pass
   * a stable function: a new one on each render would defeat the memo.
   */
  onOpen: (notification: PpobNotification, isUnread: boolean) => void;
};

const good = { color: '#2E7D32', backgroundColor: '#E8F5E9' };
const bad = { color: '#C62828', backgroundColor: '#FFEBEE' };
/**
 * Keyed by the exact kind. Green and red tell the outcome, while the icon tells a transaction from
 * a top-up.
 */
const looks = new Map([
  ['TRANSACTION_SUCCESS', { icon: 'check-circle', ...good } as const],
  ['TRANSACTION_FAILED', { icon: 'close-circle', ...bad } as const],
  ['TOPUP_APPROVED', { icon: 'cash-check', ...good } as const],
  ['TOPUP_REJECTED', { icon: 'cash-remove', ...bad } as const],
]);
/**
 * For kinds without an entry above, so a new kind from the service still gets a complete row.
 */
const other = { icon: 'bell', color: '#666', backgroundColor: '#F5F5F5' } as const;

/** What has happened in the wallet; blue until it has been read. */
export const NotificationRow = memo(({ notification, isUnread, onOpen }: Props) => {
  const { kind, title, message, createdAt } = notification;
  const { icon, color, backgroundColor } = looks.get(kind) ?? other;
  // Used twice, in the visible line and at the end of the spoken label. That label drops empty
  // parts before joining, so a read notification doesn't begin with a stray comma.
  const date = formatMoment(createdAt);
  return (
    <StyledButton
      aria-label={[isUnread && 'Belum dibaca', title, message, date].filter(Boolean).join(', ')}
      rippleColor={colors.almostTransparentBlack}
      onPress={() => onOpen(notification, isUnread)}
      style={[styles.card, isUnread && styles.unreadCard]}
    >
      <View style={[styles.kind, { backgroundColor }]}>
        <Icon name={icon} size={22} color={color} />
      </View>
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text
            numberOfLines={1}
            maxFontSizeMultiplier={columnFontLimit}
            style={[styles.title, isUnread && styles.unreadTitle]}
          >
            {title}
          </Text>
          {isUnread && <View style={styles.dot} />}
        </View>
        <Text numberOfLines={2} style={styles.message}>
          {message}
        </Text>
        <Text style={styles.date}>{date}</Text>
      </View>
      <Icon name="chevron-right" size={22} color={greys.mark} />
    </StyledButton>
  );
});

/**
 * A read card has a white border of the same width as the blue one, so its content doesn't shift
 * when it is read. The title shrinks but doesn't grow, which keeps the dot right behind a short
 * title and in view beside a long one.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: '#FFFFFF',
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: cardShadow,
  },
  unreadCard: { borderColor: '#BBDEFB', backgroundColor: '#F0F7FF' },
  kind: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, fontSize: 14, color: greys.title },
  unreadTitle: { fontWeight: '700' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: look.accent },
  message: { fontSize: 13, lineHeight: 19, color: greys.text },
  date: { fontSize: 11, color: greys.label },
});
