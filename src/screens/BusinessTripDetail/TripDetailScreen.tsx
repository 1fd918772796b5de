/*
 * Lays out a loaded trip as a scrolling page of four cards: summary, document and budget, finance,
 * and accommodations. It keeps no state and loads nothing, as the whole record comes in as `data`.
 * The helpers of `tripDetail` turn statuses and corrections into colours and texts, InfoRow puts a
 * dash where a value is missing, and both kinds of attachment open through `openUrl`.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollView, StatusBadge, Text } from '@/components/kit';
import { alert } from '@/platform/alerts';
import type { BusinessTripRecord, TripAccommodation } from '@/services/ess/trips';
import { greys } from '@/theme/greys';
import { formatCurrencyOrText } from '@/utils/rupiah';
import { InfoRow } from './InfoRow';
import { LinkButton } from './LinkButton';
import { openUrl } from './openUrl';
import { SectionCard } from './SectionCard';
import { correctionText, statusColor, tones } from './tripDetail';

/**
 * One physical pixel or so, whatever the density of the screen.
 */
const Divider = () => <View style={styles.line} />;

/**
 * Two hex digits for opacity are appended to the tone, so it has to be written as # and six
 * digits: '#16A34A' becomes '#16A34A22' for the fill, about 13% opaque, and '#16A34A66' for the
 * edge, 40%. An empty label reads "-".
 */
const Badge = ({ label, tone = tones.blue }: { label: string; tone?: string }) => (
  <StatusBadge label={label || '-'} color={tone} backgroundColor={`${tone}22`} borderColor={`${tone}66`} />
);

/**
 * Pressing the document number copies nothing. It tells the employee to copy the number by hand.
 */
const explainCopying = () =>
  alert('Nomor dokumen', 'Salin manual dari tampilan ini ya. (Implementasi Clipboard opsional)');

/** A trip, what it costs, what finance says to it, and where the employee stays. */
export function TripDetailScreen({ data }: { data: BusinessTripRecord }) {
  // Added to the padding so that the last card can scroll clear of the system's bar: an inset of
  // 34 gives 24 + 34 = 58.
  const { bottom } = useSafeAreaInsets();
  // `finance` may be missing, so it is read with `?.` and its badge falls back to a dash in blue.
  // `accomodations` has to be an array, since its length is read without a check. In the period,
  // empty dates are dropped before joining: two give "start ~ end", one stands alone without the
  // "~", and none leaves '', which InfoRow shows as "-".
  const { finance, accomodations } = data;
  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}>
      <Text role="heading" style={styles.title}>
        {data.title}
      </Text>
      <SectionCard title="Ringkasan" right={<Badge label={data.status} tone={statusColor(data.status)} />}>
        <InfoRow label="👤 Nama" value={data.name} />
        <Divider />
        <InfoRow label="💼 Jabatan" value={data.position} />
        <Divider />
        <InfoRow label="🧭 Lokasi" value={data.location} />
        <Divider />
        <InfoRow label="🗓️ Periode" value={[data.start_date, data.end_date].filter(Boolean).join(' ~ ')} />
      </SectionCard>
      <SectionCard title="Dokumen & Anggaran">
        <InfoRow label="📄 Nomor Dokumen" value={data.document_number} mono onPress={explainCopying} />
        <Divider />
        <InfoRow label="💰 Anggaran" value={formatCurrencyOrText(data.budget)} />
        <Divider />
        <InfoRow label="🧾 Koreksi Anggaran" value={correctionText(data.budget_correction)} />
        <Divider />
        <View style={styles.attachment}>
          <Text style={styles.label}>📎 Lampiran Perjalanan</Text>
          <LinkButton label="Buka" onPress={() => openUrl(data.trip_attachment)} />
        </View>
      </SectionCard>
      <SectionCard
        title="Finance"
        right={
          finance?.status ? <Badge label={finance.status} tone={statusColor(finance.status)} /> : <Badge label="—" />
        }
      >
        <InfoRow label="📆 Tgl Pencairan" value={finance?.disbursement_date} />
        {finance?.finance_note ? (
          <>
            <Divider />
            <InfoRow label="📝 Catatan" value={finance.finance_note} />
          </>
        ) : null}
      </SectionCard>
      <SectionCard title="Penginapan / Akomodasi" right={<Badge label={`${accomodations.length} item`} />}>
        {accomodations.length === 0 && <Text style={styles.nothing}>Belum ada data akomodasi.</Text>}
        <View style={styles.accommodations}>
          {accomodations.map((accommodation, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the list stays as it is
            <Accommodation key={position} {...accommodation} />
          ))}
        </View>
      </SectionCard>
    </ScrollView>
  );
}

/**
 * Declared below its use, which works because TripDetailScreen is drawn only after the module has
 * run to its end. The two notes appear only when they have text, but the button is there even
 * without an attachment: `openUrl` then says that there is none.
 */
const Accommodation = ({ name, status, user_note, note, attachment }: TripAccommodation) => (
  <View role="group" aria-label={name} style={styles.accommodation}>
    <View style={styles.head}>
      <Text style={styles.name}>{`🏨 ${name}`}</Text>
      <Badge label={status} tone={statusColor(status)} />
    </View>
    {user_note ? <Text style={styles.note}>{`👤 ${user_note}`}</Text> : null}
    {note ? <Text style={styles.note}>{`📝 ${note}`}</Text> : null}
    <LinkButton label="Lampiran" onPress={() => openUrl(attachment)} />
  </View>
);

/**
 * `accommodation` aligns its children to the start, so the button stays as narrow as its label.
 * `head` stretches itself across the full width instead, which puts the badge at the far end.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16 },
  title: { fontSize: 22, lineHeight: 30, fontWeight: '700', color: greys.title },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: greys.mark },
  attachment: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingTop: 12,
  },
  label: { flexShrink: 1, fontSize: 12, color: greys.muted },
  nothing: { fontSize: 14, fontStyle: 'italic', color: greys.muted },
  accommodations: { gap: 12 },
  accommodation: { alignItems: 'flex-start', gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, minWidth: 0, fontSize: 15, fontWeight: '600', color: greys.title },
  note: { maxWidth: '100%', fontSize: 13, lineHeight: 19, color: greys.text },
});
