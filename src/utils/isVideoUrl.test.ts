import {isVideoUrl} from './isVideoUrl';

test.each([
  ['/media/film.MP4?v=2', true],
  ['/media/film.mp4/cover.jpg', true],
  ['/media/poza.jpg', false],
  ['', false],
  [undefined, false],
])('%s is a video: %s', (address, expected) => expect(isVideoUrl(address)).toBe(expected));
