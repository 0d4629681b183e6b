import {AxiosError, CanceledError} from 'axios';
import type {AxiosResponse} from 'axios';

import {isUnanswered} from './isUnanswered';

const answered = (status: number) =>
  new AxiosError('Failed', undefined, undefined, undefined, {status} as AxiosResponse);

test.each([
  ['a lost connection', new AxiosError('Network Error'), true],
  ['a gateway without its backend (502)', answered(502), true],
  ['a backend that is down (503)', answered(503), true],
  ['a backend that took too long (504)', answered(504), true],
  ['a failure of the backend itself', answered(500), false],
  ['a refusal', answered(400), false],
  ['a request that the app gave up', new CanceledError(), false],
  ['an error of the app', new TypeError('x is undefined'), false],
])('%s leaves open whether the request succeeded: %s → %s', (_, error, isOpen) => {
  expect(isUnanswered(error)).toBe(isOpen);
});
