/*
 * Maps names to bitmap pictures and picks the running edition's map when the module loads. The
 * Velmar map defines the names; the Kelda map copies it and replaces the pictures that have a
 * version of their own. Readers of iconsNames thus use the same names in either edition.
 */
import type {ImageSourcePropType} from 'react-native';

import {isKeldaEdition} from '@/config/buildSettings';

/**
 * The bundler finds pictures by reading the require calls, so each path has to be a literal string
 * and can't be put together from a brand name.
 */
export const iconsNamesVelmar = {
  facebook: require('./velmar/assets/images/logo-facebook.png'),
  google: require('./velmar/assets/images/logo-google.png'),
  checkoutSuccess: require('./velmar/assets/images/checkout-success.png'),
  error: require('./velmar/assets/images/error.png'),
  download: require('./velmar/assets/images/download.png'),
  foundation: require('./velmar/assets/images/velmar_fundatie.png'),
  fundingOney: require('./velmar/assets/images/fundingOney.png'),
  oneyInfo1: require('./velmar/assets/images/oneyInfo1.png'),
  oneyInfo2: require('./velmar/assets/images/oneyInfo2.png'),
  oneyLogo: require('./velmar/assets/images/oneyLogo.png'),
  visaMastercard: require('./velmar/assets/images/visaMastercard.png'),
  fintaraBanner: require('./velmar/assets/images/fintaraBanner.png'),
  fintaraBannerWithLogo: require('./velmar/assets/images/fintaraBannerWithLogo.png'),
  giftcard: require('./velmar/assets/images/giftcard.png'),
  giftcardBanner: require('./velmar/assets/images/giftCardBanner.png'),
  resealedBanner: require('./velmar/assets/images/resealedBanner.png'),
  playVideo: require('./velmar/assets/images/play.png'),
  sgrIcon: require('./velmar/assets/images/sgrIcon.png'),
  warning: require('./velmar/assets/images/warning.png'),
  warningInfo: require('./velmar/assets/images/warning_info.png'),
  biometricIcon: require('./velmar/assets/images/biometric.png'),
  communication: require('./velmar/assets/images/communication.png'),
  telesalesBanner: require('./velmar/assets/images/telesalesBanner.png'),
} satisfies Record<string, ImageSourcePropType>;

/**
 * A name added to the Velmar map becomes valid for both editions at once, and Kelda shows the
 * Velmar picture until it gets an entry below.
 */
type ImageIconName = keyof typeof iconsNamesVelmar;

/**
 * The spread has to come first, or it would overwrite the Kelda pictures. The keys written out
 * here are checked against the Velmar names, so a misspelt one doesn't compile.
 */
export const iconsNamesKelda: Record<ImageIconName, ImageSourcePropType> = {
  ...iconsNamesVelmar,
  giftcard: require('./velmar/assets/images/giftcardKelda.png'),
  giftcardBanner: require('./velmar/assets/images/giftCardBannerKelda.png'),
  resealedBanner: require('./velmar/assets/images/resealedBannerKelda.png'),
  telesalesBanner: require('./velmar/assets/images/telesalesBannerKelda.png'),
};

/** The running edition's bitmap pictures. */
export const iconsNames: Record<ImageIconName, ImageSourcePropType> = {
  ...(isKeldaEdition ? iconsNamesKelda : iconsNamesVelmar),
};
