import {isKeldaEdition} from '@/config/buildSettings';

/** Stands for a campaign that has no picture of its own. */
export const defaultCampaignBanner: number = isKeldaEdition
  ? require('./velmar/assets/images/defaultPromoBannerKelda.png')
  : require('./velmar/assets/images/defaultPromoBanner.jpeg');
