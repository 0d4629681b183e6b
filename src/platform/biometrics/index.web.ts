import {buildSettings} from '@/config/buildSettings';
import {deviceStorage} from '@/platform/storage';

import type {Biometrics} from './types';

const CREDENTIAL_KEY = 'device-credential';
const PROMPT_MESSAGE = 'Confirm fingerprint';

const randomBytes = () => crypto.getRandomValues(new Uint8Array(32));

const toText = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)));
const toBytes = (text: string) => Uint8Array.from(atob(text), character => character.charCodeAt(0));

/** The first call creates a passkey, later ones request it. Both require the user's confirmation. */
async function confirmUser() {
  const knownCredential = await deviceStorage.getItem(CREDENTIAL_KEY);
  if (knownCredential) {
    return navigator.credentials.get({
      publicKey: {
        challenge: randomBytes(),
        allowCredentials: [{type: 'public-key', id: toBytes(knownCredential)}],
        userVerification: 'required',
      },
    });
  }
  const credential = await navigator.credentials.create({
    publicKey: {
      challenge: randomBytes(),
      rp: {name: buildSettings.APP_NAME},
      user: {id: randomBytes(), name: PROMPT_MESSAGE, displayName: PROMPT_MESSAGE},
      pubKeyCredParams: [
        {type: 'public-key', alg: -7},
        {type: 'public-key', alg: -257},
      ],
      authenticatorSelection: {authenticatorAttachment: 'platform', userVerification: 'required'},
    },
  });
  if (credential instanceof PublicKeyCredential) {
    await deviceStorage.setItem(CREDENTIAL_KEY, toText(credential.rawId));
  }
  return credential;
}

const isAvailable = async () =>
  'PublicKeyCredential' in window &&
  (await PublicKeyCredential.isUserVerifyingPlatformAuthenticatorAvailable());

export const biometrics: Biometrics = {
  isAvailable,
  authenticate: async () => {
    if (!(await isAvailable())) {
      throw new Error("The device can't confirm the user.");
    }
    try {
      return (await confirmUser()) !== null;
    } catch {
      return false;
    }
  },
};
