export * from './AppContext';
export type * from './record';
export { type AppContextValue, appStore } from './store';
