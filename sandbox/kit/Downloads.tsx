/*
 * Shows a form page with a download to try and a reason to fill in. One hook holds the download's
 * state: the button starts it, the modal takes its visibility and progress from it, and closing
 * the modal cancels it. A finished download tells its path, and a failed one raises an alert. The
 * form's submit button depends on the reason alone.
 */
import { useState } from 'react';
import { Button, Card, ChoiceField, DownloadModal, FormContainer, TextInput, useDownload } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { failureText } from '@/utils/failure';
import { Example } from './Example';
import { tell } from './tell';

/** A form's page, with its button at the foot. */
export function Downloads() {
  const { goBack } = useStack();
  // Starts empty, which keeps the submit button off. A single space is enough to turn it on, as
  // nothing is trimmed.
  const [reason, setReason] = useState('');
  const { downloadProgress, isDownloading, handleDownload, cancelDownload } = useDownload();
  const download = () => {
    // Both outcomes go to one then, so an error thrown while telling the path would not reach the
    // alert.
    handleDownload('https://documents.practice/e-ticket', 'E-Tiket Budi S/O Santoso.pdf').then(
      (path) => tell('saved', path),
      (failure) => alert('Gagal Mengunduh', failureText(failure)),
    );
  };
  return (
    <FormContainer
      title="Downloads"
      onBack={goBack}
      submitLabel="KIRIM"
      onSubmit={() => tell('KIRIM')}
      canSubmit={reason !== ''}
    >
      <Example title="useDownload, DownloadModal">
        <Button label="Unduh E-Tiket" onPress={download} />
        <DownloadModal visible={isDownloading} progress={downloadProgress} onClose={cancelDownload} />
      </Example>
      <Example title="FormContainer, Card, ChoiceField">
        <Card>
          <ChoiceField label="Tanggal" value="" icon="calendar" onPress={() => tell('onPress Tanggal')} />
          <TextInput label="Alasan" value={reason} onChangeText={setReason} />
        </Card>
      </Example>
    </FormContainer>
  );
}
