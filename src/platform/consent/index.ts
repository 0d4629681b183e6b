/*
 * Connects the app to the Usercentrics SDK on phones. Each method of the platform hands its call
 * to the SDK, and the two that show a layer go through answerOf, which holds a modal turn for as
 * long as the SDK's sheet is open. A second platform with the same methods answers at once without
 * the SDK, and the build settings decide which of the two is exported.
 */
import {Usercentrics, UsercentricsOptions, type BannerSettings} from '@usercentrics/react-native-sdk';

import {buildSettings} from '@/config/buildSettings';
import {takeModalTurn} from '@/platform/modalTurn';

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

/** Shows the service's own sheet, and other modals only after it. */
async function answerOf(show: () => Promise<{consents: Contract.ServiceConsent[]}>) {
  // The turn is taken before the SDK is asked to show anything.
  const endTurn = takeModalTurn(show);
  try {
    return (await show()).consents;
  } finally {
    // Runs after a failure too; otherwise a sheet that couldn't be shown would keep its turn. The
    // error still reaches the caller.
    endTurn();
  }
}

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
  showFirstLayer: style => answerOf(() => Usercentrics.showFirstLayer(bannerSettings(style))),
  showSecondLayer: style => answerOf(() => Usercentrics.showSecondLayer(bannerSettings(style, true))),
};

/** For builds without an account: the user isn't asked, and no service gets consent. */
const noPlatform: Contract.ConsentPlatform = {
  configure: () => undefined,
  getStatus: async () => ({shouldCollectConsent: false, consents: []}),
  // An empty list and not a list of refusals: whoever looks for a service here finds no entry.
  getConsents: async () => [],
  showFirstLayer: async () => [],
  showSecondLayer: async () => [],
};

/**
 * Chosen once, when the module loads.
 */
export const consentPlatform = buildSettings.CONSENT_SETTINGS_ID === '' ? noPlatform : platform;

/** On phones the consent service draws its own sheet. */
export const ConsentSheetHost: Contract.ConsentSheetHost = () => null;
