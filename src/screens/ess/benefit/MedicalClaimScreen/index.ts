export { MedicalClaimScreen as default } from './MedicalClaimScreen';
