import { pendingScreen, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type PpobRoutes = {
  PPOBHome: undefined;
  PPOBProductList: undefined;
  PPOBPurchase: undefined;
  PPOBTransactionHistory: undefined;
  PPOBTransactionDetail: undefined;
  PPOBWallet: undefined;
  PPOBTopup: undefined;
  PPOBTopupHistory: undefined;
  PPOBTransfer: undefined;
  PPOBNotification: undefined;
};

export const ppobScreens = routeTable<PpobRoutes>({
  PPOBHome: pendingScreen('src/screens/ppob/PPOBHomeScreen'),
  PPOBProductList: pendingScreen('src/screens/ppob/PPOBProductListScreen'),
  PPOBPurchase: pendingScreen('src/screens/ppob/PPOBPurchaseScreen'),
  PPOBTransactionHistory: pendingScreen('src/screens/ppob/PPOBTransactionHistoryScreen'),
  PPOBTransactionDetail: pendingScreen('src/screens/ppob/PPOBTransactionDetailScreen'),
  PPOBWallet: pendingScreen('src/screens/ppob/PPOBWalletScreen'),
  PPOBTopup: pendingScreen('src/screens/ppob/PPOBTopupScreen'),
  PPOBTopupHistory: pendingScreen('src/screens/ppob/PPOBTopupHistoryScreen'),
  PPOBTransfer: pendingScreen('src/screens/ppob/PPOBTransferScreen'),
  PPOBNotification: pendingScreen('src/screens/ppob/PPOBNotificationScreen'),
});
