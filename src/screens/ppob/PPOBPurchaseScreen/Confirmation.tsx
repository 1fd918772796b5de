/*
 * Shows a purchase for a last check and starts it on a press. The facts, the amount and the order
 * all come from the same `purchase` through the functions of its module, so what is read and what
 * is sent have one source. `usePurchase` does the asking and sending, and its state locks the
 * button.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Button, Card, FigureRow, PageContainer, ScrollView, Text } from '@/components/kit';
import { useApp } from '@/context';
import type { StackNavigation } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { greys } from '@/theme/greys';
import { AppExt } from '@/utils/rupiah';
import { FactCard } from '../FactCard';
import { IconDisc } from '../IconDisc';
import { look } from '../look';
import { getProductDisplay, isPhoneType } from '../productDisplay';
import { BOUGHT, usePurchase } from '../usePurchase';
import { amountToPay, CUSTOMER_NUMBER, type Purchase, purchaseFacts, toOrder } from './purchase';

export function Confirmation({ purchase }: { purchase: Purchase }) {
  const { goBack, popToTop, replace } = useNavigation<StackNavigation>();
  // Goes into the order as the customer's name only where the inquiry brought none.
  const employeeName = useApp((app) => app.userData.nama ?? '');
  const { buy, isSending, isLocked } = usePurchase();
  const { product, productType, customerNumber } = purchase;

  // The question repeats product and number, the two things that decide what is delivered and to
  // whom. `productType` can be missing from the route's parameters, hence the optional access to
  // its name.
  const confirm = () =>
    buy({
      question: ['Konfirmasi Pembelian', `Beli ${getProductDisplay(product).title} untuk ${customerNumber}?`],
      order: toOrder(purchase, employeeName),
      kind: isPhoneType(productType?.name) ? 'phone' : undefined,
      namesLimit: true,
      // Runs with the ID of the new transaction. `replace` puts the details where this page was,
      // so going back from them doesn't lead to the button for a purchase already made; the other
      // choice returns to the first page of the stack.
      onBought: (transactionId) =>
        alert(...BOUGHT, [
          { text: 'Kembali', style: 'cancel', onPress: popToTop },
          { text: 'Lihat Detail', onPress: () => replace('PPOBTransactionDetail', { transactionId }) },
        ]),
    });

  // The labels serve as keys, so no two facts may share one. The row of the customer number is
  // found by its label too and gets the larger type.
  return (
    <PageContainer title="Konfirmasi" subtitle="Periksa detail pembelian" onBack={goBack}>
      <ScrollView contentContainerStyle={styles.content}>
        <IconDisc icon="cart" />
        <FactCard title="Detail Produk">
          {purchaseFacts(purchase).map(([label, value]) => (
            <FigureRow key={label} label={label} value={value} {...(label === CUSTOMER_NUMBER && unmistakable)} />
          ))}
        </FactCard>
        <Card>
          <FigureRow
            label="Total Bayar"
            value={AppExt.toRupiah(amountToPay(purchase), 'Rp')}
            labelStyle={styles.total}
            valueStyle={styles.amount}
          />
        </Card>
        <Button
          label="Bayar Sekarang"
          icon="shield-check"
          backgroundColor={look.deep}
          onPress={confirm}
          disabled={isLocked}
          loading={isSending}
        />
        <Text style={styles.promise}>Transaksi aman & terenkripsi</Text>
      </ScrollView>
    </PageContainer>
  );
}

/**
 * Label and value of a row differ in size but share a line height, 28 for the number and 33 for
 * the total, which keeps them level with each other.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  numberLabel: { lineHeight: 28 },
  number: { fontSize: 18, lineHeight: 28, fontWeight: '700' },
  total: { fontSize: 15, lineHeight: 33, fontWeight: '600', color: greys.title },
  amount: { fontSize: 22, lineHeight: 33, fontWeight: '700', color: look.accent },
  promise: { fontSize: 12, textAlign: 'center', color: greys.muted },
});

/** What is bought for another number is lost. */
const unmistakable = { labelStyle: styles.numberLabel, valueStyle: styles.number };
