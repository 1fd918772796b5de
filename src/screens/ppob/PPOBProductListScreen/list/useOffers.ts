import { useEffect, useState } from 'react';
import { useLoad } from '@/components/kit';
import { detectOperator, type PpobProductType } from '@/services/wallet/catalogue';
import { isPhoneType } from '../../productDisplay';
import { fetchProducts } from '../products';
import { operatorOf } from './operator';

/** How long typing has to rest before the service is asked, in milliseconds. */
const PAUSE = 500;

/** The products of a type. Those for phones follow the number, and nothing stays that belongs to an earlier one. */
export function useOffers(productType: PpobProductType) {
  const isForPhones = isPhoneType(productType.name);
  const [number, setNumber] = useState('');
  const isAskable = isForPhones && number.trim().length >= 3;
  /** The number whose operator is looked for; none while one is being typed. */
  const [asked, setAsked] = useState<string>();
  const isAsked = asked !== undefined;
  useEffect(() => {
    if (isAsked || !isAskable) return;
    const timer = setTimeout(() => setAsked(number), PAUSE);
    return () => clearTimeout(timer);
  }, [isAsked, isAskable, number]);

  const detection = useLoad(
    async () =>
      isAsked ? operatorOf(asked, productType, await detectOperator(asked).catch(() => undefined)) : undefined,
    [asked, isAsked, productType],
  );
  const operator = detection.data;
  const hasOffers = !isForPhones || operator !== undefined;
  const products = useLoad(
    async () => (hasOffers ? fetchProducts(productType, operator?.providerCode) : []),
    [operator, hasOffers, productType],
  );

  function refresh() {
    if (hasOffers) void products.load();
    else if (isAsked) void detection.reload();
    else if (isAskable) setAsked(number);
  }

  return {
    isForPhones,
    number,
    changeNumber(text: string) {
      setNumber(text);
      setAsked(undefined);
    },
    isDetecting: isAskable && (!isAsked || detection.isLoading),
    operator,
    /** Nobody runs it. */
    isUnknown: isAsked && !detection.isLoading && !operator,
    products: products.data,
    isLoading: hasOffers && products.isLoading,
    isRefreshing: products.isRefreshing,
    refresh,
  };
}
