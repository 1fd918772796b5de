/*
 * Shows the token of a purchase large and selectable, with a button that copies it and tells by
 * toast how that went. The caller renders it only when there is a token, so an empty one isn't
 * handled here.
 */
import { StyleSheet, View } from 'react-native';
import { Card, Icon, StyledButton, Text } from '@/components/kit';
import { copyText } from '@/platform/clipboard';
import { toast } from '@/platform/toast';
import { greys } from '@/theme/greys';
import { look } from '../look';

/**
 * The token is the part of the serial number before the first "/". For "1234-5678/BUDI/R1" the
 * full text is shown below "1234-5678"; where both are equal, it isn't repeated.
 */
type Props = { token: string; serialNumber: string };

/** What the electricity meter takes. Whoever has it can use it. */
export function TokenCard({ token, serialNumber }: Props) {
  // The text is marked as sensitive for the clipboard. Both outcomes are handled in one `then`, so
  // a failed copy ends in a toast and not in an unhandled rejection.
  const copyToken = () =>
    copyText(token, { isSensitive: true }).then(
      () => toast('Token disalin'),
      () => toast('Gagal menyalin'),
    );
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Icon name="key-variant" color={look.accent} />
        <Text role="heading" aria-level={2} style={styles.title}>
          Nomor Token
        </Text>
      </View>
      <Text selectable style={styles.token}>
        {token}
      </Text>
      {serialNumber !== token && (
        <Text selectable style={styles.serialNumber}>
          {serialNumber}
        </Text>
      )}
      <StyledButton onPress={copyToken} style={styles.copy}>
        <Icon name="content-copy" size={18} color="#FFFFFF" />
        <Text style={styles.label}>Salin Token</Text>
      </StyledButton>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, borderRadius: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, fontSize: 15, fontWeight: '700', color: greys.title },
  token: { fontSize: 21, lineHeight: 32, fontWeight: '700', textAlign: 'center', color: look.deep },
  serialNumber: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: greys.label },
  copy: { gap: 8, minHeight: 48, borderRadius: 10, backgroundColor: look.accent },
  label: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: '#FFFFFF' },
});
