/**
 * Defines the settings of an edition and turns the text of its file into typed values.
 * `parseEditionFile` splits the text into keys and strings; `readBuildSettings` then takes these,
 * looks up each key's rule in `RULES` and has `readSetting` check and convert the value. A new
 * setting therefore needs both a field in this type and a rule. Optional settings that are absent
 * become empty strings, never undefined, so their readers have to test for ''. The first value
 * that breaks its rule throws and stops the whole reading.
 */
export type BuildSettings = {
  /** "Keldaro" is the second edition, "Stage" the test environment, anything else the main edition. */
  ENV_NAME: string;
  WEBSITE_CODE: string;
  BUILD_MODE: string;
  APP_NAME: string;
  APP_SCHEME: string;
  ANDROID_APPLICATION_ID: string;
  ORVIK_URL: string;
  BASE_URL: string;
  DOMAIN_BASE_URL: string;
  SECOND_DOMAIN_BASE_URL: string;
  BANNERS_CDN_URL: string;
  WEBSITE_SELLER_ID: number;
  HOMEPAGE_BANNERS_ID: string;
  SHOP_IN_SHOP_BANNERS_ID: string;
  SUPPORT_EMAIL: string;
  CALL_CENTER_PHONE: string;
  CALL_CENTER_SECOND_PHONE: string;
  HEAD_OFFICE_ADDRESS: string;
  HEAD_OFFICE_FAX: string;
  TELESALES_CHANNEL: string;
  TELESALES_TYPE: string;
  TELESALES_MOTIVE: string;
  SIGNATURE_SEPARATOR_1: string;
  SIGNATURE_SEPARATOR_2: string;
  SKIP_ORDER_EXPORT: boolean;
  SKIP_ORDER_EXPORT_TOKEN: string;
  CONSENT_SETTINGS_ID: string;
  SOCIAL_APP_ID: string;
  SOCIAL_CLIENT_TOKEN: string;
  ONESIGNAL: string;
  SENTRY_DSN: string;
  FOOTPRINTS_URL: string;
  FOOTPRINTS_KEY: string;
  /** Tile URL of the browser's map: "https://tiles.example/{z}/{x}/{y}.png". */
  MAP_TILES_URL: string;
  /** The attribution that the map's tiles require. */
  MAP_TILES_CREDIT: string;
  GOOGLE_MAPS_KEY_ANDROID: string;
  GOOGLE_MAPS_KEY_IOS: string;
  /** Public key and wallet names of the card gateway, used until the shop's settings contain them. */
  CARD_GATEWAY_KEY: string;
  APPLE_MERCHANT_ID: string;
  APPLE_MERCHANT_NAME: string;
  WINE_WIDGET_SCRIPT: string;
  WINE_WIDGET_FONT: string;
  STORE_IOS_URL: string;
  STORE_ANDROID_URL: string;
  STORE_HUAWEI_URL: string;
  /** The credit provider's app in the two app stores. */
  FINTARA_APP_IOS_URL: string;
  FINTARA_APP_ANDROID_URL: string;
  HUAWEI_STORE_APP_ID: string;
  HUAWEI_STORE_CLIENT_ID: string;
  HUAWEI_STORE_CLIENT_SECRET: string;
};

/**
 * 'text' and 'address' must not be empty. The others may be, and each has its own result for that
 * case in `readSetting`.
 */
type Rule = 'text' | 'optional' | 'address' | 'optionalAddress' | 'flag' | 'sellerId';

/**
 * The `Record` type makes a forgotten or surplus key a compile error. The form of an address is
 * checked only under the two address rules, so `DOMAIN_BASE_URL`, a 'text', may be written without
 * a scheme.
 */
