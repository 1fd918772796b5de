import { createContext, type PropsWithChildren, use } from 'react';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { type AppContextValue, appStore } from './store';

export const AppContext = createContext(appStore);

export const AppProvider = ({ children }: PropsWithChildren) => <AppContext value={appStore}>{children}</AppContext>;

/**
 * What a component draws of the shared record: it is drawn again only when that changes. An object that `select` builds
 * has changed when one of its members has.
 */
export const useApp = <T,>(select: (record: AppContextValue) => T): T => useStore(use(AppContext), useShallow(select));
