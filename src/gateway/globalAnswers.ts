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

/** A notice takes the whole app's place: it has to stand whatever the refusal holds. */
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

/** A guest who proves who they are. Whoever refuses that ends no session. */
const isSignIn = ({url = '', headers}: InternalAxiosRequestConfig) =>
  SIGN_IN.test(url) || (CODE_CHECK.test(url) && !headers.get('X-Customer-Token'));

async function endSession(answer: Answer, config: InternalAxiosRequestConfig | undefined) {
  appStorage.remove('biometricCardAccess');
  appStorage.remove('biometricLogin');
  // A guest has no session to end, and a late answer to an earlier session doesn't end the present one.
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

/** Refusals that concern the whole app. The caller receives the failure all the same. */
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
