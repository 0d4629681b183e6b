/*
 * Checks how edition files are parsed, how raw text settings are validated and given defaults, and
 * how edition flags and remote flags resolve. The settings cases start from one valid record and
 * spread a single change over it, so the message they expect can be traced to that one field.
 */
import {parseEditionFile, readBuildSettings} from './buildSettingsSchema';
import {editionFeatureFlags} from './editionConfig';
import {readFeatureFlag} from './featureFlags';

const complete = {
  ENV_NAME: 'Velmar',
  WEBSITE_CODE: 'velmar',
  BUILD_MODE: 'production',
  APP_NAME: 'Velmar',
  APP_SCHEME: 'velmar',
  ANDROID_APPLICATION_ID: 'ro.velmar.app',
  ORVIK_URL: 'https://gateway.velmar.example',
  BASE_URL: 'https://velmar.example',
  DOMAIN_BASE_URL: 'velmar.example',
  BANNERS_CDN_URL: 'https://cdn.velmar.example',
  SUPPORT_EMAIL: 'a@velmar.example',
  SIGNATURE_SEPARATOR_1: '::',
  SIGNATURE_SEPARATOR_2: '##',
};

it('reads an edition file, notes and signs in values included', () => {
  // Only the first = splits name from value, so a=b#c stays whole, and a # inside a value starts
  // no note. The space after it is trimmed, and EMPTY= gives an empty text, not a missing entry.
  expect(parseEditionFile('# a note\n\nSIGN = a=b#c \nEMPTY=\n')).toEqual({SIGN: 'a=b#c', EMPTY: ''});
});

it.each([
  ['a missing address', {ORVIK_URL: ''}, /ORVIK_URL is missing/],
  ['a malformed address', {BASE_URL: 'velmar'}, /BASE_URL must be a web address/],
  ['a malformed switch', {SKIP_ORDER_EXPORT: 'da'}, /SKIP_ORDER_EXPORT must be true or false/],
  ['a malformed seller', {WEBSITE_SELLER_ID: 'unu'}, /WEBSITE_SELLER_ID must be a whole number/],
])('names the build setting with %s', (_, change, message) => {
  expect(() => readBuildSettings({...complete, ...change})).toThrow(message);
});

it('counts the own seller as 1 and switches as off when unset', () => {
  expect(readBuildSettings(complete)).toMatchObject({
    WEBSITE_SELLER_ID: 1,
    SKIP_ORDER_EXPORT: false,
    ONESIGNAL: '',
  });
});

it('gives an unknown edition the main flags', () => {
  expect(editionFeatureFlags('altceva').teleSales).toBe(true);
  expect(editionFeatureFlags('keldaro').teleSales).toBe(false);
});

it('reads a remote flag only when it is known and sent', () => {
  // toString is sent as true, yet must read as false because the defaults don't own that name.
  // smsVerification is on by default but wasn't sent, so it is off too.
  const sent = {oldCart: true, toString: true, somethingNew: true} as object;
  const read = (name: string) => readFeatureFlag(sent, name as 'oldCart');
  expect([read('oldCart'), read('smsVerification'), read('somethingNew'), read('toString')]).toEqual([
    true,
    false,
    false,
    false,
  ]);
});
