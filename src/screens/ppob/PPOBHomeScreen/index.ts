export { PPOBHomeScreen as default } from './PPOBHomeScreen';
