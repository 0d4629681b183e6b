import {isAxiosError, isCancel} from 'axios';

/** The statuses of a gateway that couldn't reach the backend. */
const FROM_GATEWAY = [502, 503, 504];

/** Whether there was no response from the backend, so that it is unknown whether the request succeeded. */
export const isUnanswered = (error: unknown): boolean =>
  isAxiosError(error) &&
  !isCancel(error) &&
  (!error.response || FROM_GATEWAY.includes(error.response.status));
