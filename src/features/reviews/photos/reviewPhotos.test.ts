import type {PickedPhoto} from '@/platform/photoPicker';

import {encodePhotos, photoProblem, removedFiles, storedPhotos} from './reviewPhotos';

const picked = (given: Partial<PickedPhoto>): PickedPhoto => ({
  uri: 'file:///1.jpg',
  fileName: '1.jpg',
  extension: 'jpg',
  mimeType: 'image/jpeg',
  fileSize: 900,
  base64: 'AAAA',
  ...given,
});

const TOO_BIG = 'Sunt permise doar fisiere care sunt mai mici de 5MB.';
const WRONG_TYPE = 'Sunt permise doar fisiere de tipul JPEG, JPG si PNG.';

test.each([
  [{fileSize: 5_000_000}, undefined],
  [{fileSize: 5_000_001}, TOO_BIG],
  [{extension: 'jpeg'}, undefined],
  [{extension: 'JPG'}, WRONG_TYPE],
  [{extension: 'gif', fileSize: 5_000_001}, TOO_BIG],
])('a photo with %p: %p', (given, problem) => expect(photoProblem(picked(given))).toBe(problem));

test('a removed photo takes none along whose name holds its own', () => {
  const review = {_id: 'r1', images: ['1.jpg', '11.jpg', 'poza 1.jpg']};
  const [first, ...others] = storedPhotos(review);
  const added = picked({extension: 'jpeg'});
  expect(removedFiles(review, [...others, added])).toEqual(['1.jpg']);
  expect(removedFiles(review, [first, added])).toEqual(['11.jpg', 'poza 1.jpg']);
  expect(encodePhotos([first, added])).toEqual(['data:image/jpeg;base64,AAAA']);
});
