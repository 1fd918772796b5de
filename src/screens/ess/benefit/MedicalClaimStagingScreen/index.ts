export { MedicalClaimStagingScreen as default } from './MedicalClaimStagingScreen';
