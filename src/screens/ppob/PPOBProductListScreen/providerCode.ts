import type { PpobProductType, PpobProvider } from '@/services/wallet/catalogue';
import { normalizeProductCategory } from '../productDisplay';

/** By which an operator or a game sells a type of product: where it has one code alone, that serves for everything. */
export function getProviderCodeForProductType(entries: PpobProvider['providerCodes'], { id, name }: PpobProductType) {
  const category = normalizeProductCategory(name);
  const match = entries.find(
    (entry) =>
      (id && entry.productTypeId === id) || (category && normalizeProductCategory(entry.productTypeName) === category),
  );
  return match?.code || (entries.length === 1 && entries[0]?.code) || undefined;
}
