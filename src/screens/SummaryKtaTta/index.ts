export { SummaryKtaTta as default } from './SummaryKtaTta';
