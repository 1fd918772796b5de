export { DarApprovalStatusScreen as default } from './DarApprovalStatusScreen';
