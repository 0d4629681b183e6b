import Constants from 'expo-constants';

import type {BuildSettings} from './buildSettingsSchema';
import {ownAddresses} from './ownAddresses';

export const buildSettings: Readonly<BuildSettings> = {
  ...(Constants.expoConfig?.extra?.settings as BuildSettings),
  ...ownAddresses,
};

export const isKeldaEdition = buildSettings.ENV_NAME === 'Keldaro';
export const isStageBuild = buildSettings.BUILD_MODE === 'stage';
