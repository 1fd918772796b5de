import { useCallback, useState } from 'react';
import { useSending } from '@/components/kit';
import { isUnderway } from '@/context/underway';
import { alert } from '@/platform/alerts';
import { type HazardFollowUp, type HazardFollowUpItem, sendLeaveApproval } from '@/services/approval/hazardFollowUps';
import { failureText } from '@/utils/failure';
import { type FollowUpEntries, toFollowUp } from './followUp';

const subjectOf = ({ id }: HazardFollowUpItem) => `hazard ${id}`;

/** The form of the page: one for all reports, so what has been entered for one stays for the next. */
export function useFollowUp(goHome: (() => void) | undefined) {
  const [report, setReport] = useState<HazardFollowUpItem>();
  const [isOpen, setIsOpen] = useState(false);
  const [entries, setEntries] = useState<FollowUpEntries>({ action: '' });
  /** What the site has said to it. */
  const [message, setMessage] = useState<string>();
  const { isSending, send } = useSending({ servesAgain: true, subject: report && subjectOf(report) });

  const open = useCallback((report: HazardFollowUpItem) => {
    if (isUnderway(subjectOf(report))) return alert('Tindak lanjut ini sedang dikirim.');
    setReport(report);
    setIsOpen(true);
  }, []);

  const submit = (followUp: HazardFollowUp) =>
    send(() => sendLeaveApproval(followUp), {
      success: (message) => [message],
      onSuccess(_, message) {
        setIsOpen(false); // or it would stay above whatever page a notification opens now
        setMessage(message);
      },
      failure: (cause) => [`error${failureText(cause)}`],
      onRead: goHome,
    });
  const confirm = (followUp: HazardFollowUp) =>
    alert('Confirmation', 'Anda akan mengirim tindak lanjut ini ?', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'OK', onPress: () => void submit(followUp) },
    ]);
  const followUp = toFollowUp(report, entries);

  return {
    open,
    message,
    form: {
      report,
      visible: isOpen,
      onClose: () => setIsOpen(false),
      entries,
      enter: (change: Partial<FollowUpEntries>) => setEntries((entries) => ({ ...entries, ...change })),
      isSending,
      /** Missing until everything is there. */
      onSend: followUp && (() => confirm(followUp)),
    },
  };
}
