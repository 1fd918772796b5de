export { ChatFab } from './ChatFab';
export { setGlobalChatFabDismissed } from './dismissed';
