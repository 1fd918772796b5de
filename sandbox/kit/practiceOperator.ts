import { appStore } from '@/context';

/** The kit has no sign-in: it acts for the operator whose unit is running at the practice site. */
export function actAsOperator() {
  const app = appStore.getState();
  app.setBaseUrl(18, true);
  app.setUserData({ nrp: '18230', nama: 'Agus Wijaya' });
  app.getStatus();
}
