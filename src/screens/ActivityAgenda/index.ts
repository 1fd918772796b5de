export { ActivityAgenda as default } from './ActivityAgenda';
