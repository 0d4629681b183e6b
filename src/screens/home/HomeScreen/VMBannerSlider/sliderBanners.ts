import type {CmsBannerGroup} from '@/models/promotions';
import {getBannerUri} from '@/utils/images';

export interface SliderBanner {
  imageUri: string;
  link?: string;
}

/** The banners of all groups that have a picture for this device. The link for the app comes first. */
export const processImageBanners = (
  groups: readonly Pick<CmsBannerGroup, 'images'>[],
  isTablet = false,
): SliderBanner[] =>
  groups
    .flatMap(({images}) => images ?? [])
    .flatMap(({file_mobile, file_tablet, url_mobile, url}) => {
      const file = isTablet ? file_tablet : file_mobile;
      return file ? [{imageUri: getBannerUri(file), link: url_mobile || url}] : [];
    });
