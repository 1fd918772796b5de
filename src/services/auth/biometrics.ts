import { biometrics as phone, secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import type { BiometryType } from '@/platform/types';
import { describeFailure, failureText } from '@/utils/failure';

/** What a fingerprint signs in with. */
export type BiometricCredentials = {
  nrp: string | null;
  /** Null until a prompt has opened the secure store. */
  password: string | null;
  siteId: number | null;
};

type Outcome = { success: boolean; error?: string };

const typeNames = { TouchID: 'Touch ID', FaceID: 'Face ID', Biometrics: 'Fingerprint' };

export const getBiometricTypeName = (type?: BiometryType) => (type && typeNames[type]) || 'Biometric';

/** Failures end here: the console is told, and the caller gets a text to show. */
function report(failure: unknown, fallback: string) {
  console.error(`${fallback}:`, describeFailure(failure));
  return failureText(failure, fallback);
}

/** The steps follow each other; the first failure ends them, and what is done stays done. */
async function run(steps: () => Promise<void>, fallback: string): Promise<Outcome> {
  try {
    await steps();
    return { success: true };
  } catch (failure) {
    return { success: false, error: report(failure, fallback) };
  }
}

export async function checkBiometricAvailability(): Promise<{
  available: boolean;
  biometryType?: BiometryType;
  error?: string;
}> {
  try {
    return await phone.sensor();
  } catch (failure) {
    return { available: false, error: report(failure, 'Failed to check biometric availability') };
  }
}

/** Without an `error` the user has cancelled, or was not recognised. */
export async function authenticateWithBiometrics(promptMessage = 'Authenticate to login'): Promise<Outcome> {
  try {
    const answer = await phone.prompt({ promptMessage, cancelButtonText: 'Cancel' });
    if (answer === 'locked') return { success: false, error: 'Terlalu banyak percobaan. Coba lagi nanti.' };
    return { success: answer === 'recognised' };
  } catch (failure) {
    return { success: false, error: report(failure, 'Biometric authentication failed') };
  }
}

/** Without a site id, the one stored before stays. */
export const saveBiometricCredentials = (nrp: string, password: string, siteId?: number) =>
  run(async () => {
    await storage.setItem('biometric_nrp', nrp);
    await secureStore.set('biometric_password', password);
    if (siteId !== undefined) await storage.setItem('biometric_site_id', String(siteId));
    await storage.setItem('biometric_enabled', 'true');
  }, 'Failed to save credentials');

export async function getBiometricCredentials(): Promise<BiometricCredentials> {
  try {
    const nrp = await storage.getItem('biometric_nrp');
    const password = await secureStore.get('biometric_password');
    const siteId = await storage.getItem('biometric_site_id');
    return { nrp, password, siteId: siteId ? Number.parseInt(siteId, 10) : null };
  } catch (failure) {
    report(failure, 'Failed to read the biometric sign-in');
    return { nrp: null, password: null, siteId: null };
  }
}

export async function isBiometricEnabled() {
  try {
    const isEnabled = (await storage.getItem('biometric_enabled')) === 'true';
    console.log('Biometric sign-in enabled:', isEnabled);
    return isEnabled;
  } catch (failure) {
    report(failure, 'Failed to read whether biometric sign-in is enabled');
    return false;
  }
}

export const enableBiometric = () =>
  run(async () => {
    await storage.setItem('biometric_enabled', 'true');
    console.log('Biometric sign-in has been enabled');
  }, 'Failed to enable biometric');

export const disableBiometric = () =>
  run(async () => {
    await storage.removeItem('biometric_enabled');
    await storage.removeItem('biometric_nrp');
    await secureStore.remove('biometric_password');
    await storage.removeItem('biometric_site_id');
  }, 'Failed to disable biometric');
