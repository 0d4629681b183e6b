import Constants from 'expo-constants';

import type {BuildSettings} from './buildSettingsSchema';
import {ownAddresses} from './ownAddresses';

export const buildSettings: Readonly<BuildSettings> = {
  ...(Constants.expoConfig?.extra?.settings as BuildSettings),
  ...ownAddresses,
};

export const isKeldaEdition = buildSettings.ENV_NAME === 'Keldaro';
export const isStageBuild = buildSettings.BUILD_MODE === 'stage';

/** The retailer's own id among the sellers. Services, open-box units and gift cards are always its own. */
export const OWN_SELLER_ID = buildSettings.WEBSITE_SELLER_ID || 1;
