import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';

/** In the order of the screen. */
export const MyAddressType = {
  Shipping: 'shipping',
  Billing: 'billing',
  Other: 'other',
} as const;
export type MyAddressType = (typeof MyAddressType)[keyof typeof MyAddressType];

type MyAddressMap = Record<MyAddressType, CustomerAddress[]>;

/** An address that is the default for both deliveries and invoices is in both groups. */
export const getMyAddressMap = (addresses: readonly CustomerAddress[]): MyAddressMap => ({
  shipping: addresses.filter(({default_shipping}) => default_shipping === true),
  billing: addresses.filter(({default_billing}) => default_billing === true),
  other: addresses.filter(
    ({default_shipping, default_billing}) => default_shipping !== true && default_billing !== true,
  ),
});

export const groupTitles: Record<MyAddressType, string> = {
  shipping: t('myAccount:myAddresses:standardDeliveryAddress'),
  billing: t('myAccount:myAddresses:standardBillingAddress'),
  other: t('myAccount:myAddresses:additionalAddresses'),
};
