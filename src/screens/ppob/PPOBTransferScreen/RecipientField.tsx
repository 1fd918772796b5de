import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { boxLook, Card, Icon, ListSelectionSheet, Text } from '@/components/kit';
import type { TransferRecipient } from '@/services/wallet/wallet';
import { greys } from '@/theme/greys';
import { look } from '../look';
import { matchesRecipient, recipientSubtitle } from './transfer';

const toText = (recipient: TransferRecipient) => ({
  primary: recipient.name,
  secondary: recipientSubtitle(recipient),
});

type Props = {
  isLoading: boolean;
  recipients: readonly TransferRecipient[];
  recipient?: TransferRecipient;
  onChoose: (recipient: TransferRecipient) => void;
};

/** Which colleague gets the money. */
export function RecipientField({ isLoading, recipients, recipient, onChoose }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Card style={styles.card}>
      <Text style={styles.label}>Penerima</Text>
      <Pressable
        role="button"
        disabled={isLoading}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [styles.box, pressed && styles.pressed]}
      >
        {recipient ? (
          <View style={styles.texts}>
            <Text style={styles.name}>{recipient.name}</Text>
            <Text style={styles.subtitle}>{recipientSubtitle(recipient)}</Text>
          </View>
        ) : (
          <Text style={[styles.texts, styles.empty]}>{isLoading ? 'Memuat daftar penerima...' : 'Pilih penerima'}</Text>
        )}
        {isLoading ? (
          <ActivityIndicator aria-hidden color={look.accent} />
        ) : (
          <Icon name="chevron-down" color={greys.muted} />
        )}
      </Pressable>
      <Text style={styles.hint}>Pilih rekan kerja, scan QR, atau bagikan QR Saya</Text>
      <ListSelectionSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        data={recipients}
        onSelect={(chosen) => {
          onChoose(chosen);
          setIsOpen(false);
        }}
        title="Pilih Penerima"
        subtitle={(count) => `${count} rekan kerja tersedia`}
        renderItem={toText}
        searchPlaceholder="Cari nama, NRP, atau email..."
        searchFilter={matchesRecipient}
        headerIcon="account-group"
        headerIconColor={look.accent}
        headerIconBackgroundColor={look.tint}
        itemIcon="account"
        itemIconColor={look.accent}
        itemIconBackgroundColor={look.tint}
        emptyIcon="account-off"
        emptyText="Penerima Tidak Ditemukan"
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  label: { fontSize: 14, fontWeight: '600', color: '#333' },
  box: {
    ...boxLook,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    paddingRight: 16,
  },
  pressed: { opacity: 0.7 },
  texts: { flex: 1 },
  name: { fontSize: 16, fontWeight: '600', color: greys.title },
  subtitle: { fontSize: 13, color: greys.muted },
  empty: { fontSize: 16, color: greys.muted },
  hint: { fontSize: 12, color: greys.muted },
});
