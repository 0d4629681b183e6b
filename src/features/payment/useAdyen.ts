import {useSelector} from 'react-redux';

import {buildSettings, isStageBuild} from '@/config/buildSettings';
import type {AdyenConfig} from '@/models/content';
import type {CardPaymentResult, CardPaymentSettings} from '@/platform/cardPayment/types';
import {getAdyenConfig} from '@/state/selectors';

const isTest = isStageBuild || buildSettings.ENV_NAME === 'Stage';

/** The client key from the build settings, used until the shop's settings contain one. */
const builtInConfig: AdyenConfig = {
  clientKey: buildSettings.CARD_GATEWAY_KEY,
  appleMerchantID: buildSettings.APPLE_MERCHANT_ID,
  appleMerchantName: buildSettings.APPLE_MERCHANT_NAME,
};

const SUCCESSFUL = ['Authorised', 'Received', 'Pending', 'PresentToShopper'];

/** Whether the payment is complete for the shopper. The transfer may still be pending. */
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

/** Options for payments: the card can be saved, and a saved one is preselected. */
export const PAYING_SETTINGS = {
  dropin: {showPreselectedStoredPaymentMethod: true, skipListWhenSinglePaymentMethod: true},
  card: {showStorePaymentField: true, holderNameRequired: true},
} satisfies Partial<CardPaymentSettings>;

/** The configuration of the card gateway's form, without an amount. */
export function useAdyen() {
  const sdkConfig = settingsFrom(useSelector(getAdyenConfig) ?? builtInConfig);
  return {sdkConfig, isSuccessPayment};
}
