import {useLock} from '@/features/requests/useLock';
import {whileLoading} from '@/features/requests/whileLoading';
import {biometrics} from '@/platform/biometrics';

import {isQuickSignInOn, keptCredentials} from './quickSignIn';
import {requestSignIn, storeCustomerToken, type Credentials} from './signIn';
import type {PendingSignIn} from './smsCode/useCodeStage';
import {useUser} from './useUser';

interface QuickSignInOutcome {
  onSignedIn: () => void;
  /** Called if the backend also requires an SMS code. */
  onCodeRequest: (pending: PendingSignIn) => void;
}

async function confirmedCredentials(): Promise<Credentials | undefined> {
  const credentials = isQuickSignInOn() ? await keptCredentials() : undefined;
  return credentials && (await biometrics.authenticate()) ? credentials : undefined;
}

/**
 * Signs in with the stored credentials after biometric authentication. Failures are silent, because the sign-in form is
 * still there.
 */
export function useQuickSignIn({onSignedIn, onCodeRequest}: QuickSignInOutcome) {
  const runAlone = useLock();
  const {getCustomer} = useUser();

  const signIn = async (credentials: Credentials) => {
    const answer = await requestSignIn(credentials);
    if ('codeRequest' in answer) {
      onCodeRequest({...answer.codeRequest, ...credentials});
      return;
    }
    await storeCustomerToken(answer.token);
    if (await getCustomer()) {
      onSignedIn();
    }
  };

  return () =>
    runAlone(async () => {
      const credentials = await confirmedCredentials().catch(() => undefined);
      if (credentials) {
        await whileLoading(() => signIn(credentials));
      }
    });
}
