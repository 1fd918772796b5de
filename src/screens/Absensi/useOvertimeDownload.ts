/*
 * Gives a screen the state of a download and a function that starts one for the overtime report.
 */
import { useDownload } from '@/components/kit';
import { appStore } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { getOvertimeReportUrl } from '@/services/attendance/records';
import { failureText } from '@/utils/failure';

/** Downloads the signed-in employee's overtime report. */
export function useOvertimeDownload() {
  const { handleDownload, ...download } = useDownload();

  async function downloadOvertime() {
    // Read at the press, so the report is for whoever is signed in then, and store changes don't
    // redraw the screen.
    const app = appStore.getState();
    const { nrp, nama = '' } = app.userData;
    // Building the address stands inside the try too, so a failure there also ends in the alert.
    try {
      const url = getOvertimeReportUrl(publicNameOf(app), nrp);
      await handleDownload(url, `KW7-INDEX-${nrp}_${nama}-${Date.now()}.pdf`);
    } catch (failure) {
      alert('Gagal Mengunduh', failureText(failure, 'Terjadi kesalahan saat mengunduh file. Silakan coba lagi.'));
    }
  }

  return { ...download, downloadOvertime };
}
