/*
 * Shows one of four states of the monthly limit: being loaded, absent, set to 0, or usable with
 * its figures. The early returns are tried in that order, and each relies on the ones before it.
 * All sums arrive worked out from `limitOf`; the card only formats them.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Card, Divider, FigureRow, Icon, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { AppExt, toSignedRupiah } from '@/utils/rupiah';
import { look } from '../look';
import type { Limit } from './limit';

type Props = { isLoading: boolean; limit?: Limit };

/** How much of the month's limit is left; nothing where there is none. */
export function LimitCard({ isLoading, limit }: Props) {
  // This comes first because the limit is also undefined as long as no usage has arrived, and the
  // card would otherwise stay away while loading.
  if (isLoading)
    return (
      <Card style={styles.row}>
        <ActivityIndicator aria-hidden color={look.accent} />
        <Text style={styles.waiting}>Memeriksa limit…</Text>
      </Card>
    );
  if (!limit) return null;
  // A limit of 0 is still an object and so gets past the check above. It must be caught here, or
  // the card would list figures instead of telling whom to ask.
  if (limit.monthlyLimit === 0)
    return (
      <Card style={[styles.row, styles.unset]}>
        <Icon name="lock" size={24} color="#C62828" />
        <View style={styles.texts}>
          <Text style={styles.unsetTitle}>Limit Topup Belum Diatur</Text>
          <Text style={styles.unsetText}>Hubungi admin organisasi untuk mengaktifkan topup wallet pribadi.</Text>
        </View>
      </Card>
    );
  // With a limit of 1,000,000 and 500,000 used, the last row says 500,000. Only the used sum needs
  // the signed format, as it has no floor, while `most` never goes below 0.
  return (
    <Card style={styles.limit}>
      <View style={styles.row}>
        <Icon name="gauge" color={look.accent} />
        <Text style={styles.title}>Sisa Kapasitas Topup</Text>
      </View>
      <FigureRow label="Limit Bulanan" value={AppExt.toRupiah(limit.monthlyLimit, 'Rp')} />
      <FigureRow label="Saldo + Penggunaan" value={toSignedRupiah(limit.used, 'Rp')} />
      <Divider />
      <FigureRow
        label="Maks. Topup Sekarang"
        value={AppExt.toRupiah(limit.most, 'Rp')}
        labelStyle={styles.mostLabel}
        valueStyle={styles.most}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  waiting: { fontSize: 14, color: greys.label },
  unset: { backgroundColor: '#FDE8E8' },
  texts: { flex: 1, gap: 2 },
  unsetTitle: { fontSize: 15, fontWeight: '700', color: '#C62828' },
  unsetText: { fontSize: 13, color: '#C62828' },
  limit: { gap: 12 },
  title: { flex: 1, fontSize: 15, fontWeight: '700', color: greys.title },
  mostLabel: { fontWeight: '600', color: greys.title },
  most: { fontSize: 18, fontWeight: '700', color: look.accent },
});
