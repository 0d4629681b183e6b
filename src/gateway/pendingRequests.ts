import type {InternalAxiosRequestConfig} from 'axios';

/** Why a request failed that an identical later one has taken the place of. Never shown to the customer. */
class DuplicateRequestError extends Error {
  constructor(path: string, method: string) {
    super(`Duplicate request cancelled ${path} ${method}`);
    this.name = 'DuplicateRequestError';
  }
}

/** Whoever sent it again, by a second press perhaps, waits for the later one's answer. */
export const isReplacedRequest = (error: unknown) => error instanceof DuplicateRequestError;

const pendingRequests = new Map<string, AbortController>();
const requestKeys = new WeakMap<object, string>();
const replacedRequests = new WeakMap<object, DuplicateRequestError>();

const jsonText = (value: unknown) =>
  value === undefined ? '' : typeof value === 'string' ? value : JSON.stringify(value);

export function getRequestKey({method, url, params, data}: InternalAxiosRequestConfig): string {
  return [(method ?? 'get').toLowerCase(), url ?? '', jsonText(params), jsonText(data)].join('&');
}

/** Cancels the identical request that is still under way and puts this one in its place. */
export function replacePendingRequest(config: InternalAxiosRequestConfig) {
  const key = getRequestKey(config);
  const earlier = pendingRequests.get(key);
  if (earlier) {
    const method = (config.method ?? 'get').toLowerCase();
    replacedRequests.set(earlier.signal, new DuplicateRequestError(config.url ?? '', method));
    earlier.abort();
  }
  const controller = new AbortController();
  config.signal?.addEventListener?.('abort', () => controller.abort());
  config.signal = controller.signal;
  pendingRequests.set(key, controller);
  requestKeys.set(controller.signal, key);
}

/** Forgets a finished request; one that took its place in the meantime stays. */
export function forgetPendingRequest(config: InternalAxiosRequestConfig | undefined) {
  const key = config?.signal && requestKeys.get(config.signal);
  if (key && pendingRequests.get(key)?.signal === config.signal) {
    pendingRequests.delete(key);
  }
}

export function duplicateErrorOf(config: InternalAxiosRequestConfig | undefined) {
  return config?.signal && replacedRequests.get(config.signal);
}
