/*
 * Checks the size first, then the extension, so a photo with both problems gets the size message.
 */
import {t} from '@/i18n';
import type {PickedPhoto} from '@/platform/photoPicker';

const MOST_BYTES = 5_000_000;
/**
 * Compared as written: "JPG" isn't among them.
 */
const EXTENSIONS = ['jpg', 'png', 'jpeg'];

/** The reason why a photo can't be uploaded. */
export function photoProblem({fileSize, extension}: PickedPhoto): string | undefined {
  if (fileSize > MOST_BYTES) {
    return t('product:addReviewFormStrings:imageTooBigError');
  }
  return EXTENSIONS.includes(extension) ? undefined : t('product:addReviewFormStrings:imageWrongExtension');
}
