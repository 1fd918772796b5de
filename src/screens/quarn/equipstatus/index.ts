export { EquipActivityScreen as default } from './EquipActivityScreen';
