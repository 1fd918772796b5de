/*
 * Lays out a form about money: an icon, the caller's own fields, a note, the button and a sentence
 * on the consequence. It keeps no state: the note, the permission to submit and the progress of
 * the payment come in as props, and a press goes out through onSubmit. While the payment is
 * locked, the fields and the button are locked together.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Button, Card, FormBody, type GlyphName, Lockable, PageContainer, Text, TextInput } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { keyboard } from '@/platform/keyboard';
import { greys } from '@/theme/greys';
import { IconDisc } from './IconDisc';
import { look } from './look';
import type { usePayment } from './usePayment';

type Props = PropsWithChildren<{
  title: string;
  icon: GlyphName;
  notes: string;
  setNotes: (notes: string) => void;
  /**
   * isSending shows on the button alone; isLocked closes both the fields and the button.
   */
  payment: Pick<ReturnType<typeof usePayment>, 'isSending' | 'isLocked'>;
  submitLabel: string;
  /**
   * The caller judges the entries; true still does not open the button while the payment is
   * locked.
   */
  canSubmit: boolean;
  onSubmit: () => void;
  /** Says under the button what will become of the money. */
  consequence: string;
}>;

/** The page on which somebody says how much money is to move. Its button comes after all that has to be read. */
export function MoneyForm({
  title,
  icon,
  children,
  notes,
  setNotes,
  payment: { isSending, isLocked },
  submitLabel,
  canSubmit,
  onSubmit,
  consequence,
}: Props) {
  const { goBack } = useStack();

  function submit() {
    keyboard.dismiss(); // or the locked fields could still be typed into
    onSubmit();
  }

  return (
    <PageContainer title={title} onBack={goBack}>
      <FormBody contentContainerStyle={styles.content}>
        <IconDisc icon={icon} />
        <Lockable isLocked={isLocked} style={styles.fields}>
          {children}
          <Card>
            <TextInput
              label="Catatan"
              value={notes}
              onChangeText={setNotes}
              placeholder="Catatan (opsional)"
              multiline
              numberOfLines={3}
            />
          </Card>
        </Lockable>
        <Button
          label={submitLabel}
          icon="send"
          backgroundColor={look.deep}
          onPress={submit}
          disabled={!canSubmit || isLocked}
          loading={isSending}
        />
        <Text style={styles.consequence}>{consequence}</Text>
      </FormBody>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  fields: { gap: 16 },
  consequence: { fontSize: 12, textAlign: 'center', color: greys.muted },
});
