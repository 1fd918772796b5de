/*
 * Lists the products for a typed number and leads the chosen one to the purchase page, with an
 * inquiry in between for the types that have one. `useOffers` supplies the number, the operator
 * and the products, while this component handles the choice and explains an empty list. An
 * inquiry's outcome counts only while the page is in front and the number is still the one asked
 * about.
 */
import { type ComponentProps, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { List, LoadingIndicator, LoadingModal, PageContainer } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { keyboard } from '@/platform/keyboard';
import type { PpobProduct } from '@/services/wallet/catalogue';
import { refusalOf } from '@/utils/failure';
import { getProductTypeLabel, getProductTypeSubtitle } from '../../productDisplay';
import { NoProducts } from '../NoProducts';
import { ProductCard } from '../ProductCard';
import type { LayoutProps } from '../products';
import { inquiryFor } from './inquiry';
import { NumberField } from './NumberField';
import { useOffers } from './useOffers';

/** Offers what a number can buy: phone credit, data, and whatever else has no layout of its own. */
export function ProductList({ productType }: LayoutProps) {
  const { goBack, navigate, isFocused } = useStack();
  const offers = useOffers(productType);
  const { isForPhones, number, isDetecting, operator } = offers;
  const [isInquiring, setIsInquiring] = useState(false);
  const newest = useRef(number);
  // Runs after every render, so a `choose` made for an earlier number can still see the current
  // one.
  useEffect(() => {
    newest.current = number;
  });

  const choose = useCallback(
    async (product: PpobProduct) => {
      if (!number.trim()) return alert('Perhatian', 'Masukkan nomor pelanggan terlebih dahulu');
      const purchase = { product, customerNumber: number, productType };
      const inquire = inquiryFor(productType.name);
      // Types without an inquiry go straight on, with no payload.
      if (!inquire) return navigate('PPOBPurchase', purchase);
      // Asked when the outcome arrives, not before. Closing the loading layer goes back, so a late
      // answer then opens no page, and a late failure shows no alert.
      const isWaitedFor = () => isFocused() && newest.current === number;
      keyboard.dismiss(); // it would go on typing under the layer that covers the page
      setIsInquiring(true);
      try {
        const inquiryPayload = await inquire(number, product.code);
        if (isWaitedFor()) navigate('PPOBPurchase', { ...purchase, inquiryPayload });
      } catch (failure) {
        if (isWaitedFor()) alert('Error', refusalOf(failure) || 'Inquiry gagal');
      }
      // Reached after success, failure and an ignored outcome alike, so the layer doesn't stay.
      setIsInquiring(false);
    },
    [number, productType, navigate, isFocused],
  );

  // The order matters: a missing phone number comes before detection, and detection before an
  // unknown operator, so nobody is told to correct a number that is missing or still being looked
  // up. What is left is a type without products.
  function reasonForNone(): ComponentProps<typeof NoProducts> {
    if (isForPhones && !number.trim())
      return { icon: 'phone', title: 'Masukkan Nomor HP', text: 'Produk akan tampil sesuai operator nomor' };
    if (isDetecting) return { title: 'Mendeteksi Operator', text: 'Mohon tunggu sebentar' };
    if (offers.isUnknown)
      return {
        icon: 'phone-alert',
        title: 'Operator Tidak Ditemukan',
        text: 'Periksa kembali nomor HP yang dimasukkan',
      };
    return { icon: 'package-variant', title: 'Tidak Ada Produk', text: 'Produk belum tersedia untuk layanan ini' };
  }

  return (
    <PageContainer
      title={getProductTypeLabel(productType.name)}
      subtitle={getProductTypeSubtitle(productType.name)}
      onBack={goBack}
      bottom={
        <NumberField
          value={number}
          onChange={offers.changeNumber}
          isForPhones={isForPhones}
          isDetecting={isDetecting}
          operatorName={operator?.name}
        />
      }
    >
      {offers.isLoading ? (
        <LoadingIndicator />
      ) : (
        <List
          data={offers.products}
          renderItem={({ item }) => <ProductCard product={item} onPress={choose} />}
          keyExtractor={keyOf}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={<NoProducts {...reasonForNone()} />}
          refreshing={offers.isRefreshing}
          onRefresh={offers.refresh}
          contentContainerStyle={styles.cards}
        />
      )}
      <LoadingModal isVisible={isInquiring} text="Memproses inquiry..." onClose={goBack} />
    </PageContainer>
  );
}

/**
 * The place in the list stands in for an empty id, as products without one would otherwise share a
 * key.
 */
const keyOf = ({ id }: PpobProduct, place: number) => id || String(place);

/**
 * `flexGrow` lets the content fill the list's height even when there are few cards or only the
 * reason for none.
 */
const styles = StyleSheet.create({
  cards: { flexGrow: 1, gap: 12, padding: 16 },
});
