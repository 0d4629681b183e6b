import {isAxiosError, isCancel} from 'axios';

/** What a gateway says that has got no answer from the backend behind it. */
const FROM_GATEWAY = [502, 503, 504];

/** The connection was lost, here or behind the gateway. What the backend has done with the request is unknown. */
export const isUnanswered = (error: unknown): boolean =>
  isAxiosError(error) &&
  !isCancel(error) &&
  (!error.response || FROM_GATEWAY.includes(error.response.status));
