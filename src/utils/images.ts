import md5 from 'blueimp-md5';

import {buildSettings} from '@/config/buildSettings';

import {asList} from './lenient';

/** Returned when there is no picture. `VMImage` then shows its placeholder. */
const NO_PICTURE = 'placeholder';
const DEFAULT_SIZE = '300x300';

const sizeTokens = new Map<string, string>();

/** The image service identifies sizes by their MD5 hash. */
const sizeToken = (size: string): string => {
  const token = sizeTokens.get(size) ?? md5(size);
  sizeTokens.set(size, token);
  return token;
};

/** The address of a picture in a size such as "300x300". With an empty size the path is returned unchanged. */
export const getImagePath = (path: string | null | undefined, size: string = DEFAULT_SIZE): string => {
  if (typeof path !== 'string' || !path) {
    return NO_PICTURE;
  }
  if (!size) {
    return path;
  }
  const fileStart = path.lastIndexOf('/') + 1;
  const directory = path.slice(path.startsWith('/') ? 1 : 0, fileStart);
  return `${buildSettings.BANNERS_CDN_URL}/resize/${directory}${sizeToken(size)}/${path.slice(fileStart)}`;
};

export const getProductImagePath = (path: string | null | undefined): string => getImagePath(path);

/** The address of a file in its original size. */
export const getBannerUri = (path: string): string => `${buildSettings.BANNERS_CDN_URL}${path}`;

export const getReviewImagePath = (reviewId: number | string, file: string | null | undefined): string =>
  file ? `${buildSettings.BANNERS_CDN_URL}/reviews-files/${reviewId}/${file}` : '';

export type ImageViewerItem = {url: string};

/** The pictures of the full-screen image viewer, in their original size. */
export class ImagesZoomProps {
  readonly images: ImageViewerItem[];

  constructor(files: readonly {file: string}[] | null | undefined = []) {
    this.images = asList(files).map(({file}) => ({url: getBannerUri(file)}));
  }
}

export const getImagesForImageViewer = (
  media: readonly {file: string}[] | null | undefined,
): ImageViewerItem[] => new ImagesZoomProps(media).images;
