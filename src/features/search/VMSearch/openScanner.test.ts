/*
 * Runs `openScanner` through three permission outcomes in sequence, with navigation and
 * permissions mocked.
 */
import {navigateTo} from '@/navigation/navigate';
import {openAppSettings} from '@/platform/links';
import {permissions} from '@/platform/permissions';

import {openScanner} from './openScanner';

jest.mock('@/navigation/navigate', () => ({navigateTo: jest.fn()}));
jest.mock('@/platform/permissions', () => ({permissions: {check: jest.fn(), request: jest.fn()}}));

const check = jest.mocked(permissions.check);
const request = jest.mocked(permissions.request);

// The mocks aren't reset between the steps, so their calls add up and the order matters.
test('the scanner opens once the camera may be used', async () => {
  const addMessage = jest.fn();
  check.mockResolvedValue('granted');
  await openScanner(addMessage);
  expect(request).not.toHaveBeenCalled();

  // Now the permission has to be requested, and granting it opens the scanner a second time.
  check.mockResolvedValue('denied');
  request.mockResolvedValue('granted');
  await openScanner(addMessage);
  expect(jest.mocked(navigateTo).mock.calls).toEqual([['QRScanner'], ['QRScanner']]);
  expect(addMessage).not.toHaveBeenCalled();

  // `check` still answers `denied`. The unchanged count of two shows that this attempt didn't
  // navigate.
  request.mockResolvedValue('blocked');
  await openScanner(addMessage);
  expect(navigateTo).toHaveBeenCalledTimes(2);
  expect(addMessage).toHaveBeenCalledWith(
    'Nu ai oferit permisiunile necesare pentru a putea folosi camera',
    'error',
    'Setari',
    openAppSettings,
  );
});
