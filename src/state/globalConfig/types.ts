import type {AdyenConfig, BuyBackConfig, ContactInfo, FintaraConfig, TeleSalesConfig} from '@/models/content';

export const GET_GLOBAL_CONFIG_SUCCESS = 'GET_GLOBAL_CONFIG_SUCCESS' as const;
export const SET_NEW_NOTIFICATION = 'SET_NEW_NOTIFICATION' as const;
export const SET_CONTACT_INFO_CONFIG = 'SET_CONTACT_INFO_CONFIG' as const;
export const SET_TELESALES_CONFIG = 'SET_TELESALES_CONFIG' as const;
export const SET_ADYEN_CONFIG = 'SET_ADYEN_CONFIG' as const;
export const SET_BUYBACK_CONFIG = 'SET_BUYBACK_CONFIG' as const;

export type GlobalConfig = {
  /** Settings of the instalment credit. */
  globalConfig: FintaraConfig | null;
  /** A push campaign was sent that the customer hasn't seen in the list yet. */
  newNotification: boolean;
  contactInfo: ContactInfo | null;
  teleSalesConfig: TeleSalesConfig | null;
  adyenConfig: AdyenConfig | null;
  buyBackConfig: BuyBackConfig | null;
};
