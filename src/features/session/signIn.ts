import {pathOf} from '@/gateway/pathOf';
import {AxiosError} from 'axios';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {USER_TOKEN_KEY} from '@/gateway/storedTokens';
import type {Id} from '@/models/common';
import {secureStorage} from '@/platform/storage';
import {whenCartIsSettled} from '@/state/cart/changeCart';

export type Credentials = {email: string; password: string};

/** An SMS code that the backend has sent, and where it went. */
export type CodeRequest = {requestId: Id; telephone: string};

export type SignInAnswer = {token: string} | {codeRequest: CodeRequest};

/** Where the sign-in happens, when the backend has to know. */
type Source = 'checkout';

type SignInBody = {token?: string; customer?: {id?: Id; telephone?: string}};

function readAnswer({token, customer}: SignInBody): SignInAnswer | undefined {
  if (token) {
    return {token};
  }
  return customer?.id
    ? {codeRequest: {requestId: customer.id, telephone: customer.telephone ?? ''}}
    : undefined;
}

/** Signs in, or has an SMS code sent that completes the sign-in. An answer with neither counts as a refusal. */
export async function requestSignIn(credentials: Credentials, source?: Source): Promise<SignInAnswer> {
  // The guest's cart comes along: what was put into it a moment ago has to be there.
  await whenCartIsSettled();
  const response = await orvikAxiosInstance.post<SignInBody>('/v2/customer-management/customer/login', {
    ...credentials,
    source,
  });
  const answer = readAnswer(response.data ?? {});
  if (!answer) {
    const {config, request} = response;
    throw new AxiosError('Nobody was signed in', AxiosError.ERR_BAD_RESPONSE, config, request, response);
  }
  return answer;
}

/** Completes a sign-in with the code that the customer typed. Answers with the customer's token. */
export async function verifyCode(
  {requestId, telephone}: CodeRequest,
  sentCode: string,
  source?: Source,
): Promise<string> {
  await whenCartIsSettled();
  const response = await orvikAxiosInstance.put<{data?: {token?: string}}>(
    pathOf`/customer-management/sms-code/${requestId}/validate`,
    {sent_code: sentCode, telephone, source},
  );
  const token = response.data?.data?.token;
  if (!token) {
    const {config, request} = response;
    throw new AxiosError('The code gave no token', AxiosError.ERR_BAD_RESPONSE, config, request, response);
  }
  return token;
}

/** From here on every request is the customer's. */
export const storeCustomerToken = (token: string) => secureStorage.setItem(USER_TOKEN_KEY, token);
