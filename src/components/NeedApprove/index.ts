export { NeedApprove } from './NeedApprove';
