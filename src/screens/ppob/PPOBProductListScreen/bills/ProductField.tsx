/*
 * Lets a product be picked from a sheet, with wording, icons and search taken from the kind of
 * bill. It keeps no choice of its own: `product` comes in, and `onChoose` reports the next one.
 */
import type { PpobProduct } from '@/services/wallet/catalogue';
import { FactCard } from '../../FactCard';
import { SheetField } from '../../SheetField';
import { type Bill, matchesProduct, rupiah } from './bill';

type Props = {
  texts: Bill['products'];
  products: readonly PpobProduct[];
  product?: PpobProduct;
  onChoose: (product: PpobProduct) => void;
};

/** What is bought, or who has sent the bill. */
export function ProductField({ texts, products, product, onChoose }: Props) {
  // A kind without a separate name for the chosen product uses the one from the list.
  const { placeholder, nameOf, chosenNameOf = nameOf, icon } = texts;
  // Hidden only where the first product is chosen by itself: with `needsSeveral` one product shows
  // nothing and two show the field. With a placeholder it stays, disabled while the list is empty.
  if (placeholder === undefined && products.length < (texts.needsSeveral ? 2 : 1)) return null;
  const noun = texts.noun.toLowerCase();
  const name = product && chosenNameOf(product);
  return (
    <FactCard title={texts.section}>
      <SheetField
        disabled={products.length === 0}
        choice={name ? { primary: name, secondary: product?.code } : undefined}
        price={product && rupiah(product.price)}
        placeholder={products.length ? placeholder : `Memuat ${noun}...`}
        data={products}
        onSelect={onChoose}
        title={texts.sheetTitle}
        subtitle={(count) => `${count} ${noun} tersedia`}
        renderItem={(item) => ({
          primary: nameOf(item),
          secondary: [rupiah(item.price), item.code].filter(Boolean).join(' | '),
        })}
        searchPlaceholder={texts.searchPlaceholder}
        searchFilter={texts.matches ?? matchesProduct}
        headerIcon={texts.headerIcon ?? icon}
        itemIcon={icon}
        emptyIcon="package-variant"
        emptyText={`${texts.noun} Tidak Ditemukan`}
      />
    </FactCard>
  );
}
