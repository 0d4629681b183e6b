import {isNewerVersion} from './isNewerVersion';

test.each([
  ['5.10.0', '5.9.3', true],
  ['5.9.3', '5.9.3', false],
  ['6.0', '5.9.3', true],
  ['5.9', '5.9.0', false],
  ['5.8.9', '5.9.0', false],
  ['', '5.9.0', false],
])('%s is newer than %s: %p', (version, installed, expected) => {
  expect(isNewerVersion(version, installed)).toBe(expected);
});
