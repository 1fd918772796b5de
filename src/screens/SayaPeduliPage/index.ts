export { SayaPeduliPage as default } from './SayaPeduliPage';
