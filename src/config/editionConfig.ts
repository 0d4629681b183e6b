/*
 * Picks the fixed feature flags of an edition by its website code. The app's own set is chosen
 * once, when the module loads, while the function can be asked about any code.
 */
import {buildSettings} from './buildSettings';

export type EditionFeatureFlags = {
  teleSales: boolean;
  footPrintsAI: boolean;
  userCentrics: boolean;
  welcomeScreen: boolean;
  analytics: boolean;
  facebookSdk: boolean;
  akamai: boolean;
  financingMenu: boolean;
  giftCardMenu: boolean;
  serviceMenu: boolean;
  doubleDifferenceMenu: boolean;
  myDevicesMenu: boolean;
  savedCardMenu: boolean;
  cartAddVoucher: boolean;
  cartVelmarFoundation: boolean;
};

const mainEdition: EditionFeatureFlags = {
  teleSales: true,
  footPrintsAI: true,
  userCentrics: true,
  welcomeScreen: true,
  analytics: true,
  facebookSdk: true,
  akamai: true,
  financingMenu: true,
  giftCardMenu: true,
  serviceMenu: true,
  doubleDifferenceMenu: true,
  myDevicesMenu: true,
  savedCardMenu: true,
  cartAddVoucher: true,
  cartVelmarFoundation: true,
};

/**
 * Starts from the main flags, so a flag switched on there is on here too unless it is overridden
 * below the spread.
 */
const secondEdition: EditionFeatureFlags = {
  ...mainEdition,
  teleSales: false,
  footPrintsAI: false,
  cartVelmarFoundation: false,
};

export function editionFeatureFlags(websiteCode: string): EditionFeatureFlags {
  // The match is exact: keldaro gets the second set, and an unknown code such as altceva falls
  // through to the main one.
  return websiteCode === 'keldaro' ? secondEdition : mainEdition;
}

/** Flags that are fixed for an edition. Remote flags are in featureFlags. */
export const editionConfig = {featureFlags: editionFeatureFlags(buildSettings.WEBSITE_CODE)};
