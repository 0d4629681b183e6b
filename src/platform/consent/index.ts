import {Usercentrics, UsercentricsOptions, type BannerSettings} from '@usercentrics/react-native-sdk';

import {buildSettings} from '@/config/buildSettings';

import {whileSheetIsOpen} from './openSheet';
import type * as Contract from './types';

export type {ConsentStyle, ServiceConsent} from './types';

const bannerSettings = (style: Contract.ConsentStyle, canCloseServices = false): BannerSettings => ({
  firstLayerStyleSettings: {message: {linkTextUnderline: false}},
  secondLayerStyleSettings: canCloseServices ? {showCloseButton: true} : undefined,
  generalStyleSettings: {
    textColorHex: style.textColor,
    layerBackgroundColorHex: style.backgroundColor,
    layerBackgroundSecondaryColorHex: style.secondaryBackgroundColor,
    linkColorHex: style.linkColor,
    tabColorHex: style.linkColor,
    bordersColorHex: style.borderColor,
  },
});

const platform: Contract.ConsentPlatform = {
  configure: () =>
    Usercentrics.configure(
      new UsercentricsOptions({
        settingsId: buildSettings.CONSENT_SETTINGS_ID,
        defaultLanguage: 'ro',
        consentMediation: true,
      }),
    ),
  getStatus: () => Usercentrics.status(),
  getConsents: () => Usercentrics.getConsents(),
  showFirstLayer: async style =>
    (await whileSheetIsOpen(() => Usercentrics.showFirstLayer(bannerSettings(style)))).consents,
  showSecondLayer: async style =>
    (await whileSheetIsOpen(() => Usercentrics.showSecondLayer(bannerSettings(style, true)))).consents,
};

/** For builds without an account: the user isn't asked, and no service gets consent. */
const noPlatform: Contract.ConsentPlatform = {
  configure: () => undefined,
  getStatus: async () => ({shouldCollectConsent: false, consents: []}),
  getConsents: async () => [],
  showFirstLayer: async () => [],
  showSecondLayer: async () => [],
};

export const consentPlatform = buildSettings.CONSENT_SETTINGS_ID === '' ? noPlatform : platform;

/** On phones the consent service draws its own sheet. */
export const ConsentSheetHost: Contract.ConsentSheetHost = () => null;
