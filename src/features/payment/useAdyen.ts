import {useSelector} from 'react-redux';

import {buildSettings, isStageBuild} from '@/config/buildSettings';
import type {AdyenConfig} from '@/models/content';
import type {CardPaymentResult, CardPaymentSettings} from '@/platform/cardPayment/types';
import {getAdyenConfig} from '@/state/selectors';

const isTest = isStageBuild || buildSettings.ENV_NAME === 'Stage';

/** The build's own account with the gateway, until the shop's settings name one. */
const builtInConfig: AdyenConfig = {
  clientKey: buildSettings.CARD_GATEWAY_KEY,
  appleMerchantID: buildSettings.APPLE_MERCHANT_ID,
  appleMerchantName: buildSettings.APPLE_MERCHANT_NAME,
};

const SUCCESSFUL = ['Authorised', 'Received', 'Pending', 'PresentToShopper'];

/** Whether the shopper has done all there was to do. The money may still be on its way. */
export const isSuccessPayment = ({resultCode = ''}: CardPaymentResult): boolean =>
  SUCCESSFUL.includes(resultCode);

const settingsFrom = ({
  clientKey,
  appleMerchantID,
  appleMerchantName,
}: Partial<AdyenConfig>): CardPaymentSettings => ({
  environment: isTest ? 'test' : 'live',
  clientKey: clientKey ?? '',
  returnUrl: `${buildSettings.APP_SCHEME}://`,
  locale: 'ro-RO',
  countryCode: 'RO',
  analytics: {enabled: false},
  dropin: {showPreselectedStoredPaymentMethod: false, skipListWhenSinglePaymentMethod: true},
  card: {showStorePaymentField: false, holderNameRequired: true},
  ...(appleMerchantID && {
    applepay: {merchantID: appleMerchantID, merchantName: appleMerchantName, allowOnboarding: true},
  }),
});

/** What a payment changes: the shopper can save the card, and finds a saved one chosen. */
export const PAYING_SETTINGS = {
  dropin: {showPreselectedStoredPaymentMethod: true, skipListWhenSinglePaymentMethod: true},
  card: {showStorePaymentField: true, holderNameRequired: true},
} satisfies Partial<CardPaymentSettings>;

/** How the card gateway's form is set up in this edition, without an amount. */
export function useAdyen() {
  const sdkConfig = settingsFrom(useSelector(getAdyenConfig) ?? builtInConfig);
  return {sdkConfig, isSuccessPayment};
}
