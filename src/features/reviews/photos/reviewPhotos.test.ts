/*
 * Checks which stored files count as removed and how new photos are encoded, using a review whose
 * file names contain one another.
 */
import type {PickedPhoto} from '@/platform/photoPicker';

import {encodePhotos, removedFiles, storedPhotos} from './reviewPhotos';

const picked = (given: Partial<PickedPhoto>): PickedPhoto => ({
  uri: 'file:///1.jpg',
  fileName: '1.jpg',
  extension: 'jpg',
  mimeType: 'image/jpeg',
  fileSize: 900,
  base64: 'AAAA',
  ...given,
});

// `storedPhotos` keeps the order of `images`, so `first` is `1.jpg`. The picked photo must neither
// count as a stored file nor be left out of the encoding.
test('only the removed photo is deleted, not others whose file name contains its name', () => {
  const review = {_id: 'r1', images: ['1.jpg', '11.jpg', 'poza 1.jpg']};
  const [first, ...others] = storedPhotos(review);
  const added = picked({extension: 'jpeg'});
  expect(removedFiles(review, [...others, added])).toEqual(['1.jpg']);
  expect(removedFiles(review, [first, added])).toEqual(['11.jpg', 'poza 1.jpg']);
  expect(encodePhotos([first, added])).toEqual(['data:image/jpeg;base64,AAAA']);
});
