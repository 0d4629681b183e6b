import {useLock} from '@/features/requests/useLock';
import {whileLoading} from '@/features/requests/whileLoading';
import {storeCustomerToken} from '@/gateway/storedTokens';
import {biometrics} from '@/platform/biometrics';

import {isQuickSignInOn, keptCredentials} from './quickSignIn';
import {requestSignIn, type Credentials} from './signIn';
import type {PendingSignIn} from './smsCode/useCodeStage';
import {useAcceptedSignIn} from './useAcceptedSignIn';
import {useUser} from './useUser';

interface QuickSignInOptions {
  /** Called when the customer's record is there. */
  onSignedIn?: () => void;
  /** Called if the backend also requires an SMS code. */
  onCodeRequest: (pending: PendingSignIn) => void;
  /** Called if the sign-in didn't take place: no stored credentials, a cancelled prompt, a refusal. */
  onFailure?: () => void;
  /** Called when the user has answered the prompt, whatever the answer. */
  onPromptEnd?: () => void;
  /** Without a sensor the device's passcode confirms the user, even if quick sign-in was never switched on. */
  acceptsPasscode?: boolean;
}

/** Signs in with the stored credentials after biometric authentication. */
export function useQuickSignIn({
  onSignedIn,
  onCodeRequest,
  onFailure,
  onPromptEnd,
  acceptsPasscode = false,
}: QuickSignInOptions) {
  const runAlone = useLock();
  const {getCustomer} = useUser();
  const {setIsAccepted} = useAcceptedSignIn(onSignedIn);

  const confirmedCredentials = async (): Promise<Credentials | undefined> => {
    const mayAsk = isQuickSignInOn() || (acceptsPasscode && !(await biometrics.isAvailable()));
    const credentials = mayAsk ? await keptCredentials() : undefined;
    if (!credentials) {
      return undefined;
    }
    const isConfirmed = await biometrics.authenticate();
    onPromptEnd?.();
    return isConfirmed ? credentials : undefined;
  };

  const signIn = async (credentials: Credentials) => {
    const answer = await requestSignIn(credentials);
    if ('codeRequest' in answer) {
      onCodeRequest({...answer.codeRequest, ...credentials});
    } else {
      await storeCustomerToken(answer.token);
      setIsAccepted(true);
      await getCustomer();
    }
  };

  return () =>
    runAlone(async () => {
      const credentials = await confirmedCredentials().catch(() => undefined);
      let hasWorked = false;
      if (credentials) {
        await whileLoading(async () => {
          await signIn(credentials);
          hasWorked = true;
        });
      }
      if (!hasWorked) {
        onFailure?.();
      }
    });
}
