import { appStore, type UserData, type UserInfo } from '@/context';
import { secureStore } from '@/platform/secureStore';
import { validateToken } from '@/services/auth/accounts';
import { forgetUser, readSession } from '@/services/auth/session';
import { failureText } from '@/utils/failure';
import { beginStart } from '@/utils/start';

/** The employee as the screens know them, from the record that the server keeps. Values stay as they were sent. */
const toUserData = (info: UserInfo) =>
  ({
    perusahaan: info.perusahaan,
    nrp: info.nrp,
    nama: info.nama,
    dept: info.dept,
    jabatan: info.jabatan,
    posisi: info.posisi,
    sub_empl: info.empl_subgroup,
    tgl_lahir: info.tglLahir,
    marital_stat: info.maritalStatus,
    email: info.email,
    no_hp: info.noHp,
    npwp: info.npwp,
    gol_darah: info.golDar,
    bpjs_ks: info.bpjs_ks,
    bpjs_tk: info.bpjs_tk,
    exp_mcu: info.exp_mcu,
    valid_simper: info.exp_simper,
    valid_simpol: info.exp_simpol,
    valid_permit: info.exp_permit,
    simpol: info.simpol,
    keluarga: info.keluarga,
    masa_dinas: info.masa_dinas,
  }) as UserData;

let ahead: ReturnType<typeof run> | undefined;

/** For the start of the process: the first requests are on their way while the splash is still being drawn. */
export function resumeAhead() {
  beginStart();
  ahead = run();
}

/**
 * Runs the start-up fetches, then signs the user in again whom this phone remembers. Null when that succeeded, else what
 * the sign-in page has to say: nothing when nobody was remembered.
 */
export function resume() {
  const running = ahead ?? run();
  ahead = undefined;
  return running;
}

let newestRun = 0;

async function run(): Promise<string | null> {
  const turn = ++newestRun;
  /** Android can begin the page anew in a living process. A late answer to the run before must not sign anybody in or out. */
  const isOver = () => turn !== newestRun;
  const app = appStore.getState();
  void app.fetchAndCacheDomains();
  void app.checkAppVersion();
  const sites = await app.fetchAndCacheSites();

  try {
    const { token, deviceId, siteId, isPublicNetwork: network } = await readSession();
    if (!token || !deviceId || !siteId || network === null) return '';

    const isPublicNetwork: unknown = JSON.parse(network);
    if (typeof isPublicNetwork !== 'boolean') throw new Error('Pilihan jaringan tidak dikenal');
    app.setSite(Number(siteId));
    app.setDeviceId(deviceId);
    app.setNetwork(isPublicNetwork);
    app.setBaseUrl(siteId, isPublicNetwork, sites);
    const info: UserInfo = await validateToken(token);
    if (isOver()) return '';
    if (!info.nrp) throw new Error('Data karyawan tidak lengkap');
    app.setUserInfo(info);
    app.setUserData(toUserData(info));
    app.setEmployeeData(info);
    app.setLoggedIn(true);
    return null;
  } catch (failure) {
    if (isOver()) return '';
    await forgetUser().catch(() => {});
    await secureStore.remove('biometric_password').catch(() => {});
    // In a living process the record still holds the user's data.
    app.clearUserData();
    app.resetOprData();
    app.setLoggedIn(false);
    return failureText(failure);
  }
}
