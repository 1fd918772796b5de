export { PPOBNotificationScreen as default } from './PPOBNotificationScreen';
