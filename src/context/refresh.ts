import { siteHost, site as sites } from '@/config/site';
import { alert } from '@/platform/alerts';
import { readSession } from '@/services/auth/session';
import { http } from '@/services/http';
import { _getStartMtd, _getStartYtd, _getTanggal, dayBefore } from '@/utils/date';
import { failureText } from '@/utils/failure';
import { path } from '@/utils/path';
import { isRecord, listOf, recordOf } from '@/utils/reply';
import {
  type AppRecord,
  type FtwFormData,
  type GetState,
  initialOprData,
  nobody,
  noFiguresYet,
  type OprData,
  type ProductionRow,
  type SetState,
  type UserData,
} from './record';
import {
  toAttendanceRate,
  toBar,
  toDividends,
  toOprChange,
  toOprData,
  toSapFigures,
  toShares,
  toStatus,
} from './replies';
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
  const isCurrent = (record: AppRecord) => record.userData.nrp === get().userData.nrp;

  /**
   * One request of a chain: tells whether it succeeded. Once somebody else has signed in, the chain asks and writes
   * nothing more, or the next user would see the last one's unit.
   */
  async function load(
    record: AppRecord,
    request: () => Promise<{ data: unknown } | undefined>,
    read: (reply: unknown) => Partial<AppRecord> | undefined,
    { isBlocking, onFailure }: Step = {},
  ) {
    if (!isCurrent(record)) return false;
    if (isBlocking) set({ isLoading: true });
    try {
      const reply = await request();
      if (!reply || !isCurrent(record)) return false;
      set(read(reply.data) ?? {});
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
      return http.get(path`/homeScreen?token=${token}`, { timeout: 30_000 });
    };
    const read = (reply: unknown) => {
      const { oprData, device } = recordOf(reply);
      if (!isRecord(oprData) || turn <= outdatedOprLoad) return; // a late reply still says "checked in" after a check-out
      outdatedOprLoad = turn;
      const { id } = (device ?? {}) as { id?: string };
      return toOprChange(toOprData(oprData), id ?? null);
    };
    const onFailure = isQuiet ? undefined : alertError('Failed to get operator data');
    const isLoaded = await load(record, request, read, { onFailure });
    if (isLoaded) void loadStatus(record);
    return isLoaded;
  }

  /** What the site has just accepted of an employee. A load that was under way still brings the state before it. */
  function setCheckedIn(nrp: string, isCheckedIn: boolean) {
    if (nrp !== get().userData.nrp) return;
    outdatedOprLoad = newestOprLoad;
    set({ oprData: { ...get().oprData, isCheckedIn: isCheckedIn ? 1 : 0 } });
  }

  async function loadStatus(record: AppRecord) {
    const isLoaded = await load(
      record,
      () => http.get(path`/status/${record.userData.nrp}`),
      (reply) => ({ status: toStatus(recordOf(reply)) }),
      { onFailure: alertError('Failed to get status') },
    );
    if (isLoaded) loadSafetyFigures(record);
  }

  function loadSafetyFigures(record: AppRecord) {
    void loadSapWtd(record);
    void loadSapYtd(record);
    void loadCheckInHistory(record);
  }

  function loadSapWtd(record: AppRecord) {
    const request = async () => {
      const site = record.sites[record.siteId ?? -1] ?? sites[record.siteId ?? -1];
      if (!site) throw new Error('Site belum dipilih');
      const host = siteHost('safetyAnalytics', site.apiUrl?.publicName || site.name);
      return http.get(`${host}/safety/sap/personal/achievement`, {
        params: { nrp: record.userData.nrp, date: today() },
      });
    };
    const read = (reply: unknown) => {
      const { act_sap } = recordOf(reply);
      const figures = isRecord(act_sap) ? act_sap : recordOf(reply);
      return { sapWtd: toSapFigures(figures, (value) => String(value || 0)) };
    };
    return load(record, request, read, { isBlocking: true });
  }

  async function loadSapYtd(record: AppRecord) {
    await load(
      record,
      () => http.post('/actSap', { tgl1: _getStartYtd(new Date()), tgl2: today(), nrp: record.userData.nrp }),
      (reply) => ({ sapYtd: toSapFigures(recordOf(recordOf(reply).act_sap)) }),
      { isBlocking: true },
    );
    await loadAtrYtd(record);
  }

  const requestAttendance = (record: AppRecord, start: string) =>
    http.post('/atrSetManualDate', { nrp: record.userData.nrp, date_start: start, date_end: yesterday() });

  async function loadAtrYtd(record: AppRecord) {
    await load(
      record,
      () => requestAttendance(record, _getStartYtd(new Date())),
      (reply) => ({ atrYtd: toAttendanceRate(reply) }),
      { onFailure: alertError('Failed to get YTD data') },
    );
    await loadAtrMtd(record);
  }

  const loadAtrMtd = (record: AppRecord) =>
    load(
      record,
      () => requestAttendance(record, _getStartMtd(new Date())),
      (reply) => ({ atrMtd: toAttendanceRate(reply) }),
      { onFailure: alertError('Failed to get MTD data') },
    );

  const loadCheckInHistory = (record: AppRecord) =>
    load(
      record,
      () => http.get(path`/history/${record.userData.nrp}`),
      (checkInHistory) => ({ checkInHistory }),
      { onFailure: alertError('Failed to update check-in history') },
    );

  /** The day of the newest `ftwData`: the form of another one has the sleep of the wrong nights on record. */
  let ftwDay = '';

  async function loadFtwData(record: AppRecord) {
    const day = today();
    if (ftwDay !== day) set({ ftwData: '' });
    const isLoaded = await load(
      record,
      () => http.get(path`/ftwFormV4/${record.userData.nrp}`),
      (reply) => {
        ftwDay = day;
        return { ftwData: recordOf(reply) as FtwFormData };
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
    const isLoaded = await load(
      record,
      () => http.get(path`/saham/${record.userData.nrp}`),
      (reply) => ({ saham: toShares(reply) }),
      { onFailure: alertConnection },
    );
    if (isLoaded) await loadDividen(record);
  }

  const loadDividen = (record: AppRecord) =>
    load(
      record,
      () => http.get(path`/dividen/${record.userData.nrp}`),
      (reply) => ({ dividen: toDividends(reply) }),
      { onFailure: alertConnection },
    );

  const loadProdtyOpt = (record: AppRecord, first: string, second: string) =>
    load(
      record,
      () => http.get(path`/prodByHourly/${first}/${second}`),
      (reply) => {
        const { data, message } = recordOf(reply);
        const prodtyOpt = listOf(data) as ProductionRow[];
        return { prodtyOpt, hourlyProd: prodtyOpt.map(toBar), message: String(message ?? '') };
      },
      {
        isBlocking: true,
        onFailure: () => set({ prodtyOpt: Array.from({ length: 11 }, () => ({ time: '00.00', prod: 0 })) }),
      },
    );

  async function sendCheckOut(record: AppRecord) {
    const { userData, status } = record;
    const read = (reply: unknown) => {
      const message = String(recordOf(reply).message ?? '');
      alert(message, message);
      return undefined;
    };
    const request = () => http.post('/checkOut', { nrp: userData.nrp, unit: status.unit });
    if (!(await load(record, request, read, { isBlocking: true, onFailure: alertError('Failed to check out') })))
      return;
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
