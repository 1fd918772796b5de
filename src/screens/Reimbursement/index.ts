export { Reimbursement as default } from './Reimbursement';
