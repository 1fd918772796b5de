import { appStore } from '@/context';
import { storage } from '@/platform/storage';
import { people, tokenOf } from '../people';

/** The kit has no sign-in: it acts for the operator whose unit is running at the practice site. */
export function actAsOperator() {
  const app = appStore.getState();
  const operator = people.find(({ nrp }) => nrp === '18230');
  if (operator) void storage.setItem('userToken', tokenOf(operator));
  app.setSite(18);
  app.setBaseUrl(18, true);
  app.setUserData({
    nrp: '18230',
    nama: 'Agus Wijaya',
    jabatan: 'OPERATOR',
    valid_simper: '2026-12-31',
    exp_mcu: '2026-11-30',
  });
  app.getStatus();
}
