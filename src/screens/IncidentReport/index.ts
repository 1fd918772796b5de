export { IncidentReport as default } from './IncidentReport';
