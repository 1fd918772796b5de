import { createStore } from 'zustand';
import { appStore } from '@/context';
import { alert } from '@/platform/alerts';
import { events } from '@/platform/events';
import { onForeground } from '@/platform/foreground';
import { shield } from '@/platform/shield';
import { storage } from '@/platform/storage';
import { acceptTerms, type PpobOrganization } from '@/services/wallet/access';
import {
  getProductTypes,
  getTransactions,
  type PpobProductType,
  type PpobTransaction,
} from '@/services/wallet/catalogue';
import { getOrganizationId, setOrganizationId } from '@/services/wallet/client';
import { getEmployeeWallet, getUnreadCount } from '@/services/wallet/wallet';
import { PAYMENT } from '../usePayment';
import { type Access, accessAfter, getOrgStorageKey, getPpobErrorMessage, runGate } from './access';

/** All of one organisation. */
export type Dashboard = {
  organizationId?: string;
  productTypes: PpobProductType[];
  /** In rupiah. Nothing until one has come: nobody reads that his money is gone. */
  balance?: number;
  unreadCount: number;
  transactions: PpobTransaction[];
};

type WalletHome = {
  access: Access;
  dashboard: Dashboard;
  isLoading: boolean;
  /** The terms are being accepted. */
  isAccepting: boolean;
};

/** What one organisation has is never shown under the name of another. */
const dashboardOf = (organizationId: string | undefined, last?: Dashboard): Dashboard =>
  last && last.organizationId === organizationId
    ? last
    : { organizationId, productTypes: [], unreadCount: 0, transactions: [] };

/** Push messages that tell of money. */
const channels = ['transfer_berhasil', 'pembayaran_berhasil', 'top_up_berhasil'];

/** What the employee is asked before he gets to his wallet, and what he finds there. */
export function createWalletHome() {
  const home = createStore<WalletHome>()(() => ({
    access: { state: 'checking', message: '', organizations: [] },
    dashboard: dashboardOf(undefined),
    isLoading: true,
    isAccepting: false,
  }));
  const { getState: now, setState } = home;
  let isOpen = false;
  let turn = 0;

  /** Only what was begun last counts, whatever answers last. */
  function begin() {
    const own = ++turn;
    return () => isOpen && own === turn;
  }

  async function loadDashboard() {
    const isNewest = begin();
    const organizationId = getOrganizationId();
    try {
      const [{ items: productTypes }, balance, unreadCount, { items: transactions }] = await Promise.all([
        getProductTypes({ page: 1, perPage: 50 }),
        getEmployeeWallet(),
        getUnreadCount(),
        getTransactions({ page: 1, perPage: 5, scope: 'mine' }),
      ]);
      if (!isNewest()) return;
      setState({ dashboard: { organizationId, productTypes, balance, unreadCount, transactions }, isLoading: false });
    } catch (failure) {
      if (!isNewest()) return;
      const { access, dashboard } = now();
      const refused = accessAfter(failure, access);
      setState({ access: refused ?? access, dashboard: dashboardOf(organizationId, dashboard), isLoading: false });
      if (!refused) alert('Error', getPpobErrorMessage(failure, 'Gagal memuat data PPOB'));
    }
  }

  /** The organisation that the page has shown before a check. */
  let lastId: string | undefined;

  async function check(picked?: PpobOrganization) {
    const isNewest = begin();
    if (!now().isLoading) lastId = getOrganizationId();
    const { userData, sites, siteId } = appStore.getState();
    if (!now().isLoading && now().access.state !== 'ready') shield(); // the wallet may lie under the finger next
    setState(({ access }) => ({ access: { ...access, state: 'checking' }, isLoading: true }));
    const siteOrganizationId = sites[siteId ?? -1]?.organizationId;
    const access = await runGate({ nrp: userData.nrp, siteOrganizationId, picked, isNewest }, now().access);
    if (!isNewest()) return;
    const isReady = access.state === 'ready';
    setState(({ dashboard }) => ({
      access,
      dashboard: dashboardOf(getOrganizationId(), dashboard),
      isLoading: isReady,
    }));
    if (isReady) await loadDashboard();
  }

  /** Another page over this one goes on in the organisation that was in view here: what has to be checked waits. */
  let isInView = false;
  let isDue = true;
  function run() {
    isDue = !isInView;
    if (isInView) void check();
  }

  /** A check that still runs counts no more, and what it has turned is turned back. */
  function leave() {
    isInView = false;
    if (!now().isLoading) return;
    begin();
    isDue = true;
    if (lastId) setOrganizationId(lastId);
  }

  /** In silence: what is there stays until it is replaced. */
  function refresh() {
    if (now().access.state === 'ready') void loadDashboard();
  }

  return {
    ...home,
    run,
    /** Whenever the page comes into view, until what it gives is called. */
    enter() {
      isInView = true;
      if (isDue) run();
      else refresh();
      return leave;
    },
    /** Runs until what it gives is called. */
    open() {
      isOpen = true;
      const offs = [
        appStore.subscribe((app, { userData, sites, siteId }) => {
          if (app.userData !== userData || app.sites !== sites || app.siteId !== siteId) run();
        }),
        onForeground(run),
        events.on('notification:received', ({ notification }) => {
          const { channelId, channel_id } = notification?.android ?? {};
          if (channels.includes(channelId || channel_id || '')) refresh();
        }),
        events.on('form:arrivedLate', (subject) => subject === PAYMENT && refresh()),
      ];
      return () => {
        isOpen = false;
        for (const off of offs) off();
      };
    },
    async pickOrganization(organization: PpobOrganization) {
      const { nrp } = appStore.getState().userData;
      if (!nrp) return;
      try {
        await storage.setItem(getOrgStorageKey(nrp), organization.id);
      } catch {
        return; // the list stays open for another tap
      }
      void check(organization);
    },
    async acceptTerms() {
      const { access, isAccepting } = now();
      if (!access.terms || isAccepting) return;
      setState({ isAccepting: true });
      try {
        await acceptTerms(access.terms.id);
        if (isOpen) run();
      } catch (failure) {
        if (isOpen) alert('Gagal', getPpobErrorMessage(failure, 'Gagal menyetujui Syarat & Ketentuan PPOB.'));
      }
      setState({ isAccepting: false });
    },
  };
}
