import {shopPathOf} from './LinkingConfig';

test.each([
  ['https://www.velmar.example/tv/cpl/?utm_source=x', '/tv/cpl/?utm_source=x'],
  ['http://velmar.example/tv/cpl/', undefined],
  ['velmar://tv/cpl/', '/tv/cpl/'],
  ['https://velmar.example.evil.example/tv/cpl/', undefined],
  ['https://%zz.velmar.example/tv/cpl/', undefined],
  ['https://a b.velmar.example/tv/cpl/', undefined],
  ['tv/cpl/', undefined],
])('the app answers to %s with the path %s', (url, path) => expect(shopPathOf(url)).toBe(path));
