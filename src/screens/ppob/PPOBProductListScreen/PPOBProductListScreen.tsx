import { useLayoutEffect } from 'react';
import { appStore, useApp } from '@/context';
import type { PageProps } from '@/context/navigation';
import { organizationIdOfUser } from '@/context/organization';
import type { PpobProductType } from '@/services/wallet/catalogue';
import { setPpobAuth } from '@/services/wallet/client';
import { BillPage } from './bills/BillPage';
import { billFor } from './bills/kinds';
import { ProductList } from './list/ProductList';
import type { LayoutProps } from './products';
import { GameVouchers } from './vouchers/GameVouchers';

const anything: PpobProductType = { id: '', name: '' };

/** All that can be bought of one kind, from phone credit to the water bill. */
export function PPOBProductListScreen({ route }: PageProps<'PPOBProductList'>) {
  const nrp = useApp((app) => String(app.userData.nrp ?? ''));
  const productType = route.params?.productType ?? anything;
  // Before the layout asks for its products: who pays may be the organisation of the employee's record.
  useLayoutEffect(() => {
    if (!nrp) return;
    const organizationId = organizationIdOfUser(appStore.getState());
    setPpobAuth({ userId: nrp, ...(organizationId && { organizationId }) });
  }, [nrp]);
  return <Layout key={[nrp, productType.id, productType.name].join()} productType={productType} />;
}

function Layout({ productType }: LayoutProps) {
  const { name } = productType;
  const bill = billFor(name);
  if (/voucher/i.test(name) && /game/i.test(name)) return <GameVouchers productType={productType} />;
  return bill ? <BillPage productType={productType} bill={bill} /> : <ProductList productType={productType} />;
}
