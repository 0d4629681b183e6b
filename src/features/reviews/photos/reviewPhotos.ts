import type {ProductReview} from '@/models/reviews';
import type {PickedPhoto} from '@/platform/photoPicker';
import {getReviewImagePath} from '@/utils/images';

/** Uploaded photos have a file name; new ones don't. */
export type StoredPhoto = {uri: string; file: string};
export type ReviewPhoto = StoredPhoto | PickedPhoto;

export const MOST_PHOTOS = 5;

export const isPicked = (photo: ReviewPhoto): photo is PickedPhoto => 'base64' in photo;

export const storedPhotos = ({_id, images = []}: Pick<ProductReview, '_id' | 'images'>): StoredPhoto[] =>
  images.map(file => ({file, uri: getReviewImagePath(_id, file)}));

/** The new photos, encoded for the request. */
export const encodePhotos = (photos: ReviewPhoto[]): string[] =>
  photos.filter(isPicked).map(({extension, base64}) => `data:image/${extension};base64,${base64}`);

/** File names of the removed photos. */
export function removedFiles({images = []}: Pick<ProductReview, 'images'>, photos: ReviewPhoto[]): string[] {
  const kept = new Set(photos.map(photo => (isPicked(photo) ? undefined : photo.file)));
  return images.filter(file => !kept.has(file));
}
