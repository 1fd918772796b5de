import { StyleSheet, View } from 'react-native';
import { Card, DownloadModal, type GlyphName, Icon, StyledButton, Text, useDownload } from '@/components/kit';
import { alert } from '@/platform/alerts';
import type { FlightBooking } from '@/services/ess/leave';
import { greys } from '@/theme/greys';
import { failureText } from '@/utils/failure';
import { textOf } from '@/utils/reply';
import { ticketAddress, ticketName } from './eTicket';
import { InfoCard } from './InfoCard';
import { rowCard } from './rowCard';

const BLUE = '#2196F3';

const rows: [label: string, field: keyof FlightBooking, icon: GlyphName][] = [
  ['Nama Penumpang', 'nama', 'account-outline'],
  ['Usia', 'usia', 'cake-variant-outline'],
  ['Hubungan Keluarga', 'hub', 'account-heart-outline'],
  ['Tanggal Penerbangan', 'tanggal', 'calendar-outline'],
  ['Kota Asal', 'dari', 'airplane-takeoff'],
  ['Kota Tujuan', 'menuju', 'airplane-landing'],
  ['Waktu Keberangkatan', 'jam_berangkat', 'clock-outline'],
  ['Waktu Kedatangan', 'jam_datang', 'clock-check-outline'],
  ['Maskapai', 'maskapai', 'airplane'],
  ['Status', 'status', 'information-outline'],
];

/** One seat on one flight, with its ticket. */
export function FlightDetailCard({ flight }: { flight: FlightBooking }) {
  const { downloadProgress, isDownloading, handleDownload, cancelDownload } = useDownload();
  const url = textOf(flight.url_etiket);

  async function handleDownloadTicket() {
    try {
      await handleDownload(ticketAddress(url), ticketName(flight, new Date()));
    } catch (failure) {
      alert('Gagal Mengunduh', failureText(failure, 'Terjadi kesalahan saat mengunduh e-tiket. Silakan coba lagi.'));
    }
  }

  return (
    <Card style={rowCard}>
      {rows.map(([label, field, icon], position) => (
        <InfoCard
          key={field}
          label={label}
          value={flight[field]}
          icon={icon}
          iconColor={BLUE}
          isLast={position === rows.length - 1}
        />
      ))}
      <View style={styles.divider} />
      {url !== '' && (
        <>
          <StyledButton disabled={isDownloading} onPress={handleDownloadTicket} style={styles.download}>
            <Icon name="download" size={20} color={BLUE} />
            <Text style={styles.label}>Unduh E-Tiket</Text>
          </StyledButton>
          <DownloadModal visible={isDownloading} progress={downloadProgress} onClose={cancelDownload} />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: greys.line },
  download: { gap: 8, minHeight: 48, marginVertical: 8, borderRadius: 12, backgroundColor: '#E3F2FD' },
  label: { fontSize: 15, fontWeight: '600', color: BLUE },
});
