export { PreUseCheckScreen as default } from './PreUseCheckScreen';
