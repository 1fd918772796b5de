/*
 * Draws the card at the head of the conversation: title, department, the description and the
 * attached picture where the ticket has them, and a greeting that names the user and the
 * department. It keeps no state of its own; a tap on the picture passes its address to
 * `onOpenPicture` and leaves showing it to the parent.
 */
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon, ServerImage, Text } from '@/components/kit';
import type { HelpdeskTicket } from '@/services/helpCenter/tickets';
import { cardShadow } from '@/theme/cardShadow';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';

type Props = {
  ticket: HelpdeskTicket;
  /**
   * Title and department come ready from the parent, which falls back from the ticket's value to
   * the route's and then to a fixed word.
   */
  title: string;
  department: string;
  userName: string;
  onOpenPicture: (url: string) => void;
};

/** What the conversation is about. */
export const TicketCard = ({ ticket, title, department, userName, onOpenPicture }: Props) => (
  <View style={styles.card}>
    <Line icon="ticket-outline">
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
    </Line>
    <View style={styles.rule} />
    <Line icon="office-building-outline">
      <Text style={styles.text}>{department}</Text>
    </Line>
    {ticket.description ? <Text style={styles.text}>{ticket.description}</Text> : null}
    {ticket.attachment ? (
      <Pressable role="button" aria-label="Lihat lampiran" onPress={() => onOpenPicture(ticket.attachment)}>
        <ServerImage url={ticket.attachment} alt="" contentFit="cover" style={styles.attachment} />
      </Pressable>
    ) : null}
    <Text style={[styles.text, styles.greeting]}>
      Hai <Text style={styles.bold}>{userName}</Text>, Anda akan terhubung dengan departemen{' '}
      <Text style={styles.bold}>{department}</Text>. Harap menunggu. Laporan Anda akan segera kami proses.
    </Text>
  </View>
);

/**
 * Used above its declaration, which works because `TicketCard` reads it only when it renders,
 * after the whole module has run.
 */
const Line = ({ icon, children }: PropsWithChildren<{ icon: GlyphName }>) => (
  <View style={styles.line}>
    <Icon name={icon} size={20} color={greys.muted} />
    {children}
  </View>
);

/**
 * `minWidth: 0` on `title` and `text` lets them shrink beside the icon; in a browser a flex item
 * would otherwise stay at least as wide as its longest word and could push out of the card.
 */
const styles = StyleSheet.create({
  card: { gap: 10, padding: 16, borderRadius: 16, backgroundColor: colors.white, boxShadow: cardShadow },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, minWidth: 0, fontSize: 16, fontWeight: '700', color: greys.title },
  rule: { height: 1, backgroundColor: greys.line },
  text: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: greys.text },
  attachment: { height: 160, borderRadius: 12, backgroundColor: greys.fill },
  greeting: { overflow: 'hidden', padding: 12, borderRadius: 12, backgroundColor: tailwindColors.green50 },
  bold: { fontWeight: '700', color: greys.title },
});
