import {useEffect, useState} from 'react';

import {biometrics} from '@/platform/biometrics';

/** Whether the device can confirm its user; false until it has answered. */
export function useBiometrics() {
  const [isBiometricsEnabled, setIsBiometricsEnabled] = useState(false);
  useEffect(() => {
    biometrics.isAvailable().then(setIsBiometricsEnabled, () => undefined);
  }, []);
  return {isBiometricsEnabled};
}
