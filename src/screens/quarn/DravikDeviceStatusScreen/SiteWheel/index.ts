export { SiteWheel } from './SiteWheel';
