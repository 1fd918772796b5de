import * as LocalAuthentication from 'expo-local-authentication';
import type { Biometrics, SecureStore } from './types';

/** Loaded at first use: the module is missing in Expo's own client, where the rest of the application still runs. */
const keychain = () => require('react-native-keychain') as typeof import('react-native-keychain');

let unlockedUntil = 0;

export const secureStore: SecureStore = {
  async set(entry, text) {
    const { ACCESS_CONTROL, STORAGE_TYPE, setGenericPassword } = keychain();
    // With an RSA key writing needs no prompt, and reading is open for 5 s after a successful one.
    const stored = await setGenericPassword(entry, text, {
      service: entry,
      storage: STORAGE_TYPE.RSA,
      accessControl: ACCESS_CONTROL.BIOMETRY_ANY,
    });
    if (!stored) throw new Error(`${entry} could not be stored`);
  },
  async get(entry) {
    if (Date.now() > unlockedUntil) return null; // the package would open a second prompt of its own
    try {
      const found = await keychain().getGenericPassword({ service: entry });
      return found ? found.password : null;
    } catch {
      // A key that died with the phone's screen lock would go on taking texts and never open them: the next one is new.
      await secureStore.remove(entry);
      return null;
    }
  },
  async remove(entry) {
    await keychain().resetGenericPassword({ service: entry });
  },
};

export const biometrics: Biometrics = {
  async sensor() {
    const level = await LocalAuthentication.getEnrolledLevelAsync();
    const available = level === LocalAuthentication.SecurityLevel.BIOMETRIC_STRONG; // a weaker one does not open the key
    return available ? { available, biometryType: 'Biometrics' } : { available };
  },
  async prompt({ promptMessage, cancelButtonText }) {
    const answer = await LocalAuthentication.authenticateAsync({
      promptMessage,
      cancelLabel: cancelButtonText,
      disableDeviceFallback: true,
      biometricsSecurityLevel: 'strong',
    });
    if (!answer.success) return answer.error === 'lockout' ? 'locked' : 'refused';
    unlockedUntil = Date.now() + 4500;
    return 'recognised';
  },
};
