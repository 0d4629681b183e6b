import type {AxiosResponse, InternalAxiosRequestConfig} from 'axios';

/** The error of a request that was cancelled because an identical one has been sent. Never shown to the customer. */
class DuplicateRequestError extends Error {
  constructor(readonly config: InternalAxiosRequestConfig) {
    super(`Duplicate request cancelled ${config.url ?? ''} ${(config.method ?? 'get').toLowerCase()}`);
    this.name = 'DuplicateRequestError';
  }
}

const pendingRequests = new Map<string, AbortController>();
const requestKeys = new WeakMap<object, string>();
const replacedRequests = new WeakSet<object>();

const jsonText = (value: unknown) =>
  value === undefined ? '' : typeof value === 'string' ? value : JSON.stringify(value);

type RequestParts = Pick<InternalAxiosRequestConfig, 'method' | 'url' | 'params' | 'data'>;

export function getRequestKey({method, url, params, data}: RequestParts): string {
  return [(method ?? 'get').toLowerCase(), url ?? '', jsonText(params), jsonText(data)].join('&');
}

/** Cancels a pending identical request and registers this one. */
export function replacePendingRequest(config: InternalAxiosRequestConfig) {
  const key = getRequestKey(config);
  const earlier = pendingRequests.get(key);
  if (earlier) {
    replacedRequests.add(earlier.signal);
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
  return config?.signal && replacedRequests.has(config.signal)
    ? new DuplicateRequestError(config)
    : undefined;
}

const customerOf = ({headers}: InternalAxiosRequestConfig) => headers.get('X-Customer-Token');

const latestReads = new Map<string, Promise<AxiosResponse>>();

/**
 * Two places may read the same at the same time. The earlier request is cancelled, and its caller gets the response or
 * the error of the later one, unless another customer has signed in between.
 */
export function shareLatestRead(key: string, sent: Promise<AxiosResponse>): Promise<AxiosResponse> {
  const read: Promise<AxiosResponse> = sent.catch(async error => {
    const later = latestReads.get(key);
    if (error instanceof DuplicateRequestError && later !== read) {
      const response = await later;
      if (response && customerOf(response.config) === customerOf(error.config)) {
        return response;
      }
    }
    throw error;
  });
  latestReads.set(key, read);
  const forget = () => void (latestReads.get(key) === read && latestReads.delete(key));
  read.then(forget, forget);
  return read;
}
