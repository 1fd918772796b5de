import { files } from '@/platform/files';
import { printPdf } from '@/platform/printPdf';
import { share } from '@/platform/share';
import { failureText } from '@/utils/failure';
import { buildExportHtml } from './exportPage';
import type { AiChatMessage } from './records';
import { showToast } from './utilities';

/**
 * The share sheet has closed once the user is back here. What was chosen there has mostly read the file by then; a mail that is
 * still being written may not have.
 */
const KEPT_MS = 60_000;

let isUnderway = false;

/** Offers the conversation as a PDF. A second tap while it is being made would only fail at the share sheet. */
export async function exportChatToPdf(messages: AiChatMessage[]) {
  if (messages.length === 0 || isUnderway) return;
  isUnderway = true;
  const name = `ai-chat-${Date.now()}`;
  try {
    const path = await printPdf(buildExportHtml(messages), name);
    if (!path) return showToast('Gagal export PDF');
    try {
      await share.open({
        url: `file://${path}`,
        title: 'Export Chat AI',
        type: 'application/pdf',
        filename: `${name}.pdf`,
      });
    } finally {
      setTimeout(() => files.remove(path).catch(() => {}), KEPT_MS); // a logout may have been faster
    }
  } catch (failure) {
    const message = failureText(failure);
    if (/cancel/i.test(message)) return;
    showToast('Gagal export PDF');
    console.log('[ExportPDF]', message);
  } finally {
    isUnderway = false;
  }
}
