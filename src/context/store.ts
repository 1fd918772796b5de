import { createStore } from 'zustand';
import { _getStartYtd, formatDate } from '@/utils/date';
import {
  type ActivityData,
  type AppRecord,
  type GetState,
  initialRecord,
  type SetState,
  type UserInfo,
} from './record';
import { refreshOperations } from './refresh';
import { startupOperations } from './startup';

const held: { personal?: UserInfo } = {};

const setters = (set: SetState, get: GetState) => ({
  setDeviceId: (id: string | null) => set({ device: { id } }),
  setDomains: (domains: AppRecord['domains']) => set({ domains }),
  setSites: (sites: AppRecord['sites']) => set({ sites }),
  setValidSimper: () => set({ formattedValidSimper: formatDate(get().userData.valid_simper) }),
  setValidMcu: () => set({ formattedValidMcu: formatDate(get().userData.exp_mcu) }),
  setLoading: (isLoading: boolean) => set({ isLoading }),
  setLoggedIn: (isLoggedIn: boolean) => set({ isLoggedIn }),
  setScreen: (title: string, subtitle: string | null = null) => set({ screen: { title, subtitle } }),
  /** Kept, and handed out to nobody. */
  setEmplData: (personal: UserInfo) => void Object.assign(held, { personal }),
  setEmployeeData: (employeeData: UserInfo) => set({ employeeData }),
  setUserInfo: (userInfo: UserInfo) => set({ userInfo }),
  setOilGreaseStorage: (oilGreaseStorage: string) => set({ oilGreaseStorage }),
  setSite: (siteId: number) => set({ siteId }),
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
export const appStore = createStore<AppContextValue>()((set, get) => {
  const startup = startupOperations(set, get);
  return {
    ...initialRecord,
    ...setters(set, get),
    ...startup,
    ...refreshOperations(set, get, startup.setBaseUrl),
  };
});
