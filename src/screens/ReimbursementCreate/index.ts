export { ReimbursementCreate as default } from './ReimbursementCreate';
