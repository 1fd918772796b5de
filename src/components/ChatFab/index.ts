export { ChatFab } from './ChatFab';
