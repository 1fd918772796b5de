export { PPOBProductListScreen as default } from './PPOBProductListScreen';
