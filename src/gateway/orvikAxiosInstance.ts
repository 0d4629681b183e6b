import {create, type AxiosError} from 'axios';

import {buildSettings} from '@/config/buildSettings';

import {withPromisedForm} from './answers/withPromisedForm';
import {handleGlobalAnswer} from './globalAnswers';
import {duplicateErrorOf, forgetPendingRequest, replacePendingRequest} from './pendingRequests';
import {reportAnswer} from './reachability';
import {setRequestHeaders} from './requestHeaders';

/** The one client of the shop's backend gateway. It never retries and hands every failure to its caller. */
export const orvikAxiosInstance = create({
  baseURL: buildSettings.ORVIK_URL,
  // The customer's token goes to the gateway alone, whatever a path begins with.
  allowAbsoluteUrls: false,
  // A page in place of an answer, from a proxy on the way perhaps, is a failure whatever its status.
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
