export { Fin as default } from './Fin';
