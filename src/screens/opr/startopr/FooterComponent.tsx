/*
 * Lays out the hazard code, the operational status and the operator's note above the send button.
 * It keeps no state: values come from `entries`, and each change goes up through `onChange` as a
 * partial with one field, to be merged by the caller. `needs` tells an entry whether to show its
 * missing mark and may give it the ref to which the page scrolls. The button stays pressable while
 * entries are missing, because in `usePreUseCheck` such a press is what brings the marks up.
 */
import { StyleSheet } from 'react-native';
import { Card, Icon, StyledButton, Text, TextInput } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { hazards, statuses } from '../preUseCheck/answers';
import { type FooterProps, Needed } from '../preUseCheck/Needed';
import { CodeSelector } from './CodeSelector';

/** What is said about the unit as a whole, and the button that sends the check. */
export const FooterComponent = ({ entries, onChange, needs, onSendPreUseCheck }: FooterProps) => (
  <Card>
    <Text role="heading" aria-level={2} style={styles.title}>
      Informasi Tambahan
    </Text>
    <Needed {...needs('hazard')}>
      <CodeSelector
        label="Kode Bahaya"
        icon="alert"
        codes={hazards}
        value={entries.hazard}
        onChange={(hazard) => onChange({ hazard })}
      />
    </Needed>
    <Needed {...needs('status')}>
      <CodeSelector
        label="Status Operasional"
        icon="clipboard-check-outline"
        codes={statuses}
        value={entries.status}
        onChange={(status) => onChange({ status })}
      />
    </Needed>
    <Needed {...needs('note')}>
      <TextInput
        placeholder="Catatan operator"
        value={entries.note}
        onChangeText={(note) => onChange({ note })}
        multiline
        numberOfLines={3}
        prefix={<Icon name="note-text-outline" color={greys.muted} />}
      />
    </Needed>
    <StyledButton onPress={onSendPreUseCheck} style={styles.send}>
      <Icon name="send" size={20} color={colors.white} />
      <Text style={styles.label}>Kirim P2H</Text>
    </StyledButton>
  </Card>
);

const styles = StyleSheet.create({
  title: { fontSize: 16, fontWeight: '700', color: greys.title },
  send: { gap: 10, minHeight: 56, borderRadius: 16, backgroundColor: colors.primary },
  label: { fontSize: 17, fontWeight: '700', color: colors.white },
});
