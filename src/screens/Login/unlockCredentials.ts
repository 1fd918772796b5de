import {
  authenticateWithBiometrics,
  checkBiometricAvailability,
  getBiometricCredentials,
  isBiometricEnabled,
} from '@/services/auth/biometrics';

const NOT_SET_UP = 'Biometric not set up. Please login with NRP and password first, then enable biometric in Settings.';

/** What the phone signs in with, once its owner has been recognised. Fails with what the user should read. */
export async function unlockCredentials(typeName: string) {
  const { available } = await checkBiometricAvailability();
  if (!available) throw new Error('Biometric authentication not available');
  const isEnabled = await isBiometricEnabled();
  const { nrp, siteId } = await getBiometricCredentials();
  if (!isEnabled || !nrp || siteId === null) throw new Error(NOT_SET_UP);
  const { success, error } = await authenticateWithBiometrics(`Login with ${typeName}`);
  if (!success) throw new Error(error || 'Biometric authentication failed');
  const { password } = await getBiometricCredentials(); // the prompt has opened the secure store
  if (!password) throw new Error(NOT_SET_UP);
  return { nrp, password, siteId };
}
