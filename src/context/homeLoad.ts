import { ahead } from '@/utils/ahead';
import { appStore } from './store';

/** The fit-to-work form and behind it the home data, which tell whether to check in or out. */
export const homeLoad = ahead(() => appStore.getState().getFtwData());
