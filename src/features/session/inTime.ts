import {RefusalError} from '@/gateway/failureMessage';
import {LONGEST_WAIT} from '@/state/cart/changeCart';

/** The request had no response in time. */
export class SilenceError extends RefusalError {
  constructor() {
    super('Magazinul raspunde greu. Te rugam sa reincerci.');
  }
}

/**
 * For requests below the app-wide loader, which covers even the Back button: rejects after `LONGEST_WAIT`. A later
 * response doesn't reach the caller, so it signs in nobody who has gone on as a guest. `send` can pass the signal to the
 * request, which is cancelled then.
 */
export function inTime<Answer>(send: (signal: AbortSignal) => Promise<Answer>): Promise<Answer> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new SilenceError());
      controller.abort();
    }, LONGEST_WAIT);
  });
  return Promise.race([send(controller.signal), limit]).finally(() => clearTimeout(timer));
}
