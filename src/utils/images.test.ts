import {getImagePath, getImagesForImageViewer, getProductImagePath, getReviewImagePath} from './images';

const pictures = 'https://cdn.velmar.example';
const path = '/media/catalog/product/a/b/x.jpg';
const resized = `${pictures}/resize/media/catalog/product/a/b/16fa6a9aef7ffd6209d5fd9338ffa0b1/x.jpg`;

test('addresses of pictures', () => {
  expect(getImagePath(path)).toBe(resized);
  expect(getImagePath(path.slice(1))).toBe(resized);
  expect(getProductImagePath(path)).toBe(resized);
  expect(getImagePath(path, '200x200')).not.toBe(resized);
  expect(getImagePath(path, '')).toBe(path);
  expect(getImagePath('', '200x200')).toBe('placeholder');
  expect(getProductImagePath(undefined)).toBe('placeholder');
  expect(getReviewImagePath(7, 'a.jpg')).toBe(`${pictures}/reviews-files/7/a.jpg`);
  expect(getReviewImagePath(7, '')).toBe('');
  expect(getImagesForImageViewer([{file: '/a.jpg'}, {file: '/b.jpg'}])).toEqual([
    {url: `${pictures}/a.jpg`},
    {url: `${pictures}/b.jpg`},
  ]);
  expect(getImagesForImageViewer(undefined)).toEqual([]);
});