const RULES: Record<keyof BuildSettings, Rule> = {
  ENV_NAME: 'text',
  WEBSITE_CODE: 'text',
  BUILD_MODE: 'text',
  APP_NAME: 'text',
  APP_SCHEME: 'text',
  ANDROID_APPLICATION_ID: 'text',
  ORVIK_URL: 'address',
  BASE_URL: 'address',
  DOMAIN_BASE_URL: 'text',
  SECOND_DOMAIN_BASE_URL: 'optional',
  BANNERS_CDN_URL: 'address',
  WEBSITE_SELLER_ID: 'sellerId',
  HOMEPAGE_BANNERS_ID: 'optional',
  SHOP_IN_SHOP_BANNERS_ID: 'optional',
  SUPPORT_EMAIL: 'text',
  CALL_CENTER_PHONE: 'optional',
  CALL_CENTER_SECOND_PHONE: 'optional',
  HEAD_OFFICE_ADDRESS: 'optional',
  HEAD_OFFICE_FAX: 'optional',
  TELESALES_CHANNEL: 'optional',
  TELESALES_TYPE: 'optional',
  TELESALES_MOTIVE: 'optional',
  SIGNATURE_SEPARATOR_1: 'text',
  SIGNATURE_SEPARATOR_2: 'text',
  SKIP_ORDER_EXPORT: 'flag',
  SKIP_ORDER_EXPORT_TOKEN: 'optional',
  CONSENT_SETTINGS_ID: 'optional',
  SOCIAL_APP_ID: 'optional',
  SOCIAL_CLIENT_TOKEN: 'optional',
  ONESIGNAL: 'optional',
  SENTRY_DSN: 'optional',
  FOOTPRINTS_URL: 'optionalAddress',
  FOOTPRINTS_KEY: 'optional',
  MAP_TILES_URL: 'optionalAddress',
  MAP_TILES_CREDIT: 'optional',
  GOOGLE_MAPS_KEY_ANDROID: 'optional',
  GOOGLE_MAPS_KEY_IOS: 'optional',
  CARD_GATEWAY_KEY: 'optional',
  APPLE_MERCHANT_ID: 'optional',
  APPLE_MERCHANT_NAME: 'optional',
  WINE_WIDGET_SCRIPT: 'optionalAddress',
  WINE_WIDGET_FONT: 'optionalAddress',
  STORE_IOS_URL: 'optionalAddress',
  STORE_ANDROID_URL: 'optionalAddress',
  STORE_HUAWEI_URL: 'optionalAddress',
  FINTARA_APP_IOS_URL: 'optionalAddress',
  FINTARA_APP_ANDROID_URL: 'optionalAddress',
  HUAWEI_STORE_APP_ID: 'optional',
  HUAWEI_STORE_CLIENT_ID: 'optional',
  HUAWEI_STORE_CLIENT_SECRET: 'optional',
};

/**
 * Needs a lower-case http or https, a host, and optionally a slash with a path. Whitespace is not
 * allowed anywhere, and the anchors make the whole value count.
 */
const ADDRESS = /^https?:\/\/[^\s/]+(\/\S*)?$/;

function readSetting(key: string, rule: Rule, value: string): string | number | boolean {
  // Empty values are settled first, so the checks below see only real text. An empty optional
  // address would otherwise fail the pattern.
  if (value === '') {
    if (rule === 'optional' || rule === 'optionalAddress') {
      return '';
    }
    if (rule === 'flag') {
      return false;
    }
    if (rule === 'sellerId') {
      return 1;
    }
    throw new Error(`Build setting ${key} is missing. Add it to the edition's file in editions/.`);
  }
  if ((rule === 'address' || rule === 'optionalAddress') && !ADDRESS.test(value)) {
    throw new Error(`Build setting ${key} must be a web address, but reads "${value}".`);
  }
  // Only the exact words count: "TRUE" or "1" throws instead of quietly becoming false.
  if (rule === 'flag') {
    if (value !== 'true' && value !== 'false') {
      throw new Error(`Build setting ${key} must be true or false, but reads "${value}".`);
    }
    return value === 'true';
  }
  if (rule === 'sellerId') {
    // Digits only, so "-5", "1.5" and "12a" throw, while "007" becomes 7. "0" passes as 0, which
    // `OWN_SELLER_ID` replaces with 1.
    if (!/^\d+$/.test(value)) {
      throw new Error(`Build setting ${key} must be a whole number, but reads "${value}".`);
    }
    return Number(value);
  }
  return value;
}

/** Validates and converts the values of an edition's file. */
export function readBuildSettings(texts: Record<string, string | undefined>): BuildSettings {
  // Goes through the rules, not the given texts: unknown keys are dropped, and an absent key is
  // treated like an empty value. The cast is needed because `Object.fromEntries` loses the link
  // between a key and its type.
  return Object.fromEntries(
    Object.entries(RULES).map(([key, rule]) => [key, readSetting(key, rule, texts[key] ?? '')]),
  ) as BuildSettings;
}

/** Reads `KEY=value` lines; blank lines and lines that begin with # are notes. */
export function parseEditionFile(text: string): Record<string, string> {
  // Trimming also removes the carriage return of Windows line ends. A # counts only at the start
  // of a line: "KEY=5 # note" gives the value "5 # note".
  const entries = text
    .split('\n')
    .map(line => line.trim())
    .filter(line => line !== '' && !line.startsWith('#'))
    .map(line => {
      // Splits at the first equals sign, so a value may contain more of them: "A=b=c" gives the
      // key "A" and the value "b=c".
      const separator = line.indexOf('=');
      return [line.slice(0, separator).trim(), line.slice(separator + 1).trim()];
    });
  // If a key occurs twice, the later line wins.
  return Object.fromEntries(entries);
}
