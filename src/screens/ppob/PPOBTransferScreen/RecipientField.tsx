/*
 * Puts the colleagues into a `SheetField` with a search by name, number or address. The choice
 * lives with the parent: it comes in as `recipient`, which may stem from a scan, and a new one
 * goes out through `onChoose`.
 */
import { StyleSheet } from 'react-native';
import { Card, Text } from '@/components/kit';
import type { TransferRecipient } from '@/services/wallet/wallet';
import { greys } from '@/theme/greys';
import { SheetField } from '../SheetField';
import { matchesRecipient, recipientSubtitle } from './transfer';

/**
 * Serves the box and the rows of the sheet alike, so a colleague reads the same in both. One line
 * at most keeps a long address from making the box higher.
 */
const toText = (recipient: TransferRecipient) => ({
  primary: recipient.name,
  secondary: recipientSubtitle(recipient),
  secondaryLines: 1,
});

/**
 * `isLoading` also locks the field, because `SheetField` takes it as the default of `disabled`.
 */
type Props = {
  isLoading: boolean;
  recipients: readonly TransferRecipient[];
  recipient?: TransferRecipient;
  onChoose: (recipient: TransferRecipient) => void;
};

/** Which colleague gets the money. */
export const RecipientField = ({ isLoading, recipients, recipient, onChoose }: Props) => (
  <Card style={styles.card}>
    <Text style={styles.label}>Penerima</Text>
    <SheetField
      isLoading={isLoading}
      choice={recipient && toText(recipient)}
      placeholder={isLoading ? 'Memuat daftar penerima...' : 'Pilih penerima'}
      data={recipients}
      onSelect={onChoose}
      title="Pilih Penerima"
      subtitle={(count) => `${count} rekan kerja tersedia`}
      renderItem={toText}
      searchPlaceholder="Cari nama, NRP, atau email..."
      searchFilter={matchesRecipient}
      headerIcon="account-group"
      itemIcon="account"
      emptyIcon="account-off"
      emptyText="Penerima Tidak Ditemukan"
    />
    <Text style={styles.hint}>Pilih rekan kerja, scan QR, atau bagikan QR Saya</Text>
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 8 },
  label: { fontSize: 14, fontWeight: '600', color: '#333' },
  hint: { fontSize: 12, color: greys.muted },
});
