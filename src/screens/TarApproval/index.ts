export { TarApproval as default } from './TarApproval';
