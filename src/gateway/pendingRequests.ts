import type {InternalAxiosRequestConfig} from 'axios';

/** The error of a request that was cancelled because an identical one has been sent. Never shown to the customer. */
class DuplicateRequestError extends Error {
  constructor(path: string, method: string) {
    super(`Duplicate request cancelled ${path} ${method}`);
    this.name = 'DuplicateRequestError';
  }
}

/** Such an error can be ignored, because the later request gets the response. */
export const isReplacedRequest = (error: unknown) => error instanceof DuplicateRequestError;

const pendingRequests = new Map<string, AbortController>();
const requestKeys = new WeakMap<object, string>();
const replacedRequests = new WeakMap<object, DuplicateRequestError>();

const jsonText = (value: unknown) =>
  value === undefined ? '' : typeof value === 'string' ? value : JSON.stringify(value);

export function getRequestKey({method, url, params, data}: InternalAxiosRequestConfig): string {
  return [(method ?? 'get').toLowerCase(), url ?? '', jsonText(params), jsonText(data)].join('&');
}

/** Cancels a pending identical request and registers this one. */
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

/** Removes a finished request, unless a newer one has replaced it. */
export function forgetPendingRequest(config: InternalAxiosRequestConfig | undefined) {
  const key = config?.signal && requestKeys.get(config.signal);
  if (key && pendingRequests.get(key)?.signal === config.signal) {
    pendingRequests.delete(key);
  }
}

export function duplicateErrorOf(config: InternalAxiosRequestConfig | undefined) {
  return config?.signal && replacedRequests.get(config.signal);
}
