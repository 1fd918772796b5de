export { DocumentDetailScreen as default } from './DocumentDetailScreen';
