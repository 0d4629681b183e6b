/*
 * Runs the access check through the combinations of guard, sensor and authentication result, using
 * the module's own switch to set the guard.
 */
import {biometrics} from '@/platform/biometrics';

import {guardSavedCardsAccess, mayOpenSavedCards} from './savedCardsAccess';

jest.mock('@/platform/biometrics', () => ({biometrics: {isAvailable: jest.fn(), authenticate: jest.fn()}}));

/**
 * Stands for a device that has no way to authenticate. The rejection counts as consent without the
 * guard and as refusal with it, unlike a cancelled prompt, which refuses in both cases.
 */
const unable = () => Promise.reject(new Error('No passcode'));

test.each([
  ['unguarded, with a sensor', false, true, unable, true],
  ['unguarded, on a device that can ask nobody', false, false, unable, true],
  ['unguarded, without a sensor, cancelled', false, false, async () => false, false],
  ['guarded and confirmed', true, true, async () => true, true],
  ['guarded and cancelled', true, true, async () => false, false],
  ['guarded, on a device that can ask nobody', true, false, unable, false],
])('%s', async (_case, isGuarded, hasSensor, authenticate, mayOpen) => {
  guardSavedCardsAccess(isGuarded);
  jest.mocked(biometrics.isAvailable).mockResolvedValue(hasSensor);
  jest.mocked(biometrics.authenticate).mockImplementation(authenticate);
  expect(await mayOpenSavedCards()).toBe(mayOpen);
});
