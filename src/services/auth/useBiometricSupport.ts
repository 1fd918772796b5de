import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { checkBiometricAvailability, getBiometricTypeName, isBiometricEnabled } from './biometrics';

/** What the phone's sensor can do, looked up anew each time the page comes to the front. */
export function useBiometricSupport() {
  const [isAvailable, setIsAvailable] = useState(false);
  const [typeName, setTypeName] = useState('');
  const [isEnabled, setIsEnabled] = useState(false);

  const checkBiometricSupport = useCallback(async () => {
    const { available, biometryType } = await checkBiometricAvailability();
    setIsAvailable(available);
    if (biometryType) setTypeName(getBiometricTypeName(biometryType));
    setIsEnabled(await isBiometricEnabled());
  }, []);
  useFocusEffect(useCallback(() => void checkBiometricSupport(), [checkBiometricSupport]));

  const sensorIcon = typeName === 'Face ID' ? 'face-recognition' : 'fingerprint';
  return { isAvailable, typeName, sensorIcon, isEnabled, setIsEnabled } as const;
}
