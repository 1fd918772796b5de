import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Card, Icon, StyledButton, Text, TextInput } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { type Code, hazards, statuses } from '../preUseCheck/answers';
import { CodeSelector } from './CodeSelector';

type Props = { onSendPreUseCheck: (note: string, statusCode?: string, hazardCode?: string) => void };

/** What is said about the unit as a whole, and the button that sends the check. */
export function FooterComponent({ onSendPreUseCheck }: Props) {
  const [note, setNote] = useState('');
  const [hazard, setHazard] = useState<Code>();
  const [status, setStatus] = useState<Code>();
  return (
    <Card>
      <Text role="heading" aria-level={2} style={styles.title}>
        Informasi Tambahan
      </Text>
      <CodeSelector label="Kode Bahaya" icon="alert" codes={hazards} value={hazard} onChange={setHazard} />
      <CodeSelector
        label="Status Operasional"
        icon="clipboard-check-outline"
        codes={statuses}
        value={status}
        onChange={setStatus}
      />
      <TextInput
        placeholder="Catatan operator"
        value={note}
        onChangeText={setNote}
        multiline
        numberOfLines={3}
        prefix={<Icon name="note-text-outline" color={greys.muted} />}
      />
      <StyledButton onPress={() => onSendPreUseCheck(note, status?.code, hazard?.code)} style={styles.send}>
        <Icon name="send" size={20} color={colors.white} />
        <Text style={styles.label}>Kirim P2H</Text>
      </StyledButton>
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16, fontWeight: '700', color: greys.title },
  send: { gap: 10, minHeight: 56, borderRadius: 16, backgroundColor: colors.primary },
  label: { fontSize: 17, fontWeight: '700', color: colors.white },
});
