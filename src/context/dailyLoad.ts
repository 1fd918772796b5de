import { ahead } from '@/utils/ahead';
import { appStore } from './store';

/** Everything that the home page needs of the shared record. Tells how the fit-to-work form and the home data have fared. */
export const dailyLoad = ahead(() => {
  const { getFtwData, getSaham, getDividen } = appStore.getState();
  const form = getFtwData();
  getSaham();
  getDividen(); // follows the shares by itself, but not when they fail
  return form;
});
