import type {AxiosError, InternalAxiosRequestConfig} from 'axios';

import {buildSettings} from '@/config/buildSettings';
import {FORBIDDEN_STATUS_CODE, MAINTENANCE_STATUSCODE, UNAUTHORIZED_STATUS_CODE} from '@/constants/constants';
import type {BlockedBody, ErrorBody, MaintenanceBody} from '@/models/common';
import {crashReporter} from '@/platform/crashReporter';
import {deviceInfo} from '@/platform/deviceInfo';
import {appStorage} from '@/platform/storage';
import {maskAddress} from '@/utils/maskAddress';

import {optional, recordOf, text} from './answers/forms';
import {gatewayHandlers, type BlockedState} from './gatewayHandlers';
import {hasStatus} from './hasStatus';
import {Services} from './services/Services';
import {readCustomerToken} from './storedTokens';

type Answer = Pick<ErrorBody, 'message' | 'statusCode' | 'error'> & MaintenanceBody & BlockedBody;

/** The full-screen notice must work with any content of the response. */
const refusal = recordOf<Answer>({
  message: optional(text),
  error: optional(text),
  ends_at: optional(text),
  'reference error': optional(text),
  'client IP': optional(text),
});

const requestAddress = (config: InternalAxiosRequestConfig | undefined) =>
  maskAddress(`${config?.baseURL ?? ''}/${(config?.url ?? '').replace(/^\/+/, '')}`);

function blockedStateOf(body: BlockedBody): BlockedState {
  const data = [
    {name: 'Referinta', value: body['reference error'] ?? ''},
    {name: 'Adresa IP', value: body['client IP'] ?? ''},
  ].filter(line => line.value !== '');
  const message = `Daca problema persista te rugam sa ne contactezi pe email la ${buildSettings.SUPPORT_EMAIL} si sa ne furnizezi urmatoarele informatii.`;
  return {message: data.length > 0 ? message : '', data};
}

async function reportBlock(address: string) {
  const ip = await deviceInfo.getIpAddress().catch(() => '');
  crashReporter.captureException(new Error('Custom Sentry Event for Akamai'), {IP: ip, request: address});
}

const SIGN_IN = /customer-management\/customer\/login$/;
const CODE_CHECK = /customer-management\/sms-code\/[^/]+\/validate$/;

/** Requests for signing in. If they fail with 401, no session has ended. */
const isSignIn = ({url = '', headers}: InternalAxiosRequestConfig) =>
  SIGN_IN.test(url) || (CODE_CHECK.test(url) && !headers.get('X-Customer-Token'));

async function endSession(answer: Answer, config: InternalAxiosRequestConfig | undefined) {
  appStorage.remove('biometricCardAccess');
  appStorage.remove('biometricLogin');
  // Only if the failed request used the current token: a late response to an earlier session is ignored.
  const customerToken = await readCustomerToken();
  if (customerToken && config?.headers.get('X-Customer-Token') === customerToken) {
    gatewayHandlers()?.onSessionEnded();
  }
  Services.analyticsService?.logEvent('Logout_401', {
    requestURL: requestAddress(config),
    errorMessage: answer.message,
    statusCode: answer.statusCode,
    errorTitle: answer.error,
  });
}

/** Handles errors that concern the whole app. The caller receives the error too. */
export async function handleGlobalAnswer(error: AxiosError<Answer>) {
  const {response, config} = error;
  if (!response) {
    return;
  }
  const answer = optional(refusal)(response.data) ?? {};
  if (hasStatus(error, MAINTENANCE_STATUSCODE)) {
    gatewayHandlers()?.onMaintenance(answer);
  }
  if (hasStatus(error, FORBIDDEN_STATUS_CODE)) {
    gatewayHandlers()?.onBlocked(blockedStateOf(answer));
    void reportBlock(requestAddress(config));
  }
  if (hasStatus(error, UNAUTHORIZED_STATUS_CODE) && !(config && isSignIn(config))) {
    await endSession(answer, config);
  }
}
