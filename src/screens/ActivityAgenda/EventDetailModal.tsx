/*
 * Shows an event in an overlay: a bar in the status colour, a fixed head with the title and a
 * scrolling body. The outer component sizes the card to the window and decides whether it is open;
 * the inner one is mounted just when there is an event, so it can read the fields without checks.
 * Both the backdrop and the close button call the same onClose, and the caller holds the open
 * state.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CloseButton, InfoRow, Overlay, ScrollView, Text } from '@/components/kit';
import type { AgendaEvent } from '@/services/ess/events';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { formatLongDateTime } from '@/utils/date';
import { isFull, participantsOf, percentOf, statusStyle } from './eventTexts';
import { PlacesBar } from './PlacesBar';
import { StatusChip } from './StatusChip';

/**
 * The event may be missing while the modal is closed; visible alone doesn't open it.
 */
type Props = { visible: boolean; event?: AgendaEvent; onClose: () => void };

/** All that is known of an event. */
export function EventDetailModal({ visible, event, onClose }: Props) {
  const { width, height } = useWindowDimensions();
  // Leaves 20 on either side up to a width of 440, and a fifth of the height free. A window of 360
  // by 800 gives 320 by at most 640; one 600 wide gives 440.
  const size = { width: Math.min(width - 40, 440), maxHeight: height * 0.8 };
  return (
    <Overlay
      visible={visible && event !== undefined}
      label={event?.title ?? ''}
      onClose={onClose}
      onBackdropPress={onClose}
      style={[styles.card, size]}
    >
      {event && <EventDetail event={event} onClose={onClose} />}
    </Overlay>
  );
}

/**
 * Texts of nothing but spaces count as missing, since they are trimmed before the fallback is
 * chosen. An empty endsAt drops its row instead, and an event without a percentage gets neither
 * the bar nor the note that it is full.
 */
function EventDetail({ event, onClose }: { event: AgendaEvent; onClose: () => void }) {
  const { status, title, description, startsAt, endsAt, location, createdByName } = event;
  // The head stands outside the ScrollView, so the title and the close button stay in reach
  // however long the description is.
  return (
    <>
      <View style={[styles.bar, { backgroundColor: statusStyle(status).accent }]} />
      <View style={styles.head}>
        <View style={styles.heading}>
          <StatusChip status={status} />
          <Text role="heading" numberOfLines={3} style={styles.title}>
            {title}
          </Text>
        </View>
        <CloseButton onPress={onClose} />
      </View>
      <ScrollView contentContainerStyle={styles.body}>
        <Text style={styles.section}>Deskripsi</Text>
        <Text style={styles.description}>{description.trim() || 'Tidak ada deskripsi event.'}</Text>
        <View style={styles.divider} />
        <InfoRow icon="calendar-start" label="Mulai" value={formatLongDateTime(startsAt)} />
        {endsAt !== '' && <InfoRow icon="calendar-end" label="Selesai" value={formatLongDateTime(endsAt)} />}
        <InfoRow icon="map-marker-outline" label="Lokasi" value={location.trim() || 'Lokasi belum ditentukan'} />
        <InfoRow icon="account-group-outline" label="Peserta" value={participantsOf(event, ' dari ')} />
        {percentOf(event) !== undefined && (
          <View style={styles.places}>
            <PlacesBar event={event} />
            {isFull(event) && <Text style={styles.full}>Kuota event sudah penuh</Text>}
          </View>
        )}
        <InfoRow icon="account-tie-outline" label="Dibuat oleh" value={createdByName.trim() || 'Tidak diketahui'} />
      </ScrollView>
    </>
  );
}

/**
 * Hidden overflow lets the card's rounded corners clip the coloured bar at the top. The negative
 * margins pull related parts closer than the body's gap of 14: the description sits 6 below its
 * heading, the places bar 8 below its row.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 18, overflow: 'hidden', backgroundColor: colors.white },
  bar: { height: 6 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, padding: 20, paddingBottom: 12 },
  heading: { flex: 1, gap: 10 },
  title: { fontSize: 18, lineHeight: 25, fontWeight: '700', color: greys.title },
  body: { gap: 14, padding: 20, paddingTop: 4 },
  section: { fontSize: 14, fontWeight: '600', color: greys.title },
  description: { marginTop: -8, fontSize: 14, lineHeight: 21, color: greys.text },
  divider: { height: 1, backgroundColor: greys.line },
  places: { gap: 6, marginTop: -6, marginLeft: 48 },
  full: { fontSize: 12, fontWeight: '600', color: '#EF4444' },
});
