import {appStorage, secureStorage} from '@/platform/storage';
import {logFailure} from '@/state/logFailure';
import {decodeBase64, encodeBase64} from '@/utils/base64';

import type {Credentials} from './signIn';

// Quick sign-in: after biometric authentication the app signs in with the stored credentials.
const SWITCH_KEY = 'biometricLogin';
const EMAIL_KEY = 'biometricLoginEmail';
const PASSWORD_KEY = 'biometricLoginPassword';

export const isQuickSignInOn = () => Boolean(appStorage.getString(SWITCH_KEY));

export function switchQuickSignIn(isOn: boolean) {
  if (isOn) {
    appStorage.set(SWITCH_KEY, 'hasActiveBiometricLogin');
  } else {
    appStorage.remove(SWITCH_KEY);
  }
}

export const keptEmail = () => decodeBase64(appStorage.getString(EMAIL_KEY) ?? '');

/** Only for credentials that the backend has accepted: wrong ones would break quick sign-in. */
export async function keepCredentials({email, password}: Credentials) {
  await secureStorage.setItem(PASSWORD_KEY, encodeBase64(password));
  appStorage.set(EMAIL_KEY, encodeBase64(email));
}

export async function keptCredentials(): Promise<Credentials | undefined> {
  const email = keptEmail();
  const password = decodeBase64((await secureStorage.getItem(PASSWORD_KEY)) ?? '');
  return email && password ? {email, password} : undefined;
}

/** The customer has another e-mail or password: quick sign-in goes on with it. */
export async function changeKeptCredentials(email: string | undefined, change: Partial<Credentials>) {
  try {
    const kept = await keptCredentials();
    if (kept && kept.email.toLowerCase() === email?.toLowerCase()) {
      await keepCredentials({...kept, ...change});
    }
  } catch (error) {
    logFailure('Quick sign-in keeps the former credentials', error);
  }
}

export async function forgetCredentials() {
  appStorage.remove(EMAIL_KEY);
  await secureStorage.removeItem(PASSWORD_KEY);
}
