import { createStore } from 'zustand';
import { _getStartYtd, formatDate } from '@/utils/date';
import { type ActivityData, type AppRecord, initialRecord, type UserInfo } from './record';
import { refreshOperations } from './refresh';
import { startupOperations } from './startup';

/** Changes merge into the newest record at once; a member that is named is replaced whole. */
export type SetState = (change: Partial<AppRecord>) => void;
export type GetState = () => AppContextValue;

const setters = (set: SetState, get: GetState) => ({
  setDeviceId: (id: string | null) => set({ device: { id } }),
  setDomains: (domains: AppRecord['domains']) => set({ domains }),
  setSites: (sites: AppRecord['sites']) => set({ sites }),
  setValidSimper: () => set({ formattedValidSimper: formatDate(get().userData.valid_simper) }),
  setValidMcu: () => set({ formattedValidMcu: formatDate(get().userData.exp_mcu) }),
  setLoggedIn: (isLoggedIn: boolean) => set({ isLoggedIn }),
  setScreen: (title: string, subtitle: string | null = null) => set({ screen: { title, subtitle } }),
  setEmployeeData: (employeeData: UserInfo) => set({ employeeData }),
  setUserInfo: (userInfo: UserInfo) => set({ userInfo }),
  setOilGreaseStorage: (oilGreaseStorage: string) => set({ oilGreaseStorage }),
  setSite: (siteId: number) => set({ siteId }),
  setLoading: (isLoading: boolean) => set({ isLoading }),
  setLastParkingLocationDialogVisible: (isVisible: boolean) => set({ lastParkingLocationDialogVisible: isVisible }),
  setNetwork: (isPublicNetwork: boolean | null) => set({ isPublicNetwork }),
  setActivityData: (cn?: string, subActivity?: string, hmStart?: ActivityData['hmStart']) =>
    set({ activityData: { cn, subActivity, hmStart } }),
  setSelectedCard: (selectedCard: number) => set({ selectedCard }),
  getStartYtd: _getStartYtd,
});

type Operations = ReturnType<typeof setters> &
  ReturnType<typeof refreshOperations> &
  ReturnType<typeof startupOperations>;

/** The one record that all screens share, with the operations that change it. Nothing of it is stored on the phone. */
export type AppContextValue = AppRecord & Operations;

/** Outside the components, so that a screen which opens next already sees what has just been written. */
export const appStore = createStore<AppContextValue>()((set, get) => ({
  ...initialRecord,
  ...setters(set, get),
  ...refreshOperations(set, get),
  ...startupOperations(set, get),
}));
