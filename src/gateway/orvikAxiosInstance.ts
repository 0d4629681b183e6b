import {create, type AxiosError, type AxiosRequestConfig} from 'axios';

import {buildSettings} from '@/config/buildSettings';

import {withPromisedForm} from './answers/withPromisedForm';
import {handleGlobalAnswer} from './globalAnswers';
import {
  duplicateErrorOf,
  forgetPendingRequest,
  getRequestKey,
  replacePendingRequest,
  shareLatestRead,
} from './pendingRequests';
import {reportAnswer} from './reachability';
import {setRequestHeaders} from './requestHeaders';

/**
 * In ms. The time limit of requests that the shopper waits for. A slow backend may need a minute, and goes on working when
 * the app has given up.
 */
export const LONGEST_SILENCE = 90_000;

/** The client of the shop's backend. It never retries, and rejects on every error. */
export const orvikAxiosInstance = create({
  baseURL: buildSettings.ORVIK_URL,
  // Absolute URLs are forbidden, so that the customer's token is only sent to the backend.
  allowAbsoluteUrls: false,
  // An HTML page instead of JSON, such as from a proxy, is an error whatever its status.
  responseType: 'json',
  transitional: {silentJSONParsing: false},
  headers: {
    'Content-Type': 'application/json',
    'X-Requested-With': 'XMLHttpRequest',
    'X-Client-Type': 'app',
  },
});

orvikAxiosInstance.interceptors.request.use(async config => {
  replacePendingRequest(config);
  await setRequestHeaders(config);
  return config;
});

orvikAxiosInstance.interceptors.response.use(
  response => {
    forgetPendingRequest(response.config);
    reportAnswer();
    return withPromisedForm(response);
  },
  async (error: AxiosError<object>) => {
    const duplicateError = duplicateErrorOf(error.config);
    if (duplicateError) {
      throw duplicateError;
    }
    forgetPendingRequest(error.config);
    if (error.response) {
      reportAnswer();
    }
    await handleGlobalAnswer(error);
    throw error;
  },
);

const {get} = orvikAxiosInstance;
orvikAxiosInstance.get = ((url: string, config?: AxiosRequestConfig) =>
  shareLatestRead(getRequestKey({...config, url}), get(url, config))) as typeof get;
