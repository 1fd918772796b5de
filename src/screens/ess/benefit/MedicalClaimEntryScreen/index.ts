export { MedicalClaimEntryScreen as default } from './MedicalClaimEntryScreen';
