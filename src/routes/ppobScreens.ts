/*
 * Registers the pages of the wallet and its shop: products, purchase, transactions, top-up and
 * transfer. The parameter types are built from those of the catalogue service, so a change there
 * shows up as a type error at the openers. Parameters lead from the product list, chosen by type,
 * to a purchase and to the detail of one transaction.
 */
import type { InquiryPayload, PpobProduct, PpobProductType, PpobTransaction } from '@/services/wallet/catalogue';
import { routeTable } from './routeTable';

/** What is to be bought for whom. */
export type PpobPurchaseParams = {
  /**
   * The product and the customer's number are required together; the remaining fields are
   * optional, and a screen can't count on them.
   */
  product: PpobProduct;
  customerNumber: string;
  productType?: PpobProductType;
  /** What the service has answered about the customer. */
  inquiryPayload?: InquiryPayload;
  gameUsername?: string;
  serverId?: string;
  period?: string;
};

/** Each route with the parameters that its opener passes. */
export type PpobRoutes = {
  PPOBHome: undefined;
  /**
   * An opener that passes an object must name the type, but it may also pass nothing, so the
   * screen needs an answer for a missing type.
   */
  PPOBProductList: { productType: PpobProductType } | undefined;
  PPOBPurchase: PpobPurchaseParams | undefined;
  PPOBTransactionHistory: undefined;
  /**
   * Takes its type from the transaction itself, so the two can't drift apart.
   */
  PPOBTransactionDetail: { transactionId: PpobTransaction['id'] } | undefined;
  PPOBWallet: undefined;
  PPOBTopup: undefined;
  PPOBTopupHistory: undefined;
  /** What a code says that was scanned. */
  PPOBTransfer: { scannedNrp?: string; scannedAmount?: string } | undefined;
  PPOBNotification: undefined;
};

export const ppobScreens = routeTable<PpobRoutes>({
  PPOBHome: { componentPath: 'src/screens/ppob/PPOBHomeScreen', load: () => import('@/screens/ppob/PPOBHomeScreen') },
  PPOBProductList: {
    componentPath: 'src/screens/ppob/PPOBProductListScreen',
    load: () => import('@/screens/ppob/PPOBProductListScreen'),
  },
  PPOBPurchase: {
    componentPath: 'src/screens/ppob/PPOBPurchaseScreen',
    load: () => import('@/screens/ppob/PPOBPurchaseScreen'),
  },
  PPOBTransactionHistory: {
    componentPath: 'src/screens/ppob/PPOBTransactionHistoryScreen',
    load: () => import('@/screens/ppob/PPOBTransactionHistoryScreen'),
  },
  PPOBTransactionDetail: {
    componentPath: 'src/screens/ppob/PPOBTransactionDetailScreen',
    load: () => import('@/screens/ppob/PPOBTransactionDetailScreen'),
  },
  PPOBWallet: {
    componentPath: 'src/screens/ppob/PPOBWalletScreen',
    load: () => import('@/screens/ppob/PPOBWalletScreen'),
  },
  PPOBTopup: {
    componentPath: 'src/screens/ppob/PPOBTopupScreen',
    load: () => import('@/screens/ppob/PPOBTopupScreen'),
  },
  PPOBTopupHistory: {
    componentPath: 'src/screens/ppob/PPOBTopupHistoryScreen',
    load: () => import('@/screens/ppob/PPOBTopupHistoryScreen'),
  },
  PPOBTransfer: {
    componentPath: 'src/screens/ppob/PPOBTransferScreen',
    load: () => import('@/screens/ppob/PPOBTransferScreen'),
  },
  PPOBNotification: {
    componentPath: 'src/screens/ppob/PPOBNotificationScreen',
    load: () => import('@/screens/ppob/PPOBNotificationScreen'),
  },
});
