export { MoveActivityScreen as default } from './MoveActivityScreen';
