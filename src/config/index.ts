export { monthName } from '@/utils/date';
export { getApiBaseUrls, getApiEndpoints } from './api';
export { FEATURE_FLAGS, isMurvexAvailable, MURVEX_SITES } from './featureFlags';
export { site } from './site';
