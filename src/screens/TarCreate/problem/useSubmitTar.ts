/*
 * Files a finished TAR form and reports back to the user. The entries go to createTar along with a
 * callback, and toTarReport builds the report from whatever attachments that callback receives.
 * Both outcomes become a title and a text for an alert.
 */
import { useSending } from '@/components/kit';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { events } from '@/platform/events';
import { NEW_TAR } from '@/screens/TechnicalAnalysisReport/useGetListTar';
import { createTar } from '@/services/fin/technicalReports';
import { explainFailure, type TarEntries, toTarReport } from './tarReport';

/** Files the report. `onSuccess` shows the thanks, while the history underneath loads anew. */
export function useSubmitTar(onSuccess: () => void) {
  const publicName = useApp(publicNameOf);
  const { isSending, isUnderway, send } = useSending({ subject: NEW_TAR });

  const handleSubmitTar = (entries: TarEntries) =>
    send(() => createTar(publicName, entries.selectedImages, (attachments) => toTarReport(entries, attachments)), {
      success: () => ['Sukses', 'Berhasil menambahkan TAR'] as const,
      failure: (cause) => ['Error', explainFailure(cause)],
      onSuccess([title, text]) {
        onSuccess();
        // useGetListTar names the same NEW_TAR in reloadsWhenLate, so the two must stay alike for
        // the history to load again.
        events.emit('form:arrivedLate', NEW_TAR);
        alert(title, text);
      },
    });

  return { isSending, isUnderway, handleSubmitTar };
}
