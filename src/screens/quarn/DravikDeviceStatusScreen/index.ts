export { DravikDeviceStatusScreen as default } from './DravikDeviceStatusScreen';
