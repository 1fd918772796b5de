/*
 * Fills in a transfer from a scanned code or by hand, checks it and passes it to `usePayment`. The
 * outer component only reads the route and gives the form a key; the form loads the balance and
 * the colleagues separately and derives the recipient from both the scan and the user's choice.
 * `submit` checks the recipient, the balance and the amount in that order before `pay` gets the
 * request.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Card, Icon, PriceField, Text, useLoad } from '@/components/kit';
import type { PageProps } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { useOwnOrganizationId } from '@/services/wallet/client';
import {
  getEmployeeWallet,
  getTransferRecipients,
  type TransferRecipient,
  transferEmployeeWallet,
} from '@/services/wallet/wallet';
import { greys } from '@/theme/greys';
import { AppExt } from '@/utils/rupiah';
import { MoneyForm } from '../MoneyForm';
import { PAYMENT, usePayment } from '../usePayment';
import { BalanceCard } from './BalanceCard';
import { RecipientField } from './RecipientField';
import { askedAmount, findMistake, findRecipient } from './transfer';

type Code = NonNullable<PageProps<'PPOBTransfer'>['route']['params']>;

/** Sends money to a colleague, who may have asked for it by a code. */
export function PPOBTransferScreen({ route }: PageProps<'PPOBTransfer'>) {
  const { scannedNrp, scannedAmount } = route.params ?? {};
  const wallet = useOwnOrganizationId(); // the wallet's home may turn it back as the page opens, and its colleagues with it
  // A change in any part gives a new key and so a fresh form: `useState` reads its initial value
  // only on mounting, and an amount from an earlier code would otherwise stay. A missing part
  // joins as an empty text: number 18230 without an amount ends in ",18230,".
  const form = [wallet, scannedNrp, scannedAmount].join();
  return <TransferForm key={form} scannedNrp={scannedNrp} scannedAmount={scannedAmount} />;
}

function TransferForm({ scannedNrp = '', scannedAmount }: Code) {
  const asked = askedAmount(scannedAmount);
  // Holds only what the user chose by hand. The scanned colleague is worked out at each render,
  // since the list arrives after the form has opened.
  const [picked, setPicked] = useState<TransferRecipient>();
  const [amount, setAmount] = useState(asked ?? '');
  const [notes, setNotes] = useState('');
  const payment = usePayment();

  const wallet = useLoad(getEmployeeWallet, [], { reloadsWhenLate: PAYMENT });
  // A load that runs or has failed leaves no balance, whatever data is still held. That closes the
  // submit button, and the card shows a spinner or a retry.
  const balance = wallet.isLoading || wallet.hasFailed ? undefined : wallet.data;

  const { data: recipients = [], isLoading } = useLoad(getTransferRecipients, []);
  const scanned = scannedNrp ? findRecipient(recipients, scannedNrp) : undefined;
  // A choice by hand goes before the code, also where the code's number is unknown.
  const recipient = picked ?? scanned;
  // An empty list proves nothing about the number: it may still be loading or have failed.
  const isStranger = scannedNrp !== '' && recipients.length > 0 && !scanned;
  // Depends on the flag and not on the list, whose default `[]` is a new array at each render: the
  // alert comes once for a number.
  useEffect(() => {
    if (!isStranger) return;
    alert('Penerima Tidak Ditemukan', `NRP ${scannedNrp} tidak terdaftar sebagai rekan kerja di organisasi Anda.`);
  }, [isStranger, scannedNrp]);

  function submit() {
    if (!recipient) return alert('Error', 'Pilih penerima transfer');
    if (balance === undefined) return;
    // Blank notes are sent as `undefined`, not as an empty text.
    const request = { recipientUserId: recipient.id, amount: Number(amount), notes: notes.trim() || undefined };
    const mistake = findMistake(request.amount, balance);
    if (mistake) return alert('Error', mistake);
    // The request goes in as a function, so nothing is sent before `pay` calls it.
    payment.pay({
      question: ['Konfirmasi Transfer', `Kirim ${AppExt.toRupiah(amount, 'Rp')} ke ${recipient.name}?`, 'Kirim'],
      request: () => transferEmployeeWallet(request),
      success: ['Berhasil', 'Transfer berhasil dikirim'],
      failure: 'Gagal melakukan transfer',
      history: 'PPOBWallet',
      onUnanswered: wallet.reload,
    });
  }

  // The button asks only whether there is an amount. One of 500 can be submitted, and
  // `findMistake` then answers with the minimum.
  return (
    <MoneyForm
      title="Transfer Saldo"
      icon="send"
      notes={notes}
      setNotes={setNotes}
      payment={payment}
      submitLabel="Kirim Transfer"
      canSubmit={recipient !== undefined && amount !== '' && balance !== undefined}
      onSubmit={submit}
      consequence="Transfer akan dipotong langsung dari saldo Murvex Anda"
    >
      <BalanceCard isLoading={wallet.isLoading} balance={balance} load={wallet.load} />
      <RecipientField isLoading={isLoading} recipients={recipients} recipient={recipient} onChoose={setPicked} />
      <Card style={styles.card}>
        <PriceField
          label="Nominal Transfer"
          price={amount}
          onChange={setAmount}
          placeholder={asked ? '0' : '10.000'}
          readOnly={asked !== undefined}
          suffix={asked && <Icon name="lock" color={greys.muted} />}
        />
        {asked && <Text style={styles.hint}>Jumlah ditentukan oleh penerima</Text>}
      </Card>
    </MoneyForm>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  hint: { fontSize: 12, color: greys.muted },
});
