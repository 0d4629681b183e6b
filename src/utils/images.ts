import md5 from 'blueimp-md5';

import {buildSettings} from '@/config/buildSettings';

import {asList} from './lenient';

/** Returned where there is no picture: the image view cannot load it and shows its own placeholder. */
const NO_PICTURE = 'placeholder';
const DEFAULT_SIZE = '300x300';

const sizeTokens = new Map<string, string>();

/** The image service names a size by the digest of its text. */
const sizeToken = (size: string): string => {
  const token = sizeTokens.get(size) ?? md5(size);
  sizeTokens.set(size, token);
  return token;
};

/** Address of a stored picture in the size asked for. An empty size leaves the path as it is. */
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

/** Address of a file of the content network, in its own size. */
export const getBannerUri = (path: string): string => `${buildSettings.BANNERS_CDN_URL}${path}`;

export const getReviewImagePath = (reviewId: number | string, file: string | null | undefined): string =>
  file ? `${buildSettings.BANNERS_CDN_URL}/reviews-files/${reviewId}/${file}` : '';

export type ImageViewerItem = {url: string};

/** Entries of the full-screen image viewer, which shows pictures in their own size. */
export class ImagesZoomProps {
  readonly images: ImageViewerItem[];

  constructor(files: readonly {file: string}[] | null | undefined = []) {
    this.images = asList(files).map(({file}) => ({url: getBannerUri(file)}));
  }
}

export const getImagesForImageViewer = (
  media: readonly {file: string}[] | null | undefined,
): ImageViewerItem[] => new ImagesZoomProps(media).images;
