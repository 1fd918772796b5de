import { getProducts, type PpobProductType } from '@/services/wallet/catalogue';

/** Each lays the page out for what is bought. */
export type LayoutProps = { productType: PpobProductType };

/** What there is of a type, or what one provider has of it. */
export async function fetchProducts({ id }: PpobProductType, providerCode?: string) {
  const { items } = await getProducts({ page: 1, perPage: 100, productTypeId: id || undefined, providerCode });
  return items;
}
