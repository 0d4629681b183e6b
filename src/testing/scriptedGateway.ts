import axios, {AxiosError, CanceledError} from 'axios';
import type {AxiosResponse, InternalAxiosRequestConfig} from 'axios';

import {requestCache} from '@/features/requests/requestCache';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';

/** Without a status the request fails with a network error. */
type Reply = {status?: number; body?: unknown};

const withoutSlash = (path: string) => path.replace(/^\/+/, '');

/** Identifies a request by method and path, without a leading slash: "GET checkout/cart?collect_totals=1". */
const nameOf = ({method = 'get', url = '', params}: InternalAxiosRequestConfig) =>
  `${method.toUpperCase()} ${axios.getUri({url: withoutSlash(url), params})}`;

function settle(config: InternalAxiosRequestConfig, {status, body}: Reply): AxiosResponse {
  if (status === undefined) {
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
  }
  const response = {status, statusText: '', data: body, headers: {}, config};
  if (status >= 200 && status < 300) {
    return response;
  }
  const message = `Request failed with status code ${status}`;
  throw new AxiosError(message, AxiosError.ERR_BAD_RESPONSE, config, undefined, response);
}

const whenAborted = (config: InternalAxiosRequestConfig) =>
  new Promise<never>((_, reject) => {
    config.signal?.addEventListener?.('abort', () => reject(new CanceledError(undefined, config)));
  });

const whenTimedOut = (config: InternalAxiosRequestConfig) =>
  new Promise<never>((_, reject) => {
    if (config.timeout) {
      const fail = () => reject(new AxiosError('timeout', AxiosError.ECONNABORTED, config));
      setTimeout(fail, config.timeout).unref();
    }
  });

/** Waits until pending promises and timers without delay have run. */
export async function untilIdle() {
  for (let turn = 0; turn < 10; turn += 1) {
    await new Promise(resolve => setTimeout(resolve, 0));
  }
}

/** What the last test leaves behind gets no answer: Jest reports at length whatever is logged after its end. */
let areTestsOver = false;
const never = new Promise<never>(() => undefined);

afterAll(() => {
  // Cached answers expire by a timer, which would keep the test process running.
  requestCache.clear();
  areTestsOver = true;
});

/**
 * Mocks the backend. The real gateway client runs, and the script contains the response bodies by request. All other
 * requests fail with a network error.
 */
export function scriptGateway(script: {[request: string]: unknown} = {}) {
  // No answers from the test before.
  requestCache.clear();
  // Expected failures log warnings.
  jest.spyOn(console, 'warn').mockImplementation();
  const replies = new Map<string, Reply | Promise<Reply>>();
  const requests: {name: string; body: unknown; headers: InternalAxiosRequestConfig['headers']}[] = [];

  const gateway = {
    /** All requests that were sent, in order. */
    requests,
    names: () => requests.map(({name}) => name),
    answer: (request: string, body: unknown) => void replies.set(request, {status: 200, body}),
    fail: (request: string, status?: number, body?: unknown) => void replies.set(request, {status, body}),
    /** Keeps the next request pending until the test answers it. */
    hold(request: string) {
      let reply: (reply: Reply) => void = () => undefined;
      replies.set(request, new Promise<Reply>(resolve => (reply = resolve)));
      return {
        answer(body: unknown) {
          reply({status: 200, body});
          return untilIdle();
        },
        fail(status?: number, body?: unknown) {
          reply({status, body});
          return untilIdle();
        },
      };
    },
  };

  orvikAxiosInstance.defaults.adapter = async config => {
    const name = nameOf(config);
    const body = typeof config.data === 'string' ? JSON.parse(config.data) : config.data;
    requests.push({name, body, headers: config.headers});
    const reply = await Promise.race([replies.get(name) ?? {}, whenAborted(config), whenTimedOut(config)]);
    return areTestsOver ? never : settle(config, reply);
  };
  Object.entries(script).forEach(([request, body]) => gateway.answer(request, body));
  return gateway;
}
