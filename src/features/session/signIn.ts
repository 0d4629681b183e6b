import {AxiosError} from 'axios';

import {LONGEST_SILENCE, orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {Id} from '@/models/common';
import {whenCartIsSettled} from '@/state/cart/changeCart';

export type Credentials = {email: string; password: string};

/** The request for an SMS code, and the number to which it was sent. */
export type CodeRequest = {requestId: Id; telephone: string};

type SignInAnswer = {token: string} | {codeRequest: CodeRequest};

/** Where the sign-in takes place, if not in the account. */
export type SignInSource = 'checkout' | 'reservation';

const signInPath = (source: SignInSource | undefined) =>
  source === 'reservation' ? '/customer-management/customer/login' : '/v2/customer-management/customer/login';

/** Only a sign-in at the checkout names its place. */
const toldSource = (source: SignInSource | undefined) => (source === 'checkout' ? source : undefined);

type SignInBody = {token?: string; customer?: {id?: Id; telephone?: string}};

function readAnswer({token, customer}: SignInBody): SignInAnswer | undefined {
  if (token) {
    return {token};
  }
  return customer?.id
    ? {codeRequest: {requestId: customer.id, telephone: customer.telephone ?? ''}}
    : undefined;
}

/** Signs in, or has an SMS code sent to complete the sign-in. A response with neither is treated as an error. */
export async function requestSignIn(credentials: Credentials, source?: SignInSource): Promise<SignInAnswer> {
  // Signing in merges the guest's cart, so pending changes of it must finish first.
  await whenCartIsSettled();
  const response = await orvikAxiosInstance.post<SignInBody>(
    signInPath(source),
    {...credentials, source: toldSource(source)},
    {timeout: LONGEST_SILENCE},
  );
  const answer = readAnswer(response.data ?? {});
  if (!answer) {
    const {config, request} = response;
    throw new AxiosError('Nobody was signed in', AxiosError.ERR_BAD_RESPONSE, config, request, response);
  }
  return answer;
}

/** Completes a sign-in with the SMS code. Resolves with the customer's token. */
export async function verifyCode(
  {requestId, telephone}: CodeRequest,
  sentCode: string,
  source?: SignInSource,
): Promise<string> {
  await whenCartIsSettled();
  const response = await orvikAxiosInstance.put<{data?: {token?: string}}>(
    pathOf`/customer-management/sms-code/${requestId}/validate`,
    {sent_code: sentCode, telephone, source: toldSource(source)},
    {timeout: LONGEST_SILENCE},
  );
  const token = response.data?.data?.token;
  if (!token) {
    const {config, request} = response;
    throw new AxiosError('The code gave no token', AxiosError.ERR_BAD_RESPONSE, config, request, response);
  }
  return token;
}
