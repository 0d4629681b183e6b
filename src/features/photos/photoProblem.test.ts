/*
 * Checks the size limit on both sides of its edge, the spelling of extensions, and the order of
 * the checks: a gif that is also too big is reported as too big.
 */
import type {PickedPhoto} from '@/platform/photoPicker';

import {photoProblem} from './photoProblem';

const TOO_BIG = 'Sunt permise doar fisiere care sunt mai mici de 5MB.';
const WRONG_TYPE = 'Sunt permise doar fisiere de tipul JPEG, JPG si PNG.';

test.each([
  [{fileSize: 5_000_000, extension: 'jpg'}, undefined],
  [{fileSize: 5_000_001, extension: 'jpg'}, TOO_BIG],
  [{fileSize: 900, extension: 'jpeg'}, undefined],
  [{fileSize: 900, extension: 'JPG'}, WRONG_TYPE],
  [{fileSize: 5_000_001, extension: 'gif'}, TOO_BIG],
])('a photo with %p: %p', (photo, problem) => expect(photoProblem(photo as PickedPhoto)).toBe(problem));
