export { CreateFin as default } from './CreateFin';
