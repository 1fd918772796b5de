export { HazardTest as default } from './HazardTest';
