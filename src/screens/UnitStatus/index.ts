export { UnitStatus as default } from './UnitStatus';
