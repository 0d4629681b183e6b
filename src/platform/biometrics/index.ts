import {
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  type LocalAuthenticationError,
} from 'expo-local-authentication';

import type {Biometrics} from './types';

/** With these errors the user wasn't asked, so they don't count as a refusal. */
const NOT_SET_UP: LocalAuthenticationError[] = ['not_enrolled', 'not_available', 'passcode_not_set'];

export const biometrics: Biometrics = {
  isAvailable: async () => (await hasHardwareAsync()) && (await isEnrolledAsync()),
  authenticate: async () => {
    const answer = await authenticateAsync({promptMessage: 'Confirm fingerprint'});
    if (!answer.success && NOT_SET_UP.includes(answer.error)) {
      throw new Error(`The device can't confirm the user: ${answer.error}.`);
    }
    return answer.success;
  },
};
