/*
 * Draws one ticket as a pressable row: a badge for its type, the title, the department where there
 * is one, and the date. A press hands the whole ticket back through onOpen, and what opens is
 * decided there.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, StyledButton, Text } from '@/components/kit';
import type { UiTicket } from '@/services/helpCenter/tickets';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

/**
 * onOpen should stay the same function from drawing to drawing; a new one each time would make
 * memo draw every row again.
 */
type Props = { ticket: UiTicket; onOpen: (ticket: UiTicket) => void };

/** As the help sheet marks the forms that lead to them. */
const looks = {
  feedback: { icon: 'message-text-outline', color: '#2196F3', backgroundColor: '#E3F2FD' },
  report: { icon: 'alert-circle-outline', color: '#FF9800', backgroundColor: '#FFF3E0' },
} as const;

/** One ticket; green while something in its chat is still to be read. */
export const TicketRow = memo(({ ticket, onOpen }: Props) => {
  const { title, department, date, highlight, ticketType } = ticket;
  // The keys of looks have to cover each ticketType: a type without an entry makes this line
  // throw.
  const { icon, color, backgroundColor } = looks[ticketType];
  // Colour alone says nothing to a screen reader, so the label begins with "Belum dibaca" for an
  // unread ticket. Empty parts are dropped before joining: an unread ticket without a department
  // reads as "Belum dibaca", title and date, with no stray comma.
  return (
    <StyledButton
      aria-label={[highlight && 'Belum dibaca', title, department, date].filter(Boolean).join(', ')}
      rippleColor={colors.almostTransparentBlack}
      onPress={() => onOpen(ticket)}
      style={[styles.row, highlight && styles.unread]}
    >
      <View style={[styles.badge, { backgroundColor }]}>
        <Icon name={icon} size={24} color={color} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={3} style={styles.title}>
          {title}
        </Text>
        <View style={styles.meta}>
          {department ? (
            <View style={styles.department}>
              <Text numberOfLines={1} style={styles.pill}>
                {department}
              </Text>
              <Text style={styles.small}>·</Text>
            </View>
          ) : null}
          <Text style={styles.small}>{date}</Text>
        </View>
      </View>
      <Icon name="chevron-right" size={24} color={greys.mark} />
    </StyledButton>
  );
});

/**
 * The pill and its dot share one view, so they wrap to the next line together. The maxWidth of
 * that view and the flexShrink of the pill make a long department end within the row.
 */
const styles = StyleSheet.create({
  row: {
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: greys.line,
    backgroundColor: colors.white,
  },
  unread: { backgroundColor: '#e0ffe0' },
  badge: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '700', color: greys.title },
  meta: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  department: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  pill: {
    flexShrink: 1,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: greys.mark,
    borderRadius: 12,
    fontSize: 12,
    color: greys.text,
  },
  small: { fontSize: 12, color: greys.label },
});
