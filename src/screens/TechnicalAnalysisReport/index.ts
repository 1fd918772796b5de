export { TechnicalAnalysisReport as default } from './TechnicalAnalysisReport';
