/*
 * With the image library mocked, checks that a HEIC pick is reported under a .jpg name and the
 * JPEG type. The size comes from the content, not from the library's 900: 'AAAA' gives floor(4 * 3
 * / 4) = 3.
 */
import {launchImageLibraryAsync} from 'expo-image-picker';

import {pickPhoto} from '.';

jest.mock('expo-image-picker', () => ({launchImageLibraryAsync: jest.fn()}));

test("a phone's photo is described as the JPEG that its content is", async () => {
  const photo = {
    uri: 'file:///cache/1.heic',
    fileName: 'IMG_0001.HEIC',
    mimeType: 'image/heic',
    fileSize: 900,
    base64: 'AAAA',
  };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({canceled: false, assets: [photo]} as never);
  expect(await pickPhoto()).toMatchObject({
    fileName: 'IMG_0001.jpg',
    extension: 'jpg',
    mimeType: 'image/jpeg',
    fileSize: 3,
  });
});
