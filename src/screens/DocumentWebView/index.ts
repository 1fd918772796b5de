export { DocumentWebViewScreen as default } from './DocumentWebViewScreen';
