export { QccImprovement as default } from './QccImprovement';
