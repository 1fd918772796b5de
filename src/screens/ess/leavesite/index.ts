export { LeaveSiteScreen as default } from './LeaveSiteScreen';
