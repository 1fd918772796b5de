export { DisclaimerSection } from './DisclaimerSection';
export { FitnessStatusBadge } from './FitnessStatusBadge';
export { GeneralInformationSection } from './GeneralInformationSection';
export { HealthMedicineSection } from './HealthMedicineSection';
export { LocationSheet } from './LocationSheet';
export { SleepHoursSection } from './SleepHoursSection';
export { UserInfoCard } from './UserInfoCard';
