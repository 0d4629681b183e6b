import {biometrics} from '@/platform/biometrics';
import {appStorage} from '@/platform/storage';

const SWITCH_KEY = 'biometricCardAccess';

export const isSavedCardsAccessGuarded = () => Boolean(appStorage.getString(SWITCH_KEY));

export function guardSavedCardsAccess(isOn: boolean) {
  if (isOn) {
    appStorage.set(SWITCH_KEY, 'hasActiveBiometricCardAccess');
  } else {
    appStorage.remove(SWITCH_KEY);
  }
}

/**
 * Whether the saved cards may be shown: with the guard on, after the user has authenticated. A phone without a sensor
 * asks for its passcode in any case, unless it has none.
 */
export async function mayOpenSavedCards(): Promise<boolean> {
  const isGuarded = isSavedCardsAccessGuarded();
  if (!isGuarded && (await biometrics.isAvailable().catch(() => false))) {
    return true;
  }
  return biometrics.authenticate().catch(() => !isGuarded);
}
