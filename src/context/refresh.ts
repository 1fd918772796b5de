import { site as sites } from '@/config/site';
import { alert } from '@/platform/alerts';
import { fetchCheckInHistory, fetchCheckInStatus, submitUnitCheckOut } from '@/services/attendance/clock';
import { fetchFitToWorkForm } from '@/services/attendance/fitToWork';
import { fetchAttendanceRate } from '@/services/attendance/records';
import { readSession } from '@/services/auth/session';
import { fetchDividends, fetchShares } from '@/services/ess/shares';
import { fetchHomeData } from '@/services/home';
import { fetchSafetyFigures, fetchWeekFigures } from '@/services/hse/safetyFigures';
import { fetchProductionRows } from '@/services/quarn/hourlyProduction';
import { _getStartMtd, _getStartYtd, _getTanggal, dayBefore } from '@/utils/date';
import { failureText } from '@/utils/failure';
import {
  type AppRecord,
  type GetState,
  initialOprData,
  nobody,
  noFiguresYet,
  type OprData,
  type SetState,
  type UserData,
} from './record';
import { toBar, toOprChange, toOprData, toStatus } from './replies';
import type { startupOperations } from './startup';

const today = () => _getTanggal(new Date());
const yesterday = () => dayBefore(today());

type Step = {
  /** Sets the shared loading flag while the request runs. */
  isBlocking?: boolean;
  onFailure?: (failure: unknown) => void;
};

/**
 * The operations that load the employee's data from the chosen site, one reply starting the next request. A chain reads
 * throughout the record as it stood when the chain began; what it writes is merged into the newest one.
 */
