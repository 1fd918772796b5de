import { getApiBaseUrls } from '@/config';
import { appStore } from './store';

/** Asked for when a request goes out: without the list of domains it warns in the console each time. */
export const helpDeskRoot = () => getApiBaseUrls(appStore.getState().domains).GENERAL_SERVICE;
