import {isReplacedRequest} from '@/gateway/pendingRequests';
import {untilReachable} from '@/gateway/reachability';

/** In ms, in case the later request is never answered. */
const LONGEST_WAIT = 5000;

/**
 * For what is read outside of `useRequest`. The gateway client cancels a pending request when an identical one is sent,
 * such as that of a screen: this one is then sent again, once the shop has answered.
 */
export async function repeatIfReplaced<Answer>(read: () => Promise<Answer>): Promise<Answer> {
  try {
    return await read();
  } catch (error) {
    if (!isReplacedRequest(error)) {
      throw error;
    }
    await untilReachable(read, LONGEST_WAIT);
    return repeatIfReplaced(read);
  }
}