export function refreshOperations(
  set: SetState,
  get: GetState,
  setBaseUrl: ReturnType<typeof startupOperations>['setBaseUrl'],
) {
  /** Returns whether the same employee is still signed in, and at the same site: whoever chose a wrong one signs in again. */
  const isCurrent = (record: AppRecord) => record.userData.nrp === get().userData.nrp && record.siteId === get().siteId;

  /**
   * One request of a chain, and what its answer changes: tells whether it succeeded. Once somebody else has signed in, the
   * chain asks and writes nothing more, or the next user would see the last one's unit.
   */
  async function load<Answer>(
    record: AppRecord,
    request: (nrp: string) => Promise<Answer | undefined>,
    toChange: (answer: Answer) => Partial<AppRecord>,
    { isBlocking, onFailure }: Step = {},
  ) {
    if (!isCurrent(record)) return false;
    if (isBlocking) set({ isLoading: true });
    try {
      const answer = await request(record.userData.nrp);
      if (answer === undefined || !isCurrent(record)) return false;
      set(toChange(answer));
      return true;
    } catch (failure) {
      if (isCurrent(record)) onFailure?.(failure);
      return false;
    } finally {
      if (isBlocking) set({ isLoading: false });
    }
  }

  const alertError = (fallback: string) => (failure: unknown) => alert('Error', failureText(failure, fallback));

  let newestOprLoad = 0;
  /** Loads up to this one bring a state older than what is known. */
  let outdatedOprLoad = 0;

  async function loadOprData(record: AppRecord, { isQuiet = false } = {}) {
    const turn = ++newestOprLoad;
    const request = async () => {
      const { token, siteId, deviceId, isPublicNetwork: network } = await readSession();
      if (!token || !isCurrent(record)) return; // signed out meanwhile
      const isPublicNetwork = JSON.parse(network ?? 'null');
      set({ device: { id: deviceId }, siteId: Number(siteId ?? 0), isPublicNetwork });
      setBaseUrl(siteId ?? 0, isPublicNetwork);
      return fetchHomeData(token);
    };
    const isLoaded = await load(
      record,
      request,
      ({ oprData, deviceId }) => {
        if (!oprData || turn <= outdatedOprLoad) return {}; // a late reply still says "checked in" after a check-out
        outdatedOprLoad = turn;
        return toOprChange(toOprData(oprData), deviceId);
      },
      { onFailure: isQuiet ? undefined : alertError('Failed to get operator data') },
    );
    if (isLoaded) void loadStatus(record);
    return isLoaded;
  }

  /**
   * Records a check-in or check-out that the site has accepted. `record` is the one from before the request. Answers to loads
   * that began earlier are ignored, since they show the old state.
   */
  function setCheckedIn(record: AppRecord, isCheckedIn: boolean) {
    if (!isCurrent(record)) return;
    outdatedOprLoad = newestOprLoad;
    set({ oprData: { ...get().oprData, isCheckedIn: isCheckedIn ? 1 : 0 } });
  }

  async function loadStatus(record: AppRecord) {
    const isLoaded = await load(record, fetchCheckInStatus, (reply) => ({ status: toStatus(reply) }), {
      onFailure: alertError('Failed to get status'),
    });
    if (isLoaded) loadSafetyFigures(record);
  }

  function loadSafetyFigures(record: AppRecord) {
    void loadSapWtd(record);
    void loadSapYtd(record);
    void loadCheckInHistory(record);
  }

  function loadSapWtd(record: AppRecord) {
    const request = (nrp: string) => {
      const site = record.sites[record.siteId ?? -1] ?? sites[record.siteId ?? -1];
      return fetchWeekFigures(site?.apiUrl?.publicName || site?.name || '', nrp, today());
    };
    return load(record, request, (sapWtd) => ({ sapWtd }), { isBlocking: true });
  }

  async function loadSapYtd(record: AppRecord) {
    await load(
      record,
      (nrp) => fetchSafetyFigures(nrp, _getStartYtd(new Date()), today()),
      (sapYtd) => ({ sapYtd }),
      { isBlocking: true },
    );
    await loadAtrYtd(record);
  }

  async function loadAtrYtd(record: AppRecord) {
    await load(
      record,
      (nrp) => fetchAttendanceRate(nrp, _getStartYtd(new Date()), yesterday()),
      (atrYtd) => ({ atrYtd }),
      { onFailure: alertError('Failed to get YTD data') },
    );
    await loadAtrMtd(record);
  }

  const loadAtrMtd = (record: AppRecord) =>
    load(
      record,
      (nrp) => fetchAttendanceRate(nrp, _getStartMtd(new Date()), yesterday()),
      (atrMtd) => ({ atrMtd }),
      { onFailure: alertError('Failed to get MTD data') },
    );

  const loadCheckInHistory = (record: AppRecord) =>
    load(record, fetchCheckInHistory, (checkInHistory) => ({ checkInHistory }), {
      onFailure: alertError('Failed to update check-in history'),
    });

  /** The day of the newest `ftwData`: the form of another one has the sleep of the wrong nights on record. */
  let ftwDay = '';

  async function loadFtwData(record: AppRecord) {
    const day = today();
    if (ftwDay !== day) set({ ftwData: '' });
    const isLoaded = await load(
      record,
      fetchFitToWorkForm,
      (ftwData) => {
        ftwDay = day;
        return { ftwData };
      },
      {
        isBlocking: true,
        onFailure: (failure) => alert(`Terjadi kesalahan ftw: ${failureText(failure)}`),
      },
    );
    return { isLoaded, homeData: loadOprData(record) };
  }

  const alertConnection = () => alert('Failed to connect to server !!');

  async function loadSaham(record: AppRecord) {
    const isLoaded = await load(record, fetchShares, (saham) => ({ saham }), { onFailure: alertConnection });
    if (isLoaded) await loadDividen(record);
  }

  const loadDividen = (record: AppRecord) =>
    load(record, fetchDividends, (dividen) => ({ dividen }), { onFailure: alertConnection });

  const loadProdtyOpt = (record: AppRecord, first: string, second: string) =>
    load(
      record,
      () => fetchProductionRows(first, second),
      ({ rows, message }) => ({ prodtyOpt: rows, hourlyProd: rows.map(toBar), message }),
      {
        isBlocking: true,
        onFailure: () => set({ prodtyOpt: Array.from({ length: 11 }, () => ({ time: '00.00', prod: 0 })) }),
      },
    );

  async function sendCheckOut(record: AppRecord) {
    const isAccepted = await load(
      record,
      (nrp) => submitUnitCheckOut(nrp, record.status.unit),
      (message) => {
        alert(message, message);
        return {};
      },
      { isBlocking: true, onFailure: alertError('Failed to check out') },
    );
    if (!isAccepted) return;
    void loadStatus(record);
    void loadCheckInHistory(record);
  }

  return {
    /** Tells whether the home data have arrived; the rest of the chain goes on by itself. Who asks again is quiet at first. */
    getOprData: (options?: { isQuiet?: boolean }) => loadOprData(get(), options),
    setCheckedIn,
    getStatus: () => void loadStatus(get()),
    getSapMtd: () => loadSafetyFigures(get()),
    getSapWtd: () => void loadSapWtd(get()),
    getSapYtd: () => void loadSapYtd(get()),
    getAtrYtd: () => void loadAtrYtd(get()),
    getAtrMtd: () => void loadAtrMtd(get()),
    updateCheckInHistory: () => void loadCheckInHistory(get()),
    /** Tells whether the fit-to-work form has arrived, and later, by `homeData`, the same of the home data that follow. */
    getFtwData: () => loadFtwData(get()),
    getSaham: () => void loadSaham(get()),
    getDividen: () => void loadDividen(get()),
    getProdtyOpt: (first: string, second: string) => void loadProdtyOpt(get(), first, second),
    checkOut: () => void sendCheckOut(get()),

    setUserData: (userData: UserData) => set({ userData }),
    /** With all that was loaded for the user: the next one must not read it as one's own. */
    clearUserData: () => set({ ...noFiguresYet, userData: nobody }),
    setOprData: (oprData: OprData, deviceId: string | null) => set(toOprChange(oprData, deviceId)),
    resetOprData: () => set({ oprData: initialOprData, id_hm: null }),
  };
}
