/*
 * Checks how banner groups are flattened into slider banners for phones and tablets, including a
 * group without images.
 */
import {buildSettings} from '@/config/buildSettings';

import {processImageBanners} from './sliderBanners';

const pictures = buildSettings.BANNERS_CDN_URL;

test('a device gets the pictures that are made for its kind, with the link for the app first', () => {
  const groups = [
    {
      images: [
        {file_mobile: '/1.jpg', url_mobile: '', url: '/a'},
        {file_tablet: '/2.jpg', url: '/b'},
      ],
    },
    {},
    {images: [{file_mobile: '/3.jpg', file_tablet: '/4.jpg', url_mobile: '/c', url: '/d'}]},
  ];
  // "/2.jpg" is left out because it has no mobile file, and the empty `url_mobile` of "/1.jpg"
  // gives way to "/a".
  expect(processImageBanners(groups)).toEqual([
    {imageUri: `${pictures}/1.jpg`, link: '/a'},
    {imageUri: `${pictures}/3.jpg`, link: '/c'},
  ]);
  expect(processImageBanners(groups, true)).toEqual([
    {imageUri: `${pictures}/2.jpg`, link: '/b'},
    {imageUri: `${pictures}/4.jpg`, link: '/c'},
  ]);
});
