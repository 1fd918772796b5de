export { PaUaScreen as default } from './PaUaScreen';
