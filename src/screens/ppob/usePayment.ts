import { type Notice, useQuestion, useSending } from '@/components/kit';
import { onceLeft, useStack } from '@/context/navigation';
import { isUnderway } from '@/context/underway';
import { alert } from '@/platform/alerts';
import { IN_DOUBT, isInDoubt } from '@/services/http';
import { getOrganizationId, visitOrganization } from '@/services/wallet/client';
import { refusalOf } from '@/utils/failure';
import { recordIn } from '@/utils/reply';

/** The `subject` of all payments. What shows money takes it as its `reloadsWhenLate`, and loads again after a late payment. */
export const PAYMENT = 'payment';

type Payment<Reply> = {
  /** Asks whether to pay whom how much. `answer` is the button that pays; the other one says "Batal". */
  question: readonly [title: string, text: string, answer: string];
  /**
   * Sends what the question has named. What has to follow a success in any case comes here after it, such as saving the
   * customer's number. It must not fail: the user would read that the payment was refused.
   */
  request: () => Promise<Reply>;
  success: Notice;
  /** Replaces that alert and the way back: to open the receipt, for example. Whoever has left the page reads the alert. */
  onPaid?: (reply: Reply) => void;
  /** What the user reads if the payment fails and the service gives no reason. */
  failure: string;
  /** If the user's limit is spent, the alert says so in its title. */
  namesLimit?: boolean;
  /** The page where the user can see whether a payment has arrived, after the service has never answered. */
  history: 'PPOBTransactionHistory' | 'PPOBWallet' | 'PPOBTopupHistory';
  /** Runs if the service has never answered. The money may have left, so the page loads its balance again. */
  onUnanswered?: () => void;
};

/**
 * The only way to pay. It asks the user, sends once, and says whether the service has accepted, refused or never answered.
 * Until the service has answered, nothing else can be paid, whatever page the user opens.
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
    /** The payment is on its way. */
    isSending,
    /** The payment is on its way or has been accepted: the form's entries must not change any more. */
    isLocked,
    pay,
  };
}
