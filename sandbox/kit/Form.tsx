/*
 * Shows a reimbursement form whose submit and draft buttons share one sending routine. A title
 * that is not empty enables submitting, and sending makes the form busy for a moment without
 * making any request.
 */
import { useState } from 'react';
import { Card, FormContainer, TextInput } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { tell } from './tell';

/** A form with two ways to send. */
export function Form() {
  const { goBack } = useStack();
  const [title, setTitle] = useState('');
  const [isBusy, setIsBusy] = useState(false);

  // The word passed in is what tells the two buttons apart; the busy state is the same for both.
  function send(what: string) {
    tell(what);
    setIsBusy(true);
    // With no request to wait for, a timer ends the busy state after 1.5 seconds. The title stays
    // as typed.
    setTimeout(() => setIsBusy(false), 1500);
  }

  return (
    <FormContainer
      title="Request Reimbursement"
      subtitle="Buat pengajuan reimbursement baru"
      onBack={goBack}
      submitLabel="Submit"
      onSubmit={() => send('onSubmit')}
      canSubmit={title !== ''}
      secondary={{ label: 'Simpan Draft', onPress: () => send('secondary') }}
      isBusy={isBusy}
    >
      <Card>
        <TextInput label="Judul" value={title} onChangeText={setTitle} placeholder="Masukkan judul" />
      </Card>
    </FormContainer>
  );
}
