export { MurvexInfoBanner } from './MurvexInfoBanner';
