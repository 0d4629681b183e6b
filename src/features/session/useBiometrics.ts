import {useEffect, useState} from 'react';

import {biometrics} from '@/platform/biometrics';

/** Whether biometric authentication is available; false until the device has answered. */
export function useBiometrics() {
  const [isBiometricsEnabled, setIsBiometricsEnabled] = useState(false);
  useEffect(() => {
    biometrics.isAvailable().then(setIsBiometricsEnabled, () => undefined);
  }, []);
  return {isBiometricsEnabled};
}
