/*
 * Takes a customer from choosing a product and typing a number, through the inquiry, to the
 * payment, with all that differs between kinds of bill read from `bill`. The entries live in
 * `number`, `months` and `product`, and `ask` freezes them into `asked`, which starts the inquiry.
 * `bill.read` turns the answer into `details`, which fill the cards and, by `toPay`, decide
 * whether the pay button is there. `pay` then sends what was asked, not what stands in the fields,
 * together with the answer it led to.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import {
  FormBody,
  LoadingIndicator,
  LoadingModal,
  PageContainer,
  type ScrollView,
  SendBar,
  scrollToField,
  useLoad,
} from '@/components/kit';
import { useApp } from '@/context';
import type { StackNavigation } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { keyboard } from '@/platform/keyboard';
import { RefreshControl } from '@/platform/RefreshControl';
import type { PpobProduct } from '@/services/wallet/catalogue';
import { refusalOf } from '@/utils/failure';
import { look } from '../../look';
import { usePurchase } from '../../usePurchase';
import { CheckButton } from '../CheckButton';
import { fetchProducts, type LayoutProps } from '../products';
import { type Asked, type Bill, orderOf, rupiah, toMonths } from './bill';
import { CustomerCard } from './CustomerCard';
import { DetailCards } from './DetailCards';
import { ProductField } from './ProductField';

/** Finds out what a customer has to pay, and pays it. */
export function BillPage({ productType, bill }: LayoutProps & { bill: Bill }) {
  const navigation = useNavigation<StackNavigation>();
  const employee = useApp((app) => app.userData.nama);
  const [number, setNumber] = useState('');
  const [months, setMonths] = useState('1');
  const { products, product, setProduct, isLoading, isRefreshing, load } = useProducts(productType, bill);

  /** Nothing once an entry has changed: then its answer is gone, also while it is on its way. */
  const [asked, setAsked] = useState<Asked>();
  // With nothing asked the loader gives undefined and no request goes out. `ask` makes a new
  // object on each press, so the same entries can be asked about again.
  const inquiry = useLoad(async () => asked && bill.inquire(asked), [bill, asked], {
    onFailure: (failure) => alert('Error', refusalOf(failure) || bill.inquiryFailure),
  });
  // The load may still hold data when `asked` is cleared, so both are needed: this is what takes
  // an outdated answer off the page at once.
  const answer = asked && inquiry.data;
  // Read anew on each render, so where the answer outlives the choice, another product changes the
  // price without another inquiry.
  const details = answer && bill.read(answer, product);

  const { isSending, isLocked, buy } = usePurchase();
  // The load's own state counts only once something is asked, or its empty run could cover the
  // page.
  const isBusy = (asked !== undefined && inquiry.isLoading) || isSending;

  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const result = useRef<ComponentRef<typeof View>>(null);
  // Runs after the cards are rendered, so that the ref has a place to scroll to.
  useEffect(() => {
    if (answer) scrollToField(scroll.current, result.current);
  }, [answer]);

  function changeNumber(text: string) {
    setNumber(text);
    setAsked(undefined);
  }
  function changeMonths(text: string) {
    setMonths(text);
    setAsked(undefined);
  }
  // A token's answer stays, since its inquiry goes by the meter number alone. For the other kinds
  // the product code was part of the question.
  function choose(chosen: PpobProduct) {
    setProduct(chosen);
    if (!bill.isForAnyProduct) setAsked(undefined);
  }
  function refresh() {
    if (bill.isDroppedByPull) setAsked(undefined);
    void load();
  }

  const isProductMissing = !product && !bill.isForAnyProduct;
  // The text to show, or false when all is there. The product comes before the number, and a
  // number of nothing but spaces counts as missing.
  const missing = isProductMissing ? bill.missing.product : number.trim() === '' && bill.missing.number;
  function ask() {
    if (missing) return alert('Perhatian', missing);
    keyboard.dismiss(); // or the field under the busy layer could still be typed into
    // The code can be empty only where the inquiry needs no product, as `missing` stops the
    // others. Months left empty go out as 1, and 99 as 12.
    setAsked({ number: number.trim(), productCode: product?.code ?? '', months: toMonths(months) });
  }

  // The checks also narrow the types: an answer implies `asked`. A `toPay` of 0 still has its pay
  // button, but the question then names no amount.
  function pay() {
    if (!answer || !details) return alert('Perhatian', bill.missing.answer);
    if (!product) return alert('Perhatian', bill.missing.product);
    const { toPay = 0 } = details;
    const amount = toPay > 0 ? rupiah(toPay) : '';
    buy({
      question: ['Konfirmasi Pembayaran', bill.question(amount, asked.number)],
      order: orderOf(bill, asked, product, answer, employee),
      kind: bill.number.savedAs,
      // Replaces this page, so that going back from the receipt doesn't lead to the bill just
      // paid.
      onBought: (transactionId) => navigation.replace('PPOBTransactionDetail', { transactionId }),
    });
  }

  return (
    <PageContainer title={bill.title} subtitle={bill.subtitle} onBack={navigation.goBack}>
      {isLoading ? (
        <LoadingIndicator />
      ) : (
        <FormBody
          isLocked={isLocked}
          scrollRef={scroll}
          foot={
            details?.toPay !== undefined && (
              <SendBar
                label="Bayar Sekarang"
                icon="shield-check"
                color={look.deep}
                isSending={isSending}
                onPress={pay}
              />
            )
          }
          refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} colors={[look.accent]} />}
          contentContainerStyle={styles.content}
        >
          <ProductField texts={bill.products} products={products} product={product} onChoose={choose} />
          <CustomerCard
            bill={bill}
            number={number}
            onNumberChange={changeNumber}
            months={months}
            onMonthsChange={changeMonths}
          />
          <CheckButton
            label={bill.checkLabel ?? 'Cek Tagihan'}
            icon="file-search"
            onPress={ask}
            disabled={Boolean(missing)}
            isChecking={isBusy}
            isAnswered={details !== undefined && !isBusy}
          />
          <DetailCards ref={result} details={details} />
        </FormBody>
      )}
      <LoadingModal isVisible={isBusy} text={bill.busyText} onClose={navigation.goBack} />
    </PageContainer>
  );
}

/** What there is of the type, and which of it is chosen. */
function useProducts(productType: LayoutProps['productType'], { products: { placeholder } }: Bill) {
  const { data: products = [], ...loaded } = useLoad(() => fetchProducts(productType), [productType]);
  const [chosen, setProduct] = useState<PpobProduct>();
  // Only kinds without a placeholder choose by themselves. The state is set while rendering, which
  // React follows with another render at once; `!chosen` keeps that from repeating.
  const first = placeholder === undefined ? products[0] : undefined;
  if (!chosen && first) setProduct(first);
  /** Its price may have changed since. */
  const product = products.find(({ id }) => id === chosen?.id) ?? chosen;
  return { ...loaded, products, product, setProduct };
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
});
