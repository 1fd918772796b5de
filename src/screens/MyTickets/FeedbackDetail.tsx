/*
 * Lays out one feedback ticket: its title, date and status, the description, a link to the
 * attached picture, the administrator's reply and a closing button. It loads nothing; ticket and
 * reply come as props, and its one state is the address of the picture on view. Pressing the link
 * sets that address for PictureViewer, and closing the viewer clears it again, while onClose
 * leaves the whole detail.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, Icon, PictureViewer, StatusBadge, StyledButton, Text } from '@/components/kit';
import type { UiTicket } from '@/services/helpCenter/tickets';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

type Props = {
  ticket: UiTicket;
  /** "" or nothing while there is none. */
  reply?: string;
  onClose: () => void;
};

/**
 * Looked up by ticket.status. A status without an entry here would spread undefined, and the badge
 * would get its label but neither colour.
 */
const badges = {
  active: { color: '#1D4ED8', backgroundColor: '#DBEAFE' },
  completed: { color: '#065F46', backgroundColor: '#D1FAE5' },
};

/**
 * An empty reply and a missing one are both falsy, so the same test picks the frame, the icon, its
 * colour and the text. Keep the four on that one condition, or a waiting notice could look like an
 * answer.
 */
export function FeedbackDetail({ ticket, reply, onClose }: Props) {
  const { title, date, status, statusLabel, rawTicket } = ticket;
  // Undefined while no picture is open.
  const [openUrl, setOpenUrl] = useState<string>();
  return (
    <View style={styles.content}>
      <View style={styles.line}>
        <Icon name="ticket-outline" size={20} color={greys.label} />
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={styles.line}>
        <Icon name="calendar-outline" size={20} color={greys.label} />
        <Text style={styles.date}>{date}</Text>
        <StatusBadge label={statusLabel} {...badges[status]} />
      </View>
      <View style={styles.divider} />
      <Text style={styles.text}>{rawTicket.description.trim() || 'Tidak ada deskripsi.'}</Text>
      {rawTicket.attachment ? (
        <StyledButton
          rippleColor={colors.almostTransparentBlack}
          onPress={() => setOpenUrl(rawTicket.attachment)}
          style={styles.attachment}
        >
          <Icon name="image-outline" size={18} color="#1976D2" />
          <Text style={styles.attachmentText}>Lihat gambar terlampir</Text>
        </StyledButton>
      ) : null}
      <Text role="heading" aria-level={2} style={styles.heading}>
        Balasan Administrator
      </Text>
      <View style={[styles.reply, !reply && styles.none]}>
        <Icon
          name={reply ? 'account-tie-outline' : 'clock-outline'}
          size={20}
          color={reply ? '#1976D2' : greys.muted}
        />
        <Text style={[styles.text, styles.replyText]}>
          {reply || 'Belum ada balasan, saran Anda akan segera kami tindaklanjuti.'}
        </Text>
      </View>
      <Button label="Tutup" backgroundColor="#1976D2" onPress={onClose} />
      <PictureViewer url={openUrl} alt="Gambar terlampir" closesByTap onClose={() => setOpenUrl(undefined)} />
    </View>
  );
}

/**
 * The none style follows reply in the style array, so it replaces the border colour and the
 * background but keeps the border width and padding.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 24 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 22, fontWeight: '600', color: greys.title },
  date: { flex: 1, fontSize: 13, color: greys.label },
  divider: { height: 1, backgroundColor: greys.line },
  text: { fontSize: 14, lineHeight: 21, color: greys.text },
  attachment: { alignSelf: 'flex-start', gap: 8, minHeight: 44, borderRadius: 12, backgroundColor: '#E3F2FD' },
  attachmentText: { flexShrink: 1, fontSize: 13, fontWeight: '600', color: '#1565C0' },
  heading: { marginTop: 4, fontSize: 15, fontWeight: '700', color: greys.title },
  reply: {
    flexDirection: 'row',
    gap: 10,
    marginBottom: 8,
    padding: 14,
    borderWidth: 1,
    borderColor: '#90CAF9',
    borderRadius: 12,
    backgroundColor: '#E3F2FD',
  },
  none: { borderStyle: 'dashed', borderColor: greys.hint, backgroundColor: greys.page },
  replyText: { flex: 1, minWidth: 0 }, // a browser breaks long addresses only then
});
