export { DokumenK3PLM as default } from './DokumenK3PLM';
