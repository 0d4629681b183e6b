/*
 * Compares the installed version with the store's and shows an update pop-up unless that store
 * version was refused before. The effect waits for both versions, reads the stored refusal and
 * then sets the kind of update and its visibility. Dismissing stores the refusal for later starts
 * and hides the pop-up.
 */
import {NavigationContext} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {UpdateOffer} from '@/features/updates/UpdateOffer';
import {useGetStoreVersion} from '@/features/updates/useGetStoreVersion';
import {deviceInfo} from '@/platform/deviceInfo';
import {deviceStorage} from '@/platform/storage';

import {updateKind, type UpdateKind} from './updateKind';

/**
 * The version is part of the key, so refusing 1.1.0 ("seen1.1.0update") doesn't silence 1.2.0.
 */
const dismissalKey = (storeVersion: string) => `seen${storeVersion}update`;

async function neededUpdate(storeVersion: string): Promise<UpdateKind | undefined> {
  const isDismissed = (await deviceStorage.getItem(dismissalKey(storeVersion))) === 'true';
  return isDismissed ? undefined : updateKind(deviceInfo.appVersion, storeVersion);
}

/** Offers or forces an update when the app store has a newer version. */
export function UpdateApp() {
  const {storeVersion} = useGetStoreVersion();
  const [update, setUpdate] = useState<UpdateKind>();
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    if (!storeVersion || !deviceInfo.appVersion) {
      return;
    }
    // When the refusal can't be read, the state stays as it was, so a first check that fails shows
    // no pop-up.
    neededUpdate(storeVersion).then(
      needed => {
        setUpdate(needed);
        setIsVisible(needed !== undefined);
      },
      error => console.warn('Whether the update was refused is unknown', error),
    );
  }, [storeVersion]);

  const dismiss = async () => {
    try {
      await deviceStorage.setItem(dismissalKey(storeVersion), 'true');
    } catch (error) {
      console.warn('The refused update will be offered again', error);
    }
    // Runs even if storing failed, so the pop-up still closes. `update` keeps its value, which
    // leaves the offer mounted with `visible` false.
    setIsVisible(false);
  };

  return (
    update && (
      // The offer belongs to no screen: it would be refused when a notification opens another one.
      <NavigationContext value={undefined}>
        <UpdateOffer visible={isVisible} isForced={update === 'forced'} onDismiss={() => void dismiss()} />
      </NavigationContext>
    )
  );
}
