/*
 * Holds the form for a paylater topup: it loads the limit usage, warns while an amount is typed,
 * and checks again on submit. `limitOf` turns the usage into the limit that the card, the warning
 * and `findMistake` share. A request that passes goes to `usePayment` together with its question
 * and messages. The organisation's id is the key of the form, so a change of organisation drops
 * the typed values and loads the usage anew.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, Icon, PriceField, Text, useLoad } from '@/components/kit';
import { alert } from '@/platform/alerts';
import { useOwnOrganizationId } from '@/services/wallet/client';
import { createEmployeeTopup, getEmployeeLimitUsage } from '@/services/wallet/wallet';
import { AppExt } from '@/utils/rupiah';
import { MoneyForm } from '../MoneyForm';
import { usePayment } from '../usePayment';
import { LimitCard } from './LimitCard';
import { findMistake, limitOf } from './limit';
import { PaymentMethods } from './PaymentMethods';

/** Asks the organisation for money on credit, as far as the month's limit allows. */
export const PPOBTopupScreen = () => <TopupForm key={useOwnOrganizationId()} />; // each organisation has its own limit

function TopupForm() {
  // The amount stays text so that an empty field can be told from a typed 0.
  const [amount, setAmount] = useState('');
  const [notes, setNotes] = useState('');
  const payment = usePayment();

  const { data: usage, isLoading } = useLoad(getEmployeeLimitUsage, []);
  // It is undefined both before the usage arrives and where no limit applies.
  const limit = usage && limitOf(usage);
  const isUnset = limit?.monthlyLimit === 0;
  // With 500,000 left, 500,000 passes and 500,001 warns. A limit of 0 is left out because the card
  // already explains it.
  const isTooMuch = limit !== undefined && !isUnset && Number(amount) > limit.most;

  function submit() {
    // An amount that is too high or too low leaves the button enabled, so this is where it is
    // stopped, with a reason.
    const mistake = findMistake(Number(amount), limit);
    if (mistake) return alert(...mistake);
    // The request is fixed before the question is asked, so what is confirmed is what is sent.
    // Notes of nothing but spaces are left out.
    const request = { amount: Number(amount), paymentMethod: 'PAYLATER', notes: notes.trim() || undefined } as const;
    payment.pay({
      question: ['Konfirmasi Topup', `Ajukan topup ${AppExt.toRupiah(amount, 'Rp')} via Paylater?`, 'Ajukan'],
      request: () => createEmployeeTopup(request),
      success: ['Berhasil', 'Permintaan topup Paylater berhasil dibuat'],
      failure: 'Gagal membuat topup',
      namesLimit: true,
      history: 'PPOBTopupHistory',
    });
  }

  return (
    <MoneyForm
      title="Topup Saldo"
      icon="cash"
      notes={notes}
      setNotes={setNotes}
      payment={payment}
      submitLabel="Ajukan Topup"
      canSubmit={amount !== '' && !isLoading && !isUnset}
      onSubmit={submit}
      consequence="Topup paylater akan diproses oleh admin organisasi"
    >
      <LimitCard isLoading={isLoading} limit={limit} />
      <Card style={styles.card}>
        <PriceField label="Nominal Topup" price={amount} onChange={setAmount} placeholder="100.000" error={isTooMuch} />
        {isTooMuch && (
          <View role="alert" aria-live="polite" style={styles.warning}>
            <Icon name="alert-circle" size={16} color="#C62828" />
            <Text style={styles.warningText}>Melebihi maks. topup {AppExt.toRupiah(limit.most, 'Rp')}</Text>
          </View>
        )}
      </Card>
      <PaymentMethods />
    </MoneyForm>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  warningText: { flex: 1, fontSize: 13, color: '#C62828' },
});
