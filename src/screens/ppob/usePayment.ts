import { type Notice, useQuestion, useSending } from '@/components/kit';
import { onceLeft, useStack } from '@/context/navigation';
import { isUnderway } from '@/context/underway';
import { alert } from '@/platform/alerts';
import { IN_DOUBT, isInDoubt } from '@/services/http';
import { getOrganizationId, visitOrganization } from '@/services/wallet/client';
import { refusalOf } from '@/utils/failure';
import { recordIn } from '@/utils/reply';

/** What `reloadsWhenLate` by this name loads anew when a payment may have arrived. */
export const PAYMENT = 'payment';

type Payment<Reply> = {
  /** Names who or what is paid, and how much. The answer sends it, and "Batal" doesn't. */
  question: readonly [title: string, text: string, answer: string];
  /**
   * Sends what the question has named. What has to follow a success wherever the user is by then belongs here, too, and must
   * not fail: the payment would be told as refused.
   */
  request: () => Promise<Reply>;
  success: Notice;
  /** Follows in place of that alert and the way back. Whoever has left the page reads the alert all the same. */
  onPaid?: (reply: Reply) => void;
  /** Is told where the service gives no reason. */
  failure: string;
  /** A refusal for a spent limit has a title of its own. */
  namesLimit?: boolean;
  /** Shows what became of a payment that was never answered. */
  history: 'PPOBTransactionHistory' | 'PPOBWallet' | 'PPOBTopupHistory';
  /** Loads again what the page shows of the money, which may have left. */
  onUnanswered?: () => void;
};

/**
 * The only way for money to leave. It asks once, sends what was confirmed once, and tells whether that was accepted, refused or
 * never answered. Until the service has answered, nothing else can be paid, from whatever page.
 */
export function usePayment() {
  const { navigate } = useStack();
  const { isSending, isLocked, send } = useSending({ subject: PAYMENT });
  const ask = useQuestion();

  function pay<Reply>(payment: Payment<Reply>) {
    const { question, request, success, onPaid, failure, namesLimit, history, onUnanswered } = payment;
    if (isLocked) return;
    if (isUnderway(PAYMENT)) return alert('Pembayaran sebelumnya masih diproses');

    const organizationId = getOrganizationId();

    function explain(cause: unknown): Notice {
      const isLimit = namesLimit && recordIn(recordIn(cause).data).error === 'LIMIT_EXCEEDED';
      const title = isLimit ? 'Limit Terlampaui' : 'Gagal';
      const text = refusalOf(cause) || failure;
      if (!isInDoubt(cause)) return [title, text];
      onUnanswered?.();
      const open = () => {
        visitOrganization(organizationId); // the wallet may have turned to another since
        navigate(history);
        onceLeft(history, visitOrganization);
      };
      return [title, `${text}\n\n${IN_DOUBT}`, { text: 'Lihat Riwayat', open }];
    }

    const confirm = () =>
      send(request, {
        success: () => success,
        failure: explain,
        onSuccess: onPaid && ((_, reply) => onPaid(reply)),
      });
    const [title, text, answer] = question;
    ask({ title, text, no: 'Batal', yes: { text: answer, onPress: confirm } });
  }

  return {
    /** The service has yet to answer. */
    isSending,
    /** From the answer to the question on, until the payment has failed or the page is left: entries don't change. */
    isLocked,
    pay,
  };
}
