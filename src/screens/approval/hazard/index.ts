export { ApprovalHazardScreen as default } from './ApprovalHazardScreen';
