import {useState} from 'react';

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {biometrics} from '@/platform/biometrics';
import {openAppSettings} from '@/platform/links';

/** A setting that is stored on the device, and can only be turned on by whoever passes its biometric authentication. */
export function useBiometricSwitch(isStored: () => boolean, store: (isOn: boolean) => void) {
  const [isOn, setIsOn] = useState(isStored);

  const set = (isWanted: boolean) => {
    store(isWanted);
    setIsOn(isWanted);
  };

  return {
    isOn,
    turnOff: () => set(false),
    /** Resolves with whether the user has passed; undefined if the device couldn't ask. */
    turnOn: async (): Promise<boolean | undefined> => {
      setIsOn(true);
      const isConfirmed = await biometrics.authenticate().catch(() => undefined);
      set(isConfirmed === true);
      if (isConfirmed === undefined) {
        addMessage(
          'Te rugam sa iti configurezi autentificarea biometrica',
          'info',
          'Setari',
          openAppSettings,
        );
      }
      return isConfirmed;
    },
  };
}
