import type {BuildSettings} from './buildSettingsSchema';

/** In the browser the page's own origin serves the shop, its gateway, its pictures and the ratings of wines. */
export const ownAddresses: Partial<BuildSettings> =
  typeof window === 'undefined'
    ? {}
    : {
        ORVIK_URL: `${window.location.origin}/gateway`,
        BASE_URL: window.location.origin,
        DOMAIN_BASE_URL: window.location.host,
        BANNERS_CDN_URL: `${window.location.origin}/cdn`,
        WINE_WIDGET_SCRIPT: `${window.location.origin}/cdn/wine-rating.js`,
      };
