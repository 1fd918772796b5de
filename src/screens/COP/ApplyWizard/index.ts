export { COPApplyWizard as default } from './COPApplyWizard';
