export { PPOBTopupScreen as default } from './PPOBTopupScreen';
