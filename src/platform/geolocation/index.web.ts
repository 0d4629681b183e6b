/*
 * Turns the browser's callbacks into a promise, which rejects on refusal, failure or timeout.
 */
import type {Geolocation} from './types';

export const geolocation: Geolocation = {
  getCurrentPosition: timeLimit =>
    new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(resolve, reject, {
        enableHighAccuracy: false,
        timeout: timeLimit,
      }),
    ),
};
