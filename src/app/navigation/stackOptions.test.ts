/*
 * Fails as soon as one of the shared options sets `presentation`.
 */
import {COMMON_SCREEN_OPTIONS} from './stackOptions';

test('on an iPhone no screen is a native modal, which would hide sheets and messages', () => {
  expect(Object.values(COMMON_SCREEN_OPTIONS).filter(({presentation}) => presentation)).toEqual([]);
});
