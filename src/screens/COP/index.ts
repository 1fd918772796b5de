export { COPHomeScreen as default } from './COPHomeScreen';
